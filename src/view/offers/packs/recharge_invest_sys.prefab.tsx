/*
 * Lays out the fund page: a scene on top, the tiers in the space between, and a foot with the hint
 * and the price.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { SceneHead } from '../../../kit/offers/banner';
import { PriceButton } from '../../../kit/offers/price';
import { Seal } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { recharge_invest_sys } from './recharge_invest_sys';
import row from './recharge_invest_unit.prefab';

/**
 * The price button and the seal share the lower right corner; the seal starts inactive, and the
 * view shows one or the other.
 */
export default prefab(recharge_invest_sys, ui => (
  <node {...full}>
    <SceneHead picture="scene/fields" title="屯田基金" rim="jade" height={238} top={18} centerX={0} />
    <List bind={ui.svTiers} item={row} spacing={6} width={664} top={274} bottom={106} centerX={0} />
    <label bind={ui.lbHint} left={26} bottom={44} {...look.note} fontSize={22} />
    <PriceButton bind={ui.price} width={264} right={14} bottom={18} click={ui.didClickBuy} />
    <Seal node={ui.ndBought} text="已购买" right={70} bottom={28} active={false} />
  </node>
));
