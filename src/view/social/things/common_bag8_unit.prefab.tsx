/*
 * Lays out a gear card with two columns beside the cell, each with a skill above an attribute. The
 * labels are bound by index, which is how `draw` matches them to its lists.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { common_bag8_unit } from './common_bag8_unit';
import { GearCard, line } from './gear_card';

/**
 * The columns start at 114 and 212, so a width of 94 leaves a gap of 4 between them.
 */
const half = { ...line, width: 94, height: 30 };

export default prefab(common_bag8_unit, ui => (
  <GearCard ui={ui}>
    {[0, 1].map(i => (
      <>
        <label bind={ui.lbSkills[i]} {...half} left={114 + 98 * i} top={48} {...look.value} fontSize={22} />
        <label bind={ui.lbAttributes[i]} {...half} left={114 + 98 * i} top={78} {...look.note} fontSize={22} />
      </>
    ))}
  </GearCard>
));
