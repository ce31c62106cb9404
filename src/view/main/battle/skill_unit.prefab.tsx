import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { skill_unit } from './skill_unit';

export default prefab(skill_unit, ui => (
  <node>
    <sprite bind={ui.spBg} width={230} height={72} sizeMode="custom" />
    <label bind={ui.txtSkillName} {...look.plate} />
  </node>
));
