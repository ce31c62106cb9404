import { prefab, set } from '../../../engine';
import { ProgressBar } from '../../../kit/gauge';
import { Popup } from '../../../kit/popup';
import { ENOUGH, look } from '../../../kit/text';
import { act_revelry_draw_award_pop } from './act_revelry_draw_award_pop';
import cell from './act_revelry_draw_award_unit.prefab';

const BAR = 460;

export default prefab(act_revelry_draw_award_pop, ui => (
  <Popup view={ui} title="招募奖励" height={412}>
    {set(ui.pfbCell, cell)}
    <layout type="horizontal" align="center" top={64} centerX={0}>
      <label {...look.body} string="再招募" />
      <label bind={ui.lbLeft} {...look.value} fontSize={28} color={ENOUGH} />
      <label {...look.body} string="次，另有厚礼相赠" />
    </layout>
    <node width={BAR} height={180} y={-24} centerX={-20}>
      <ProgressBar bind={ui.bar} role="gold" width={BAR} height={28} y={-32} />
      <node node={ui.ndCells} width={BAR} height={180} />
    </node>
    <label {...look.note} bottom={40} centerX={0} string="求贤之心，天必厚报" />
  </Popup>
));
