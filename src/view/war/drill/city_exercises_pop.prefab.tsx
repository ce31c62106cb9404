import { prefab } from '../../../engine';
import { Popup } from '../../../kit/popup';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { city_exercises_pop } from './city_exercises_pop';

const WIDTH = 528;

export default prefab(city_exercises_pop, ui => (
  <Popup view={ui} title="" titleLabel={ui.txtName}>
    <node node={ui.ndScene} width={WIDTH} height={290}>
      <FramedScene picture="scene/drill-event" width={WIDTH} height={270} top={0} centerX={0}>
        <Figure sprite={ui.spFigure} size={0.46} x={-120} bottom={22} />
      </FramedScene>
    </node>
    <rich bind={ui.txtLog} {...look.body} lineHeight={38} maxWidth={500} />
    <node width={WIDTH} height={190}>
      <ItemRow bind={ui.ndReward} size={102} named spacingX={26} centerX={0} centerY={0} />
    </node>
  </Popup>
));
