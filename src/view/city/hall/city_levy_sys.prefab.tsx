/*
 * Lays out the levy popup: a scene with clerk, farmer and goods above, then the amount of copper,
 * the tries used, the price and the button. The figures and goods are fixed, while the component
 * supplies all numbers.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { ProgressBar } from '../../../kit/gauge';
import { Popup } from '../../../kit/popup';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { Price } from '../../../kit/things/item';
import { city_levy_sys } from './city_levy_sys';

/**
 * Gives the scene its size and at() its centre, so both change together.
 */
const SCENE = { width: 536, height: 298 };
/** From the upper left corner of the scene. */
const at = (x: number, y: number) => ({ x: x - SCENE.width / 2 - 6, y: SCENE.height / 2 - y + 1 });

/**
 * at() turns a distance from the upper left corner into an offset from the centre, moved 6 left
 * and 1 up: the clerk at (272, 232) gets x = 272 - 268 - 6 = -2 and y = 149 - 232 + 1 = -82.
 * Pieces with anchor [0, 1] are placed by their upper left corner.
 */
export default prefab(city_levy_sys, ui => (
  <Popup view={ui} title="征收" height={800}>
    <FramedScene picture="scene/levy" {...SCENE} top={56} centerX={0}>
      <Figure name="clerk" {...at(272, 232)} size={0.36} />
      <node frame="levy-desk" anchor={[0, 1]} {...at(124, 124)} scale={296 / 320} />
      <Figure name="farmer" {...at(64, 282)} size={0.36} after={0.6} />
      <node frame="levy-chest" anchor={[0, 1]} {...at(334, 162)} scale={196 / 260} />
      <node frame="levy-sacks" anchor={[0, 1]} {...at(104, 214)} />
    </FramedScene>
    <label bind={ui.txtCaption} y={2} {...look.note} fontSize={26} />
    <layout type="horizontal" align="center" spacingX={16} y={-56}>
      <node frame="itemicon/copper-coin" width={62} height={62} />
      <label bind={ui.rtTopCanGet} {...look.value} fontSize={54} color="#c9761d" />
    </layout>
    <ProgressBar bind={ui.txtCount} width={500} height={44} y={-126} />
    <node frame="panel-well" y={-204} width={178} height={52}>
      <Price bind={ui.txtCountGold} size={46} />
    </node>
    <TextButton role="main" text="征收" width={340} bottom={40} centerX={0} click={ui.didClickLevy} />
  </Popup>
));
