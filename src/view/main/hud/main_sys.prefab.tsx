import { prefab, set } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { main_sys } from './main_sys';

export default prefab(main_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    <button node={ui.ndGm} frame="pill" centerX={212} top={76} width={72} height={40} click={ui.didClickGMBtn}>
      <label y={-1} {...look.accent} fontSize={22} string="GM" />
    </button>
  </node>
));
