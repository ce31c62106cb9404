/*
 * Lays out a poster for a task on the road: a horse in a framed scene, condition and duration, the
 * words of the task, its rewards and what can be done now. The script fills the bound labels, the
 * horse and the rewards. The buttons to accept and to collect and the label for the time share the
 * foot of the poster, so they are meant to be shown one at a time.
 */
import { Block, prefab, set, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { global_post2_sys } from './global_post2_sys';

/**
 * Left edge of the text. The task is 482 wide, so it ends at 540 and leaves the same 58 free on
 * the right of the 598 wide poster.
 */
const LEFT = 58;

/**
 * Positions are fixed from the top and do not move with the text: two lines of the task at 33 each
 * end at 590, above the heading at 610, while a third would run into it.
 */
export default prefab(global_post2_sys, ui => (
  <node {...full}>
    {set(ui.winMask, true)}
    {set(ui.switch, true)}
    <node node={ui.popupNode}>
      <node frame="poster" width={598} height={936} y={20}>
        {use(Block)}
        <node frame="poster-pin" top={-16} centerX={0} scale={1.2} />
        <label bind={ui.txtTitle} {...look.heading} fontSize={46} top={42} centerX={0} />
        <FramedScene picture="scene/road-horse" width={500} height={290} top={112} centerX={0}>
          <sprite bind={ui.spHorse} sizeMode="custom" width={270} height={270} y={-2} />
        </FramedScene>
        <label {...look.note} fontSize={26} left={LEFT} top={424} string="条件" />
        <label bind={ui.txtLimit} {...look.value} fontSize={26} left={LEFT + 66} top={424} />
        <label {...look.note} fontSize={26} left={LEFT} top={468} string="耗时" />
        <label bind={ui.txtDuration} {...look.value} fontSize={26} left={LEFT + 66} top={468} />
        <label bind={ui.txtTask} {...look.body} left={LEFT} top={524} width={482} lineHeight={33} overflow="resize" />
        <label {...look.heading} fontSize={28} top={610} centerX={0} string="奖励" />
        <ItemRow bind={ui.rewards} size={100} spacingX={20} top={656} centerX={0} />
        <TextButton node={ui.ndAccept} role="main" text="接取" bottom={38} centerX={0} click={ui.didClickTask} />
        <TextButton node={ui.ndGet} role="main" text="领取" bottom={38} centerX={0} click={ui.didClickGet} />
        <label bind={ui.txtTime} {...look.heading} fontSize={46} color="#2b8b7c" bottom={66} centerX={0} />
        <button frame="btn-close" right={-26} top={-20} quick click={ui.close} />
      </node>
    </node>
  </node>
));
