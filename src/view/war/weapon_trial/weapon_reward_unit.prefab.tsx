/*
 * Lays out one row of the floor rewards: the floor's name at the left and its items at the right,
 * both centred vertically.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { weapon_reward_unit } from './weapon_reward_unit';

export default prefab(weapon_reward_unit, ui => (
  <node frame="row" width={540} height={100}>
    <label bind={ui.txtFloor} {...look.heading} fontSize={28} left={24} centerY={0} />
    <ItemRow bind={ui.rewards} size={74} spacingX={8} right={16} centerY={0} />
  </node>
));
