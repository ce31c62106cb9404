import { prefab, set, use } from '../../../engine';
import { full } from '../../../kit/full';
import { act_actbtns_sys } from './act_actbtns_sys';
import side_button from './main_btn_unit.prefab';
import { main_btns_unit } from './main_btns_unit';

/** Beside the column that the container button stands in. */
const LEFT = 104;
/** From the container's lower edge up to the panel's upper one. */
const RISE = 108;

export default prefab(act_actbtns_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    {set(ui.switch, true)}
    <node node={ui.ndAlign} left={LEFT} anchor={[0, 0]}>
      <layout
        bind={ui.pnlBtns}
        node={ui.popupNode}
        frame="panel-lacquer"
        anchor={[0, 1]}
        y={RISE}
        type="grid"
        spacingX={36}
        spacingY={34}
        padLeft={40}
        padRight={40}
        padTop={22}
        padBottom={44}
      >
        {use(main_btns_unit, { bind: ui.btns, pfbBtn: side_button, pnlBtns: ui.pnlBtns })}
      </layout>
    </node>
  </node>
));
