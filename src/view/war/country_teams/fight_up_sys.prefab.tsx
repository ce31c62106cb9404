/*
 * Shows the free heroes as a list, with a drum and a note for when there are none. The note starts
 * hidden, and the script shows it if the list is empty.
 */
import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { fight_up_sys } from './fight_up_sys';
import row from './fight_up_unit.prefab';

const MOST = 742;

export default prefab(fight_up_sys, ui => (
  <Popup view={ui} title="选择武将">
    <List bind={ui.svHeroes} item={row} width={540} height={MOST} maxHeight={MOST} spacing={8} />
    <node node={ui.ndNobody} width={540} height={340} active={false}>
      <Empty picture="drum" text="没有空闲的武将" onSilk y={30} />
    </node>
  </Popup>
));
