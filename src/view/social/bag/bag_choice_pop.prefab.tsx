/*
 * Lays out the popup for choosing one reward of a pack and binds its parts to `bag_choice_pop`. A
 * change of the counter runs `showChoices` again, so the amounts in the list follow the number of
 * packs.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Counter } from '../../../kit/controls/counter';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { bag_choice_pop } from './bag_choice_pop';
import choice from './bag_choice_unit.prefab';

export default prefab(bag_choice_pop, ui => (
  <Popup view={ui} title="选择奖励" height={806}>
    <List bind={ui.svChoices} item={choice} spacing={8} width={548} height={488} top={62} centerX={0} />
    <Counter bind={ui.counter} changed={ui.showChoices} bottom={148} centerX={0} />
    <TextButton text="确定" width={280} height={92} bottom={38} centerX={0} click={ui.didClickSure} />
  </Popup>
));
