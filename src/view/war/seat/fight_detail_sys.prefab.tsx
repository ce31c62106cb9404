import { prefab } from '../../../engine';
import { Few } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { fight_detail_sys } from './fight_detail_sys';
import row from './fight_detail_unit.prefab';

export default prefab(fight_detail_sys, ui => (
  <Popup view={ui} title="战况">
    <Few bind={ui.svFights} item={row} width={556} spacingY={12} />
  </Popup>
));
