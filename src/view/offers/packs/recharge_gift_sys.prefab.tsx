/*
 * Lays out the casket page: a scene with the chest, the rewards, the price before and now, and the
 * button above the purchase limit. The picture and title are bound instead of fixed, because one
 * page serves all the kinds of casket and the view fills them in.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { SceneHead } from '../../../kit/offers/banner';
import { PriceButton } from '../../../kit/offers/price';
import { Stamp } from '../../../kit/offers/stamps';
import { look, SHORT } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { recharge_gift_sys } from './recharge_gift_sys';

/**
 * The buy button and the sold stamp share one box in the middle. The stamp starts inactive, and
 * the view then switches the two so that one of them shows. The chest's gold frame is likewise
 * replaced by the view.
 */
export default prefab(recharge_gift_sys, ui => (
  <node {...full}>
    <SceneHead
      sprite={ui.spScene}
      titleLabel={ui.lbTitle}
      rim="bronze"
      time={ui.time}
      height={418}
      top={18}
      centerX={0}
    >
      <sprite bind={ui.spChest} frame="chest-large-ready-gold" x={64} y={-44} scale={1.3} />
    </SceneHead>
    <ItemRow bind={ui.rewards} size={106} named spacingX={4} top={456} centerX={0} />
    <layout type="horizontal" spacingX={34} top={620} centerX={0}>
      <label bind={ui.lbBefore} {...look.note} fontSize={26} />
      <label bind={ui.lbPrice} {...look.value} fontSize={28} color={SHORT} />
    </layout>
    <node width={333} height={115} top={678} centerX={0}>
      <node node={ui.ndBuy} scale={1.6}>
        <PriceButton bind={ui.price} width={208} click={ui.didClickBuy} />
      </node>
      <Stamp kind="sold" node={ui.ndSold} scale={1.3} active={false} />
    </node>
    <layout type="horizontal" spacingX={8} bottom={16} centerX={0}>
      <label {...look.note} string="限购" />
      <label bind={ui.lbLimit} {...look.value} />
    </layout>
  </node>
));
