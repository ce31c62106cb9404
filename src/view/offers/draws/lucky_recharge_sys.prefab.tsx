/*
 * Builds the recharge page: a toad over a pond with the pool on a plate before it, the rate board
 * above, and the paid sum, main button and hint below. The view swaps the button's text and turns
 * on the glow when there is something to draw. The cover starts inactive, and the view wakes it
 * only for the time of a roll.
 */
import { prefab, set } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { TimeRibbon } from '../../../kit/controls/time';
import { Digits } from '../../../kit/digits';
import { full } from '../../../kit/full';
import { Landscape } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { HEADER, TitleBar, WIDTH } from '../../../kit/window';
import { lucky_recharge_sys } from './lucky_recharge_sys';

/**
 * Styles the percent sign by hand, as it is an ordinary label standing beside the digits.
 */
const PERCENT = {
  font: 'body',
  fontSize: 64,
  bold: 900,
  color: '#ffd23c',
  outline: { width: 5, color: 0x5c1418 },
} as const;

/**
 * The order of the last children matters: the cover comes after the page, so a tap during a roll
 * skips it rather than reaching the draw button, and the title bar comes after the cover, so it
 * stays on top.
 */
export default prefab(lucky_recharge_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    {set(ui.hideMain, true)}
    <Landscape
      picture="scene/draw-pond"
      height={1440}
      front={
        <node frame="plate" width={430} height={70} y={295}>
          <layout type="horizontal" align="center" spacingX={18} y={3}>
            <label {...look.plate} fontSize={28} string="返利池" />
            <node frame="itemicon/ingot-bare" width={54} height={54} />
            <label bind={ui.lbPool} {...look.accent} fontSize={38} />
          </layout>
        </node>
      }
    >
      <node node={ui.ndGlow} frame="glow" width={620} height={620} y={580} />
      <node frame="scene/gold-toad" anchor={[0.5, 0]} y={392} />
    </Landscape>
    <node width={WIDTH} centerX={0} top={HEADER} bottom={0}>
      <node frame="scene/rate-board" top={-10} centerX={0}>
        <layout type="horizontal" align="center" spacingX={8} y={-12}>
          <Digits bind={ui.rate} look="rate" number={0} />
          <label {...PERCENT} string="%" />
        </layout>
      </node>
      <TimeRibbon bind={ui.time} left={14} top={262} />
      <label bind={ui.lbPaid} bottom={206} centerX={0} {...look.scene} />
      <TextButton role="main" text="" label={ui.lbButton} width={340} bottom={84} centerX={0} click={ui.didClickDraw} />
      <label bind={ui.lbHint} bottom={30} centerX={0} {...look.scene} />
    </node>
    <button node={ui.ndCover} {...full} zoom={1} quick active={false} click={ui.didClickSkip} />
    <TitleBar title="幸运充值" back={ui.close} />
  </node>
));
