/*
 * Lays out one star of a war machine: its name and stars on the upper line and the description
 * below. The description has room for two lines of 30 in its height of 62, and a longer text
 * shrinks.
 */
import { prefab } from '../../../engine';
import { StarRow } from '../../../kit/heroes/heroes';
import { look } from '../../../kit/text';
import { mechanism_skill_unit } from './mechanism_skill_unit';

export default prefab(mechanism_skill_unit, ui => (
  <node frame="row" width={544} height={122}>
    <label bind={ui.lbName} {...look.name} left={20} top={12} />
    <StarRow bind={ui.stars} size={30} width={160} x={172} y={36} />
    <label
      bind={ui.lbGains}
      {...look.note}
      fontSize={22}
      lineHeight={30}
      left={20}
      top={52}
      width={504}
      height={62}
      overflow="shrink"
    />
  </node>
));
