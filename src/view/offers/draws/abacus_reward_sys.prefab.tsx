import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { abacus_reward_sys } from './abacus_reward_sys';
import cell from './abacus_reward_unit.prefab';

export default prefab(abacus_reward_sys, ui => (
  <Popup view={ui} title="大奖预览" height={270}>
    <List bind={ui.svPrizes} item={cell} columns={3} spacing={[8, 10]} width={388} top={84} bottom={30} centerX={0} />
  </Popup>
));
