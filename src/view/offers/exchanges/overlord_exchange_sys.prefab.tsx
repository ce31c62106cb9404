/*
 * Lays out a window with two separate offers: a prize on an altar that is paid for with tokens,
 * and below it a panel with a pack that has a price button. In each, the buttons and the stamp lie
 * in the same spot, so the component has to show one of them at a time. The clicks go to
 * didClickGet for the prize, and to didClickBuy and didClickMoneyGet for the pack.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { TimeRibbon } from '../../../kit/controls/time';
import { PriceButton } from '../../../kit/offers/price';
import { Stamp } from '../../../kit/offers/stamps';
import { Panel } from '../../../kit/panel';
import { Burst } from '../../../kit/scenery/burst';
import { Foreroom } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { ItemCell, ItemRow } from '../../../kit/things/item';
import { Window } from '../../../kit/window';
import { overlord_exchange_sys } from './overlord_exchange_sys';

/**
 * The scene starts at 220 and the panel reaches up to 12 + 210 = 222, so no gap shows between
 * them. The fire is anchored at its foot and grows upwards from there, and it comes before
 * lord-ding, which is therefore drawn over it.
 */
export default prefab(overlord_exchange_sys, ui => (
  <Window view={ui} title="霸主兑换">
    <Foreroom
      picture="scene/altar"
      height={1124}
      bottom={220}
      ground="#947758"
      front={
        <>
          <ItemCell bind={ui.prize} size={160} y={738} />
          <label bind={ui.lbPrize} y={632} {...look.scene} fontSize={32} />
          <node frame="plate" width={320} height={72} y={232}>
            <layout type="horizontal" align="center" spacingX={16} y={2}>
              <node frame="itemicon/overlord-token" width={48} height={48} />
              <label bind={ui.lbTokens} {...look.scene} fontSize={34} />
            </layout>
          </node>
          <TextButton role="main" text="兑换" node={ui.btnGet} y={123} click={ui.didClickGet} />
          <Stamp kind="got" node={ui.ndGot} y={123} />
          <label bind={ui.lbLeft} y={45} {...look.scene} />
        </>
      }
    >
      <node y={702} opacity={120}>
        <Burst />
      </node>
      <node y={422} scale={0.88}>
        <node node={ui.ndFire} frame="lord-fire" anchor={[0.5, 0]} />
      </node>
      <node frame="lord-ding" scale={0.88} y={388} />
    </Foreroom>
    <TimeRibbon bind={ui.time} left={14} top={14} />
    <Panel height={210} bottom={12} centerX={0}>
      <ItemRow bind={ui.pack} size={112} named spacingX={16} left={26} centerY={0} />
      <label bind={ui.lbPackLeft} right={114} bottom={36} {...look.note} />
      <node width={264} height={96} right={24} top={36}>
        <PriceButton bind={ui.price} width={228} scale={1.15} click={ui.didClickBuy} />
        <TextButton text="领取" node={ui.btnMoneyGet} width={250} click={ui.didClickMoneyGet} />
        <Stamp kind="got" node={ui.ndMoneyGot} />
      </node>
    </Panel>
  </Window>
));
