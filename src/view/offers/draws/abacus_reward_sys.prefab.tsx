/*
 * Lays out the popup around one scrolling list in three columns. The list is bound to svPrizes, so
 * the view fills it with data and this layout supplies the cell.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { abacus_reward_sys } from './abacus_reward_sys';
import cell from './abacus_reward_unit.prefab';

export default prefab(abacus_reward_sys, ui => (
  <Popup view={ui} title="大奖预览" height={312}>
    <List bind={ui.svPrizes} item={cell} columns={3} spacing={[8, 10]} width={388} top={62} bottom={94} centerX={0} />
    <label {...look.note} bottom={48} centerX={0} string="大奖轮番登梁，刷新便可换" />
  </Popup>
));
