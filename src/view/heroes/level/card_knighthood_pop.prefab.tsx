import { prefab, set } from '../../../engine';
import { full } from '../../../kit/full';
import { StarRow } from '../../../kit/heroes/heroes';
import { Burst } from '../../../kit/scenery/burst';
import { look } from '../../../kit/text';
import { card_knighthood_pop } from './card_knighthood_pop';

export default prefab(card_knighthood_pop, ui => (
  <node {...full}>
    {set(ui.winMask, true)}
    {set(ui.switch, true)}
    <node node={ui.popupNode}>
      <Burst y={60} />
      <node frame="tablet" y={144} scale={1.22} />
      <label
        bind={ui.lbTitle}
        y={132}
        width={400}
        height={80}
        align="center"
        overflow="shrink"
        {...look.heading}
        fontSize={70}
      />
      <node frame="banner-top" y={326} width={420}>
        <label bind={ui.lbBanner} y={8} {...look.windowTitle} fontSize={50} string="荣升" />
      </node>
      <node frame="scene/seal" y={-104} scale={0.85} />
      <fill y={-268} width={720} height={120} color="#131c3c" opacity={215}>
        <fill left={0} right={0} top={0} height={2} color="#c99a3e" />
        <fill left={0} right={0} bottom={0} height={2} color="#c99a3e" />
      </fill>
      <layout node={ui.ndName} type="horizontal" align="center" spacingX={12} y={-246}>
        <label bind={ui.lbName} {...look.accent} fontSize={30} />
        <label {...look.scene} fontSize={30} string="晋升为" />
        <label bind={ui.lbLevel} {...look.scene} fontSize={30} />
      </layout>
      <StarRow bind={ui.stars} size={56} y={-246} />
      <label bind={ui.lbTips} y={-294} {...look.onDark} fontSize={27} color="#fff3d0" />
      <label bind={ui.txtUnderCloseTips} y={-370} {...look.scene} fontSize={25} />
    </node>
  </node>
));
