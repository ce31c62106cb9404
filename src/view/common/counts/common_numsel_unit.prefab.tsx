import { prefab, set } from '../../../engine';
import { MiniButton } from '../../../kit/button';
import { Digits } from '../../../kit/digits';
import { look } from '../../../kit/text';
import { common_numsel_unit } from './common_numsel_unit';
import number_keys_unit from './number_keys_unit.prefab';

export default prefab(common_numsel_unit, ui => (
  <node width={600} height={80}>
    {set(ui.pfbKeyboard, number_keys_unit)}
    <label node={ui.ndWord} x={-290} anchor={[0, 0.5]} {...look.note} string="数量" />
    <MiniButton node={ui.ndMinus10} text="−10" width={86} x={-185} data={10} click={ui.clidkMin} />
    <MiniButton text="−" x={-96} data={1} click={ui.clidkMin} />
    <button node={ui.btnNum} frame="panel-well" width={96} height={72} click={ui.clickNum}>
      <Digits bind={ui.number} height={30} />
    </button>
    <MiniButton text="+" x={96} data={1} click={ui.clickAdd} />
    <MiniButton node={ui.ndAdd10} text="+10" width={86} x={185} data={10} click={ui.clickAdd} />
  </node>
));
