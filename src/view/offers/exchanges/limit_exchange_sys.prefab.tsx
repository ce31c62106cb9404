/*
 * A banner with the countdown, a list of exchange rows and a hint. The list ends 46 above the
 * bottom, which leaves room for the hint at 20.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { SceneHead } from '../../../kit/offers/banner';
import { look } from '../../../kit/text';
import { limit_exchange_sys } from './limit_exchange_sys';
import row from './limit_exchange_unit.prefab';

export default prefab(limit_exchange_sys, ui => (
  <node {...full}>
    <SceneHead picture="scene/caravan" title="限时兑换" rim="rust" time={ui.time} top={18} centerX={0} />
    <List bind={ui.svOffers} item={row} spacing={8} width={664} top={224} bottom={46} centerX={0} />
    <label bind={ui.lbHint} bottom={20} centerX={0} {...look.note} />
  </node>
));
