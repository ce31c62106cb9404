/*
 * Lays out a list of rewards, 488 high, above a button that confirms the choice.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { palacekings_choose_pop } from './palacekings_choose_pop';
import thing from './palacekings_choose_unit.prefab';

export default prefab(palacekings_choose_pop, ui => (
  <Popup view={ui} title="选择奖励">
    <List bind={ui.svThings} item={thing} spacing={8} width={548} height={488} maxHeight={488} />
    <TextButton text="确定" width={280} height={92} click={ui.didClickSure} />
  </Popup>
));
