/*
 * Fills the shared rule window with the members of comon_rule_pop; ndTips and txtTips hold the
 * hint.
 */
import { prefab } from '../../../engine';
import { comon_rule_pop } from './comon_rule_pop';
import { RuleWindow } from './rule_window';

export default prefab(comon_rule_pop, ui => (
  <RuleWindow view={ui} title={ui.txtTitle} rules={ui.rules} under={ui.ndTips} underLabel={ui.txtTips} />
));
