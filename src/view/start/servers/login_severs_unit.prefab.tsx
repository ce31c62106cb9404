import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { login_severs_unit } from './login_severs_unit';

const SIZE = { width: 134, height: 76 };
const WORD = { y: 3, width: 114, height: 40, align: 'center', overflow: 'shrink' } as const;

export default prefab(login_severs_unit, ui => (
  <button {...SIZE} frame="btn-mini" zoom={1} click={ui.didClickSeverBtn}>
    <label bind={ui.txtName} {...look.buttonSilk} {...WORD} fontSize={26} />
    <node node={ui.ndCheck} frame="btn-red" {...SIZE} active={false}>
      <label bind={ui.txtChosen} {...look.buttonRed} {...WORD} fontSize={26} />
    </node>
  </button>
));
