import { prefab } from '../../../engine';
import { CurrencyPill } from '../../../kit/gauge';
import { Few } from '../../../kit/list';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { Window } from '../../../kit/window';
import { fight_groupinfo_sys } from './fight_groupinfo_sys';
import team from './fight_groupinfo_unit.prefab';

const SOLDIERS = [-254, -200, 192, 246];
/** The leader stands before the others. */
const HEROES = [
  { place: 1, x: -118, size: 0.32 },
  { place: 2, x: 108, size: 0.32 },
  { place: 0, x: -6, size: 0.36 },
];

export default prefab(fight_groupinfo_sys, ui => (
  <Window
    view={ui}
    title="国战队伍"
    corner={<CurrencyPill icon="itemicon/army-pay" amount={ui.txtCure} right={8} top={24} width={178} />}
  >
    <FramedScene picture="scene/tents" width={688} height={222} top={16} centerX={0}>
      {SOLDIERS.map((x, place) => (
        <Figure sprite={ui.spSoldiers[place]} size={0.21} x={x} bottom={22} mirrored={x > 0} after={0.3 * place} />
      ))}
      {HEROES.map(({ place, x, size }) => (
        <Figure sprite={ui.spHeroes[place]} size={size} x={x} bottom={18} after={0.4 * place} />
      ))}
    </FramedScene>
    <Few bind={ui.svTeams} item={team} top={254} centerX={0} width={700} spacingY={10} />
  </Window>
));
