import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { login_sever_unit } from './login_sever_unit';
import { ServerMark } from './server_mark';

const SIZE = { width: 188, height: 80 };

export default prefab(login_sever_unit, ui => (
  <button frame="row" {...SIZE} click={ui.didClickSeverBtn}>
    <node node={ui.ndChosen} frame="row-on" {...SIZE} />
    <label bind={ui.txtArea} left={16} top={8} {...look.note} fontSize={22} />
    <label bind={ui.txtName} left={16} bottom={9} {...look.name} fontSize={26} />
    <ServerMark bind={ui.mark} right={8} top={8} />
  </button>
));
