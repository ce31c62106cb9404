import { Component, type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { attributeTexts } from '../../../helpers/things/attributes';
import { getItemDataAtStr, type RewardEntry } from '../../../helpers/things/rewards';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import type { flag_item_unit } from './flag_item_unit';
import { type FlagRecord, percent, skillRow } from './flag_rows';

const CHANCE = 1001642;
const CHOOSE = '选择技能道具，\n为战旗添一项技能';

/** The skill of a war flag, and those that it can be given. */
export class skill_page extends Component {
  lbGain!: Label;
  lbNext!: Label;
  lbChance!: Label;
  cost!: price_tag;
  ndRaise!: Node;
  middle!: flag_item_unit;
  lbItem!: Label;
  costs: RewardEntry<number>[] = [];
  /** Level of the skill that it shows. */
  level = 0;

  show(id: number, flag: FlagRecord): void {
    this.level = flag?.skillLv ?? 0;
    const [now, next] = [skillRow(id, flag), skillRow(id, flag, 1)];
    const [gain] = now?.attr ?? [];
    const [more] = next?.attr ?? [];
    const { name, value } = attributeTexts(gain ?? []);
    this.lbGain.string = name + value;
    this.lbNext.string = more ? attributeTexts(more).value : '';
    this.costs = next ? getItemDataAtStr(now?.consumes, false) : [];
    this.lbChance.string = next ? i18n(CHANCE) + percent(now?.rate) : '';
    this.ndRaise.active = this.cost.node.active = !!next;
    if (next) this.cost.setPrice(this.costs[0]);
  }

  /** The item that would be given, if one is chosen. */
  showItem(itemId: number | undefined, callBack: () => void): void {
    this.middle.setData({ itemId, showAdd: true, isMid: true, callBack });
    this.lbItem.string = itemId ? (Config('item')?.[itemId]?.describe ?? '') : CHOOSE;
  }
}

register(skill_page);
