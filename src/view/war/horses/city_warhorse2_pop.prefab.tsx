/*
 * Builds the popup for taming a horse: the scene above, the coloured bar with its pointer below,
 * and one button at the foot. The view, city_warhorse2_pop, colours the bar, moves the pointer and
 * swaps the two buttons, which lie on the same spot.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Plate } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import { Burst } from '../../../kit/scenery/burst';
import { Figure } from '../../../kit/scenery/figure';
import { look } from '../../../kit/text';
import { city_warhorse2_pop } from './city_warhorse2_pop';
import { BELOW_HOOVES } from './horse_stand';

/**
 * Hero, horse and lasso are clipped to this size; the frame and the name plate lie outside the
 * clipped node and may reach over its edge.
 */
const SCENE = { width: 528, height: 332 };
/**
 * The view takes the width from the node to share it among the colours: 6 of them get 86 each.
 */
const BAR = { width: 516, height: 46 };
/** Most colours that a bar has. */
const PARTS = 12;

/**
 * All the parts start with no width, and the view widens those that have a colour. The pointer
 * starts at the left end, -258.
 */
export default prefab(city_warhorse2_pop, ui => (
  <Popup view={ui} title="驯养" height={810}>
    <node {...SCENE} top={52} centerX={0}>
      <node {...full} clips>
        <node frame="scene/corral" />
        <node node={ui.ndGlow} x={96} y={-40} scale={0.6} active={false}>
          <Burst />
        </node>
        <Figure sprite={ui.spHero} size={0.46} x={-176} y={-140} />
        <sprite bind={ui.spHorse} anchor={[0.5, 0]} x={96} y={-148 - BELOW_HOOVES} scale={[-1, 1]} />
        <node node={ui.ndLasso} frame="lasso" x={-14} y={8} active={false} />
      </node>
      <sprite frame="frame-scene" left={-6} right={-6} top={-6} bottom={-6} />
      <Plate label={ui.txtName} width={246} height={78} y={-166} />
    </node>
    <rich bind={ui.rtTips} {...look.value} fontSize={27} top={438} centerX={0} />
    <node node={ui.ndScoll} {...BAR} top={544} centerX={0}>
      <layout type="horizontal">
        {Array.from({ length: PARTS }, (_, place) => (
          <sprite bind={ui.vexaSprite[place]} frame="tame-1" sizeMode="custom" width={0} height={BAR.height} />
        ))}
      </layout>
      <sprite frame="frame-scene" left={-8} right={-8} top={-8} bottom={-8} />
      <node node={ui.ndArrow} frame="tame-pointer" anchor={[0.5, 0]} x={-BAR.width / 2} y={-18} />
    </node>
    <rich bind={ui.rtTips2} {...look.note} top={618} centerX={0} />
    <TextButton node={ui.ndStarBtn} role="main" text="开 始" quick bottom={38} centerX={0} click={ui.didClickStart} />
    <TextButton node={ui.ndStopBtn} role="main" text="停 止" quick bottom={38} centerX={0} click={ui.didClickStop} />
  </Popup>
));
