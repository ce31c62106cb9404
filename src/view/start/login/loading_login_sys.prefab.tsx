/*
 * Lays out the loading screen: a passing landscape with three walkers, the logo, and a progress
 * bar with its texts. The component's `update` moves the bar and swaps background or logo when
 * other numbers are chosen.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { Landscape, PassingLayer, Walker } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { loading_login_sys } from './loading_login_sys';

/** Width of the full bar. */
const LENGTH = 600;
/**
 * Base height of the walkers; small offsets put them at 328, 310 and 322, so that they do not
 * stand in one line.
 */
const ROAD = 316;

/**
 * The gold bar has its full length from the start, inside a clipping node of width 0 that the
 * component widens, so it is uncovered and not stretched. Head and clip both begin at the left
 * end, hence one number serves both: after one second it is 300, shown as 50%. LENGTH must equal
 * the component's `maxWidth`. The pictures must stay number 1, which the component takes as
 * already shown.
 */
export default prefab(loading_login_sys, ui => (
  <node {...full}>
    <fill {...full} color="#0f2440" />
    <Landscape picture="loginLogo/login1" sprite={ui.spBg}>
      <PassingLayer frame="journey/grove" top={560} seconds={16} />
      <PassingLayer frame="journey/road" top={790} seconds={7} />
      <Walker frame="journey/walk-zhangfei" x={-190} y={ROAD + 12} />
      <Walker frame="journey/walk-guanyu" x={0} y={ROAD - 6} />
      <Walker frame="journey/walk-liubei" x={190} y={ROAD + 6} />
    </Landscape>
    <node frame="journey/shade" left={0} right={0} bottom={0} height={340} />
    <sprite bind={ui.spLogo} frame="loginLogo/logo1" top={70} centerX={0} />
    <node bottom={0} centerX={0} width={720} height={300} anchor={[0.5, 0]}>
      <node node={ui.ndProgress} y={176}>
        <label bind={ui.progress2Label} x={-LENGTH / 2} y={44} anchor={[0, 0.5]} {...look.scene} />
        <label bind={ui.txtPercent} x={LENGTH / 2} y={44} anchor={[1, 0.5]} {...look.accent} string="0%" />
        <node frame="bar" width={LENGTH + 8} height={28} />
        <node x={-LENGTH / 2}>
          <node node={ui.loginNode} anchor={[0, 0.5]} width={0} height={20} clips>
            <node frame="bar-gold" anchor={[0, 0.5]} width={LENGTH} height={20} />
          </node>
          <node node={ui.loginBar} frame="icon-march" width={56} height={56} />
        </node>
      </node>
      <label bind={ui.txtTips} y={112} {...look.onDark} fontSize={24} />
      <label bind={ui.txtRuleContent} y={50} {...look.onDark} opacity={190} />
    </node>
  </node>
));
