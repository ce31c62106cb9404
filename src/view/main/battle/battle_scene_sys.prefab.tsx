import { prefab } from '../../../engine';
import { battle_scene_sys } from './battle_scene_sys';
import { BattleScreen } from './battle_screen';

const plate = <node frame="plate" top={69} centerX={0} scale={0.89} />;

export default prefab(battle_scene_sys, ui => <BattleScreen ui={ui} plate={plate} />);
