import { prefab, set } from '../../../engine';
import { full } from '../../../kit/full';
import { Plate } from '../../../kit/panel';
import { Burst } from '../../../kit/scenery/burst';
import { look } from '../../../kit/text';
import { common_redpack_pop } from './common_redpack_pop';

const AMOUNT = {
  font: 'title',
  fontSize: 70,
  bold: true,
  color: '#ffd23c',
  outline: { width: 6, color: 0x8e1d1d },
} as const;

export default prefab(common_redpack_pop, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    {set(ui.winMask, true)}
    {set(ui.switch, true)}
    <Burst y={150} />
    <node node={ui.ndPacket} y={150}>
      <sprite bind={ui.spPacket} frame="packet-large-lit" />
    </node>
    <Plate label={ui.lbName} y={-166} width={454} height={80} />
    <layout type="horizontal" align="center" spacingX={18} y={-264}>
      <node frame="itemicon/ingot-bare" width={70} height={70} />
      <label bind={ui.lbCount} {...AMOUNT} />
    </layout>
    <label bind={ui.lbTime} y={-346} {...look.scene} fontSize={28} />
  </node>
));
