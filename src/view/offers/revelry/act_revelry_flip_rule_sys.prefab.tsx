/*
 * Puts a single scrolling column of stage rows into a popup; act_revelry_flip_rule_sys fills the
 * bound list in its initWidget.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { act_revelry_flip_rule_sys } from './act_revelry_flip_rule_sys';
import stage from './act_revelry_flip_rule_unit.prefab';

export default prefab(act_revelry_flip_rule_sys, ui => (
  <Popup view={ui} title="关卡奖励" height={1010}>
    <List bind={ui.svStages} item={stage} spacing={14} width={544} top={52} height={920} centerX={0} />
  </Popup>
));
