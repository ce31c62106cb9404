/*
 * Lays out one request to join. The left 270 is a button around name and level; the two answers
 * take the right 12 + 124 + 6 + 124 = 266 of 540, which leaves 4 between them and the name.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { legion_req_unit } from './legion_req_unit';

const TEXT = { left: 20, width: 230, height: 38, overflow: 'shrink' } as const;
const BUTTON = { width: 124, height: 80, centerY: 0 };

export default prefab(legion_req_unit, ui => (
  <node frame="row" width={540} height={110}>
    <button left={0} width={270} top={0} bottom={0} zoom={1} click={ui.didClickName}>
      <label bind={ui.lbName} {...TEXT} centerY={20} {...look.name} />
      <label bind={ui.lbLevel} {...TEXT} centerY={-20} {...look.note} />
    </button>
    <TextButton role="silk" text="拒绝" {...BUTTON} right={142} click={ui.didClickRefuseBtn} />
    <TextButton role="jade" text="同意" {...BUTTON} right={12} click={ui.didClickAgreeBtn} />
  </node>
));
