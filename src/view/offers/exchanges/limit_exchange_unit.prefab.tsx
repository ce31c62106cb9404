/*
 * One exchange: the token that is paid, an arrow and the rewards, then either the button with the
 * times left or a seal. The goods have a node of their own, so they can fade without the seal
 * fading.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Seal } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { ItemCell, ItemRow } from '../../../kit/things/item';
import { limit_exchange_unit } from './limit_exchange_unit';

/**
 * The rewards are anchored at their left edge, so when scaled down they stay next to the arrow.
 */
export default prefab(limit_exchange_unit, ui => (
  <node width={664} height={142}>
    <sprite bind={ui.spFrame} frame="row" {...full} />
    <node node={ui.ndGoods} {...full}>
      <ItemCell bind={ui.token} size={92} left={16} top={8}>
        <label bind={ui.lbOwned} y={-64} {...look.value} />
      </ItemCell>
      <node frame="arrow-next" x={-184} y={17} scale={0.86} />
      <ItemRow bind={ui.rewards} size={92} spacingX={6} anchor={[0, 0.5]} left={186} centerY={17} />
    </node>
    <node node={ui.ndExchange} width={168} right={12} top={0} height={142}>
      <TextButton role="jade" text="兑换" width={160} height={80} top={10} centerX={0} click={ui.didClickExchange} />
      <label bind={ui.lbLeft} bottom={12} centerX={0} {...look.note} />
    </node>
    <Seal node={ui.ndUsedUp} text="已兑换" right={22} centerY={0} />
  </node>
));
