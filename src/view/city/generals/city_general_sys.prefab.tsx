import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { Window } from '../../../kit/window';
import { city_general_sys } from './city_general_sys';
import unit from './city_general_unit.prefab';

const HEIGHT = 214;
const FEET = 6 - HEIGHT / 2;

export default prefab(city_general_sys, ui => (
  <Window view={ui} title="名将谱">
    <FramedScene picture="scene/gallery" height={HEIGHT} top={12} centerX={0}>
      <Figure name="guanyu" size={0.33} x={-92} y={FEET + 6} />
      <Figure name="zhangfei" size={0.33} x={92} y={FEET + 6} mirrored after={0.4} />
      <Figure name="liubei" size={0.34} y={FEET} after={0.8} />
    </FramedScene>
    <List bind={ui.vwGeneral} item={unit} spacing={4} width={704} top={236} bottom={0} centerX={0} />
  </Window>
));
