/*
 * Lays out a row of the reward list, with the name of the floor on the left and its items on the
 * right.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { mostrank_reward_unit } from './mostrank_reward_unit';

export default prefab(mostrank_reward_unit, ui => (
  <node frame="row" width={548} height={100}>
    <label bind={ui.lbFloor} {...look.heading} fontSize={26} left={20} centerY={0} />
    <ItemRow bind={ui.rewards} size={74} spacingX={6} right={16} centerY={0} />
  </node>
));
