/*
 * Puts the list of packs into a window of its own, with a banner above, a hint below and a balance
 * in the corner. Packs can be used as it is, because shop_recharge_sys inherits svPacks. The
 * banner ends at 22 + 196 = 218, just above the list at 232.
 */
import { prefab } from '../../../engine';
import { Banner } from '../../../kit/offers/banner';
import { Panel } from '../../../kit/panel';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { Packs } from './packs';
import { shop_recharge_sys } from './shop_recharge_sys';

export default prefab(shop_recharge_sys, ui => (
  <Window
    view={ui}
    title="充值"
    corner={
      <node node={ui.ndStar} frame="pill" right={10} top={20} width={170} height={44}>
        <node frame="ico-star" left={8} centerY={0} width={36} height={36} />
        <label bind={ui.txtStar} x={16} width={110} height={36} align="center" overflow="shrink" {...look.scene} />
      </node>
    }
  >
    <Panel top={10} bottom={12} centerX={0}>
      <Banner theme="gold" title="招财进宝" height={196} top={22} centerX={0} />
      <Packs ui={ui} top={232} height={824} />
      <rich bind={ui.rtHint} bottom={40} centerX={0} {...look.note} />
    </Panel>
  </Window>
));
