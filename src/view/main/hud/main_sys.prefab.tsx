import { prefab, set } from '../../../engine';
import { look } from '../../../kit/text';
import { main_sys } from './main_sys';

export default prefab(main_sys, ui => (
  <node left={0} right={0} top={0} bottom={0}>
    {set(ui.winFull, true)}
    <button node={ui.ndGm} frame="pill" centerX={212} top={76} width={72} height={40} click={ui.didClickGMBtn}>
      <label y={-1} {...look.accent} fontSize={22} string="GM" />
    </button>
  </node>
));
