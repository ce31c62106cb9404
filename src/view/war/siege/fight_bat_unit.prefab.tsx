/*
 * Lays out one team of a siege: nine small soldiers and their leader in a group, with name, health
 * and seal above. The script mirrors the group for a defender, so whatever must stay readable lies
 * outside it.
 */
import { prefab } from '../../../engine';
import { ProgressBar } from '../../../kit/gauge';
import { Figure } from '../../../kit/scenery/figure';
import { look } from '../../../kit/text';
import { SmallFigure } from '../maps/small_figure';
import { fight_bat_unit } from './fight_bat_unit';

/**
 * Each number is an index into the script's `soldiers`. It also sets `after`, which runs 0, 0.5, 1
 * and then repeats, so neighbours differ.
 */
const SOLDIERS = [0, 1, 2, 3, 4, 5, 6, 7, 8];

export default prefab(fight_bat_unit, ui => (
  <node>
    <node node={ui.ndGroup}>
      {SOLDIERS.map(place => (
        <Figure sprite={ui.soldiers[place]} size={0.2} after={(place % 3) / 2} />
      ))}
      <SmallFigure bind={ui.leader} scale={1.3} />
    </node>
    <label bind={ui.txtName} y={290} {...look.scene} />
    <ProgressBar bind={ui.health} width={208} height={34} y={256} />
    <sprite bind={ui.spSeal} sizeMode="custom" width={50} height={50} x={-112} y={256} />
    <sprite bind={ui.spSpoils} sizeMode="custom" width={34} height={34} x={-112} y={256} active={false} />
  </node>
));
