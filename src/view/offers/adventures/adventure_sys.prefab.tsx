/*
 * Lays out the offer window: scenery and a value stamp above, then the tabs, then a panel with the
 * time left, the purchase limit, the rewards and one main button. Bound elements are filled by the
 * script whenever an offer is chosen, and clicks go back to its buy and claim methods.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { TimeRibbon } from '../../../kit/controls/time';
import { PriceButton } from '../../../kit/offers/price';
import { Panel } from '../../../kit/panel';
import { Burst } from '../../../kit/scenery/burst';
import { Speech } from '../../../kit/scenery/speech';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { SceneWindow } from '../first_recharge/offer_scene';
import { adventure_sys } from './adventure_sys';
import { OfferTabs } from './offer_tabs';

/**
 * The price button and the claim button share the place at top 288, because the script shows only
 * one of them at a time. The wrapper scales the price button from 220 by 72 to about 374 by 122,
 * near the 340 by 112 of the other. The tabs end at 736 + 92 = 828, so they overlap the panel's
 * top edge by 4.
 */
export default prefab(adventure_sys, ui => (
  <SceneWindow title="奇遇" close={ui.close} picture="scene/evening" sky="#4b256e">
    <node frame="scene/hermit" left={40} top={226} />
    <Speech text="有缘之人，且收下此物" width={316} x={176} y={334} />
    <node x={183} y={60} scale={0.6} opacity={150}>
      <Burst />
    </node>
    <node frame="chest-large-ready-qilin" x={183} y={56} width={262} height={243} />
    <node frame="stamp-off" x={274} y={218} width={148} height={148}>
      <label y={24} rotation={10} {...look.scene} string="价值" />
      <label bind={ui.lbValue} y={-14} rotation={10} {...look.windowTitle} />
    </node>
    <OfferTabs bind={ui.tabs} top={736} centerX={0} />
    <Panel top={824} height={440} centerX={0}>
      <node node={ui.ndTime} left={26} top={18} width={300} height={56}>
        <TimeRibbon bind={ui.time} left={0} centerY={0} />
      </node>
      <layout type="horizontal" right={30} top={28}>
        <label {...look.note} fontSize={26} string="限购：" />
        <label bind={ui.lbLimit} {...look.value} fontSize={26} />
      </layout>
      <ItemRow bind={ui.rewards} size={110} named spacingX={4} top={92} centerX={0} />
      <node scale={1.7} width={220} height={72} centerX={0} top={288}>
        <PriceButton bind={ui.price} width={220} click={ui.didClickBuy} />
      </node>
      <TextButton
        role="main"
        text="领取"
        node={ui.ndClaim}
        width={340}
        height={112}
        centerX={0}
        top={288}
        click={ui.didClickClaim}
      />
    </Panel>
  </SceneWindow>
));
