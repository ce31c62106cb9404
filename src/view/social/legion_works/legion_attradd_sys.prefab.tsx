import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { HintBar } from './hint_bar';
import { legion_attradd_sys } from './legion_attradd_sys';
import row from './legion_attradd_unit.prefab';

export default prefab(legion_attradd_sys, ui => (
  <node {...full}>
    <node frame="panel-lacquer" width={696} top={0} bottom={14} centerX={0}>
      <HintBar hint={ui.lbHint} owned={ui.lbOwned} />
      <List bind={ui.svBonuses} item={row} spacing={10} width={652} top={138} bottom={16} centerX={0} />
    </node>
  </node>
));
