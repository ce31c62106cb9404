/*
 * Lays out the row of one post: its holder at the left, the names beside him, the rewards in the
 * middle and the way to fight at the right. The empty well and the holder's cell fill the same
 * square, and `initData` shows one or the other. The button and `txtTips` also share a place, and
 * the text is empty while the button shows.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { ItemCell, ItemRow } from '../../../kit/things/item';
import { city_customs_unit } from './city_customs_unit';

/**
 * The row and the cell both lead to `didClickDetail`; the button has `didClickBattle` for itself.
 */
export default prefab(city_customs_unit, ui => (
  <button frame="row" width={696} height={124} zoom={1} click={ui.didClickDetail}>
    <node node={ui.ndNoHero} frame="panel-well" left={12} centerY={1} width={100} height={100}>
      <label {...look.note} string="空缺" />
    </node>
    <ItemCell bind={ui.cell} size={100} left={12} centerY={1} click={ui.didClickDetail} />
    <label bind={ui.txtTips1} {...look.heading} left={130} centerY={22} />
    <label bind={ui.txtName} left={130} centerY={-22} width={170} height={36} overflow="shrink" {...look.value} />
    <ItemRow bind={ui.rewards} size={80} left={310} centerY={1} />
    <TextButton
      node={ui.ndButton}
      text="挑战"
      role="jade"
      width={150}
      height={82}
      right={14}
      centerY={1}
      click={ui.didClickBattle}
    />
    <label
      bind={ui.txtTips}
      right={33}
      centerY={0}
      width={142}
      height={64}
      align="center"
      overflow="shrink"
      {...look.note}
      fontSize={22}
    />
  </button>
));
