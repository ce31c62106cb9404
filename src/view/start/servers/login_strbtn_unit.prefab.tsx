import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { login_strbtn_unit } from './login_strbtn_unit';

export default prefab(login_strbtn_unit, ui => (
  <button width={200} height={72} click={ui.onClick}>
    <sprite bind={ui.spIcon} frame="pill" width={200} height={48} />
    <label bind={ui.txtName} {...look.scene} width={168} height={40} align="center" overflow="shrink" />
  </button>
));
