/*
 * Lays out a popup with two headings, a list of floors below them and a hint at the bottom. The
 * bound parts are fields of the view class, whose initData fills them.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { weapon_reward_sys } from './weapon_reward_sys';
import row from './weapon_reward_unit.prefab';

export default prefab(weapon_reward_sys, ui => (
  <Popup view={ui} title="每层奖励" height={750}>
    <label bind={ui.txtFloor} {...look.note} left={64} top={60} />
    <label bind={ui.txtReward} {...look.note} left={360} top={60} />
    <List bind={ui.svFloors} item={row} spacing={8} width={540} height={540} top={98} centerX={0} />
    <label bind={ui.txtHint} {...look.note} bottom={46} centerX={0} />
  </Popup>
));
