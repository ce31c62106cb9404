/*
 * Builds the drawing screen: fourteen prizes stand in a ring on a starry picture, with a spoon in
 * their middle. Below it come the milestones, the counts of draws, the two draw buttons and the
 * box that skips the turning. Taps go straight to the view's handlers, and the view fills the
 * bound labels and cells.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { CheckBox } from '../../../kit/controls/check';
import { TimeRibbon } from '../../../kit/controls/time';
import { Prize, Ring } from '../../../kit/draws/ring';
import { full } from '../../../kit/full';
import { Milestones } from '../../../kit/offers/milestones';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { ENOUGH, look } from '../../../kit/text';
import { FOURTEEN } from './fourteen';
import { lucky_draw_sys } from './lucky_draw_sys';

/**
 * Picture and ring share this size, so the places of the prizes are measured from the picture's
 * middle.
 */
const SKY = { width: 664, height: 456 };
/**
 * Indexed by the column in FOURTEEN, measured from the middle.
 */
const COLUMNS = [-244, -81, 81, 244];
/**
 * Rows go downwards from 176 by 88: row 0 lies at 176, row 2 at 0 and row 4 at -176. Slot 4 is
 * column 3, row 1, and so stands at x 244, y 88.
 */
const [FIRST_ROW, ROW] = [176, 88];
/** Where the spoon turns, from the lower end of its drawing. */
const PIVOT = [0.5, 62 / 190] as const;

/**
 * Ring and cells index the same ui.prizes by place in FOURTEEN, so a place means the same prize in
 * the view, in the ring and on the screen.
 */
export default prefab(lucky_draw_sys, ui => (
  <node {...full}>
    <TimeRibbon bind={ui.time} left={18} top={20} />
    <TextButton role="silk" text="概率说明" width={176} height={68} right={16} top={10} click={ui.didClickRate} />
    <FramedScene picture="scene/draw-stars" {...SKY} top={94} centerX={0}>
      <node frame="scene/sinan-plate" scale={0.68} y={18} />
      <label bind={ui.lbPrice} y={-116} width={300} height={34} align="center" overflow="shrink" {...look.scene} />
      <Ring bind={ui.ring} slots={FOURTEEN.map((_, place) => ui.prizes[place])} {...SKY}>
        {FOURTEEN.map(([column, row], place) => (
          <Prize bind={ui.prizes[place]} size={78} x={COLUMNS[column]} y={FIRST_ROW - row * ROW} />
        ))}
        <node node={ui.ndSpoon} frame="sinan-spoon" anchor={PIVOT} y={18} scale={0.57} />
      </Ring>
    </FramedScene>
    <Milestones bind={ui.track} choose={ui.didClickBox} top={558} centerX={0} />
    <label bind={ui.lbDrawn} left={26} top={722} {...look.value} />
    <label bind={ui.lbBoxes} right={26} top={722} {...look.note} fontSize={22} />
    <TextButton role="jade" text="抽一次" width={216} height={82} left={18} bottom={18} click={ui.didClickOne} />
    <TextButton role="red" text="抽五次" width={216} height={82} left={242} bottom={18} click={ui.didClickFive} />
    <label bind={ui.lbLeft} right={28} bottom={62} {...look.value} color={ENOUGH} />
    <CheckBox bind={ui.skip} text="跳过动画" changed={ui.didClickSkip} right={28} bottom={0} width={170} />
  </node>
));
