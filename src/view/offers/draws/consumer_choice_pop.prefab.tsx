/*
 * Lays out the popup with a list of tiers and a button to confirm. The list ends 142 above the
 * lower edge, which clears the button, 92 high at 40.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { consumer_choice_pop } from './consumer_choice_pop';
import tier from './consumer_choice3_unit.prefab';

export default prefab(consumer_choice_pop, ui => (
  <Popup view={ui} title="选择奖励" height={1080}>
    <List bind={ui.svTiers} item={tier} spacing={16} width={544} top={62} bottom={142} centerX={0} />
    <TextButton text="确定" width={280} height={92} bottom={40} centerX={0} click={ui.didClickSure} />
  </Popup>
));
