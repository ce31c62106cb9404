/*
 * Draws a hero in the picker with cell, name, level and remaining time. Button and seal share the
 * right end, and `banquet_up_unit` shows one of them.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Seal } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { banquet_up_unit } from './banquet_up_unit';

/**
 * The cell ends at 8 + 96 = 104, which leaves 12 before the texts.
 */
const LEFT = 116;

export default prefab(banquet_up_unit, ui => (
  <node frame="row" width={540} height={116}>
    <ItemCell bind={ui.cell} size={96} interactable={false} left={8} top={9} />
    <layout type="horizontal" align="center" spacingX={12} left={LEFT} top={18}>
      <label bind={ui.txtName} {...look.value} fontSize={28} />
      <label bind={ui.txtLv} {...look.value} />
    </layout>
    <label bind={ui.txtLeftTime} left={LEFT} top={66} {...look.note} fontSize={23} />
    <TextButton
      node={ui.ndBtnSend}
      role="jade"
      text="入席"
      width={136}
      height={76}
      right={10}
      centerY={0}
      click={ui.didClickSelectItem}
    />
    <Seal node={ui.ndHaveJoin} text="已入席" right={14} centerY={0} active={false} />
  </node>
));
