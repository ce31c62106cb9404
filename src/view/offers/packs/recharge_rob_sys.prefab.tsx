/*
 * Lays out the bargains page: a scene with the countdown, and below it a list with one
 * `recharge_rob_unit` for each offer, reaching almost to the bottom.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { SceneHead } from '../../../kit/offers/banner';
import { recharge_rob_sys } from './recharge_rob_sys';
import row from './recharge_rob_unit.prefab';

export default prefab(recharge_rob_sys, ui => (
  <node {...full}>
    <SceneHead picture="scene/rush-buy" title="限时抢购" rim="jade" time={ui.time} top={18} centerX={0} />
    <List bind={ui.svOffers} item={row} spacing={8} width={664} top={222} bottom={14} centerX={0} />
  </node>
));
