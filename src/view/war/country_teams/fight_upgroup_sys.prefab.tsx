/*
 * Shows the defending teams as a column of rows in a popup; the script fills `svTeams` in fighting
 * order.
 */
import { prefab } from '../../../engine';
import { Few } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { fight_upgroup_sys } from './fight_upgroup_sys';
import team from './fight_upgroup_unit.prefab';

export default prefab(fight_upgroup_sys, ui => (
  <Popup view={ui} title="布防" height={514}>
    <Few bind={ui.svTeams} item={team} top={62} centerX={0} width={546} spacingY={12} />
  </Popup>
));
