/*
 * Lays out the page of bonuses: a lacquer panel with the hint bar on top, the list of rows below
 * it and a scene at the foot. The script fills the bound slots.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Figure } from '../../../kit/scenery/figure';
import { Scene } from '../legions/scene';
import { HintBar } from './hint_bar';
import { legion_attradd_sys } from './legion_attradd_sys';
import row from './legion_attradd_unit.prefab';

/**
 * The list is just as high as four rows with their gaps, 4 * 190 + 3 * 10 = 790, so a change of
 * the row height has to be carried over here.
 */
export default prefab(legion_attradd_sys, ui => (
  <node {...full}>
    <node frame="panel-lacquer" width={696} top={0} bottom={14} centerX={0}>
      <HintBar hint={ui.lbHint} owned={ui.lbOwned} />
      <List bind={ui.svBonuses} item={row} spacing={10} width={652} height={790} top={138} centerX={0} />
      {/* only in high windows */}
      <Scene picture="flag-field" width={652} height={0} grows={420} top={938}>
        <Figure name="recruit" x={-184} y={36} size={0.3} />
        <Figure name="recruit" x={-64} y={52} size={0.3} />
        <Figure name="zhaoyun" x={150} y={40} size={0.34} mirrored />
      </Scene>
    </node>
  </node>
));
