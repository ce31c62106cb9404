/*
 * Shows one bonus with its present and next gain, and raises it on a click. The list hands over
 * type and level through initData, and the table rows for that level and the one above give texts
 * and price. A click sends a request without touching the level shown; the page redraws the rows
 * when the answer comes.
 */
import type { FrontRow } from '../../../../content/tables/social/legion.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { rowWith } from '../../../tables/row_with';
import { role } from '../legions/legions';
import { contribution } from './gifts';

const TEXT = { names: 1001207, now: 1001650, next: 1001651, short: 1001001, legionTooLow: 1001209 };
const FLAGS = ['qinglong', 'baihu', 'zhuque', 'xuanwu'];

/** A bonus of the legion, and what its next level gives. */
export class legion_attradd_unit extends BaseComponent {
  spFlag!: Sprite;
  lbName!: Label;
  lbLevel!: Label;
  lbNow!: Label;
  lbNext!: Label;
  ndNext!: Node;
  price!: price_tag;
  private bonus = { type: 0, lv: 0 };

  initData(_index: number, bonus: { type: number; lv: number }): void {
    const { type, lv } = bonus;
    // Has to come before the price is set, since the cost is worked out from this field.
    this.bonus = bonus;
    this.autoSetSprite(this.spFlag, `art/plate/flag-${FLAGS[type - 1]}`);
    this.lbName.string = i18n(TEXT.names).split('|')[type - 1] ?? '';
    this.lbLevel.string = `${lv}/${this.cap}`;
    this.lbNow.string = gainOf(rowOf(type, lv), TEXT.now);
    const next = rowOf(type, lv + 1);
    this.ndNext.active = !!next;
    // At the last level there is no row to take a gain or price from, and the hidden node takes
    // the button with it.
    if (!next) return;
    this.lbNext.string = gainOf(next, TEXT.next);
    this.price.setPrice(this.cost);
  }

  /** The legion has to grow before a bonus can go on. */
  private get cap(): number {
    const legion = role().getMyAliData();
    // The limit hangs on the level of the legion; without a legion or a table row it is 0, which
    // blocks each raise.
    return (legion && Config('alliancelevelup')?.[legion.lv]?.frontlimit) || 0;
  }

  private get cost() {
    const { type, lv } = this.bonus;
    return getItemDataAtStr(rowOf(type, lv + 1)?.frontconsume, false)[0];
  }

  didClickUp(): void {
    // A lack of contribution is told before a legion level that is too low, so a player with both
    // problems hears of the first.
    const { cost, cap, bonus } = this;
    if (contribution() < cost.count) tell(TEXT.short, Config('item')?.[cost.id]?.name ?? '');
    else if (bonus.lv >= cap) tell(TEXT.legionTooLow);
    else kivra.Net.request(Proto_MAP.Alliance.MsgFrontLvUpReq, { id: bonus.type });
  }
}

const rowOf = (type: number, lv: number) => rowWith('front', { type, lv });

/** "当前攻击 +31": a plain number, or else a percentage. */
function gainOf({ numattr, perattr }: FrontRow = { type: 0, lv: 0 }, text: number): string {
  // A plain number wins over a percentage; level 0 without a row falls back to the default and
  // gives an empty text.
  const [attribute, value] = numattr?.[0] ?? perattr?.[0] ?? [];
  if (!attribute || value === undefined) return '';
  const name = (lang.EquipMentType as Record<number, string>)[attribute] ?? '';
  // Percentages are kept in hundredths: 250 shows as +2.5%.
  return `${i18n(text, name)} +${numattr?.length ? value : `${value / 100}%`}`;
}

register(legion_attradd_unit);
