/*
 * Lays out the picker for heroes to be used up: the count of chosen ones, the list, a notice for
 * an empty list, a hint and the button that confirms. Taps only mark rows; `didClickSure` makes
 * the choice count.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { card_awake_pop } from './card_awake_pop';
import card_awake2_unit from './card_awake2_unit.prefab';

/** Five rows. */
const HEIGHT = 612;

/**
 * The list's 612 comes from five rows of 116 and four gaps of 8, so a change to the height of
 * card_awake2_unit must be carried over to it.
 */
export default prefab(card_awake_pop, ui => (
  <Popup view={ui} title="选择武将">
    <layout type="horizontal" align="center" spacingX={10}>
      <label {...look.note} string="已选择" />
      <label bind={ui.lbCount} {...look.value} />
    </layout>
    <List bind={ui.svHeroes} item={card_awake2_unit} width={540} height={HEIGHT} maxHeight={HEIGHT} spacing={8} />
    <node node={ui.ndEmpty} width={540} height={360}>
      <Empty picture="table" text="没有合适的武将" onSilk y={50} />
    </node>
    <label node={ui.ndTips} {...look.note} fontSize={22} string="未升星、进阶、研习过的同阵营橙将及以上" />
    <TextButton text="确定" width={280} height={92} click={ui.didClickSure} />
  </Popup>
));
