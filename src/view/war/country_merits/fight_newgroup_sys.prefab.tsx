import { prefab, set, use } from '../../../engine';
import { full } from '../../../kit/full';
import { turning } from '../../../kit/scenery/turning';
import { look } from '../../../kit/text';
import { fight_newgroup_sys } from './fight_newgroup_sys';

const GLOW_Y = 126;

export default prefab(fight_newgroup_sys, ui => (
  <node {...full}>
    {set(ui.winMask, true)}
    {set(ui.switch, true)}
    <node node={ui.popupNode}>
      <node frame="glow" y={GLOW_Y} width={640} height={640}>
        {use(turning)}
      </node>
      <node frame="title" y={GLOW_Y + 250} width={400}>
        <label y={4} {...look.windowTitle} string="新队伍解锁" />
      </node>
      <node frame="war-team-seat" y={GLOW_Y} width={190} height={190}>
        <label bind={ui.txtNumber} {...look.plate} fontSize={110} y={4} />
      </node>
      <label y={-60} {...look.windowTitle} fontSize={44} string="可前往队伍配置武将" />
      <label bind={ui.txtUnderCloseTips} y={-260} {...look.onDark} />
    </node>
  </node>
));
