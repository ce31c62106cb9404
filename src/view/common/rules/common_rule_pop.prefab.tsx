import { prefab } from '../../../engine';
import { Heading } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import { common_rule_pop } from './common_rule_pop';
import { RuleText } from './rule_text';

export default prefab(common_rule_pop, ui => (
  <Popup view={ui} title="规则说明" titleLabel={ui.txtName} ground={<node frame="peaks" centerX={0} bottom={34} />}>
    <node height={6} />
    <RuleText bind={ui.rules} />
    <node node={ui.ndUnder} height={98}>
      <Heading label={ui.txtUnder} y={-30} />
    </node>
  </Popup>
));
