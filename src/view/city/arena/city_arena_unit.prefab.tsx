import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Figure } from '../../../kit/scenery/figure';
import { look } from '../../../kit/text';
import { city_arena_unit } from './city_arena_unit';

const line = { width: 230, height: 32, align: 'center', overflow: 'shrink' } as const;

const button = { width: 152, height: 74, y: -111 };

export default prefab(city_arena_unit, ui => (
  <node>
    <node frame="race-drum" width={208} height={113} y={-37} />
    <Figure sprite={ui.spFigure} size={0.28} />
    <label bind={ui.txtName} y={183} {...line} {...look.scene} fontSize={25} />
    <label bind={ui.txtLevel} y={154} {...line} {...look.scene} fontSize={22} />
    <label bind={ui.txtNum} y={-34} {...look.accent} />
    <label bind={ui.txtPower} y={-60} {...look.scene} fontSize={20} />
    <TextButton node={ui.ndFight} text="挑战" role="jade" {...button} click={ui.didClickPkBtn} />
    <TextButton node={ui.ndPractise} text="切磋" role="silk" {...button} click={ui.didClickPkBtn} />
  </node>
));
