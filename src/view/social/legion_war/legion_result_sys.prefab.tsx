/*
 * Lays out the result of a war: a podium for three legions, a row for the best player and a row
 * for oneself. The podium is built by a loop over `STEPS`, and each pass binds a flag, a crest and
 * two labels into the view's arrays under the same index. The view can therefore fill a whole step
 * by its place.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { Popup } from '../../../kit/popup';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { Crest } from '../legions/crest';
import { legion_result_sys } from './legion_result_sys';

/** The steps of the podium, from the middle of the picture: where a flag stands, and the texts below it. */
const STEPS = [
  { x: 0, y: -30, size: 1, text: -66 },
  { x: -178, y: -84, size: 0.8, text: -114 },
  { x: 178, y: -102, size: 0.8, text: -126 },
];
/**
 * Goes with a width given beside it, so a long name shrinks before it reaches the points. The best
 * player's name ends at 110 + 270 = 380 in a row of 546.
 */
const shrunk = { height: 34, overflow: 'shrink' } as const;

/**
 * The order of `STEPS` is the order of the ranks: the first stands in the middle at full size, the
 * second on the left, the third on the right, and place 0 takes `medal-1`. The texts lie outside
 * the flag's node, so its scale does not make them smaller and they stay when the flag is hidden.
 * Points stand 30 below the name, for the first at -66 - 30 = -96.
 */
export default prefab(legion_result_sys, ui => (
  <Popup view={ui} title="军团战果" height={800}>
    <FramedScene picture="scene/meadow-dusk" width={536} height={392} top={66} centerX={0}>
      <node {...full} clips>
        <node frame="card-burst" y={70} width={760} height={760} opacity={150} />
        <node frame="podium" y={-100} scale={0.777} />
      </node>
      {STEPS.map(({ x, y, size, text }, place) => (
        <>
          <node node={ui.flags[place]} x={x} y={y} scale={size}>
            <node frame="legion-pole" anchor={[0.5, 0]} y={-6} />
            <Crest bind={ui.crests[place]} width={118} y={118} />
            <node frame={`medal-${place + 1}`} width={46} height={54} y={16} />
          </node>
          <label bind={ui.lbLegions[place]} x={x} y={text} width={160} align="center" {...shrunk} {...look.scene} />
          <label bind={ui.lbPoints[place]} x={x} y={text - 30} {...look.accent} fontSize={23} />
        </>
      ))}
    </FramedScene>
    <node frame="row" width={546} height={92} top={472} centerX={0}>
      <label left={24} centerY={0} {...look.heading} fontSize={27} string="首功" />
      <label bind={ui.lbBest} left={110} centerY={17} width={270} {...shrunk} {...look.name} fontSize={27} />
      <label bind={ui.lbBestKills} left={110} centerY={-20} {...look.note} fontSize={22} />
      <label bind={ui.lbBestPoints} right={24} centerY={1} {...look.value} fontSize={27} />
    </node>
    <node frame="row-on" width={546} height={92} top={578} centerX={0}>
      <label left={24} centerY={0} {...look.heading} fontSize={27} string="我" />
      <label bind={ui.lbOwn} left={110} centerY={1} width={290} {...shrunk} {...look.value} />
      <label bind={ui.lbOwnPoints} right={24} centerY={1} {...look.value} fontSize={27} />
    </node>
    <label bind={ui.lbHint} bottom={56} centerX={0} {...look.note} fontSize={23} />
  </Popup>
));
