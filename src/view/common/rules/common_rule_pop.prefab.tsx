/*
 * Fills the shared rule window with the members of common_rule_pop; ndUnder and txtUnder stand
 * below the rules.
 */
import { prefab } from '../../../engine';
import { common_rule_pop } from './common_rule_pop';
import { RuleWindow } from './rule_window';

export default prefab(common_rule_pop, ui => (
  <RuleWindow view={ui} title={ui.txtName} rules={ui.rules} under={ui.ndUnder} underLabel={ui.txtUnder} />
));
