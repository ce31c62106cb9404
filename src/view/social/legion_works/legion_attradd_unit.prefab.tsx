/*
 * Lays out one row of the bonus list: flag, name, level and present gain, then what the next level
 * brings. The latter sits with price and button under one node, so that the script can hide it all
 * at once at the last level.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { ENOUGH, look } from '../../../kit/text';
import { Price } from '../../../kit/things/item';
import { legion_attradd_unit } from './legion_attradd_unit';

/**
 * Clears the flag, which ends at 20 + 112 = 132.
 */
const LEFT = 150;

export default prefab(legion_attradd_unit, ui => (
  <node frame="row" width={652} height={190}>
    <sprite bind={ui.spFlag} sizeMode="custom" width={112} height={150} left={20} centerY={0} />
    <label bind={ui.lbName} left={LEFT} top={24} {...look.heading} fontSize={32} />
    <label bind={ui.lbLevel} left={LEFT + 120} top={28} {...look.value} fontSize={26} />
    <label bind={ui.lbNow} left={LEFT} top={80} {...look.note} fontSize={25} />
    <node node={ui.ndNext} {...full}>
      <label bind={ui.lbNext} left={LEFT} top={124} {...look.value} color={ENOUGH} />
      <Price bind={ui.price} size={40} right={54} top={26} />
      <TextButton role="jade" text="提升" width={176} height={84} right={20} bottom={22} quick click={ui.didClickUp} />
    </node>
  </node>
));
