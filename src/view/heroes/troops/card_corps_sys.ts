import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { canAfford } from '../../../helpers/things/prices';
import { getItemDataAtStr, type RewardEntry } from '../../../helpers/things/rewards';
import type { price_tag } from '../../../kit/things/price_tag';
import type { now_next } from '../../../kit/values/now_next';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { corp_item_unit, TroopEntry } from './corp_item_unit';
import { SLOTS } from './formation';

const TEXT = { level: 1002915, rules: 1002919 };

const troops = () => kivra.NewStore.getData('CorpsData');

/** The troops that march with the heroes, and how well all of them are trained. */
export class card_corps_sys extends view_base {
  svSlots!: ScrollView<corp_item_unit>;
  lbLevel!: Label;
  troopStep!: now_next;
  heroStep!: now_next;
  cost!: price_tag;
  ndRaise!: Node;
  /** In place of the next step after the last one. */
  ndTop!: Node;
  private costs: RewardEntry<number>[] = [];

  override initWidget(): void {
    this.addStateLister(() => this.showSlots(), 'MsgCorpsBagUpdate');
    this.addStateLister(() => this.showLevel(), 'MsgUpdateCorpslvRsp');
    this.showSlots();
    this.showLevel();
  }

  private showSlots(): void {
    const { list = [] } = troops();
    const slots = SLOTS.map((slot): TroopEntry => {
      const item = list.find(({ equipIndex }) => equipIndex === slot);
      const click = () => item && kivra.ViewMgr.showUI('corp_promotion_sys', null, 0, item);
      return { item, showUp: true, addClick: () => this.didClickChoose(), click };
    });
    this.svSlots.showItem(slots);
  }

  private showLevel(): void {
    const level = troops().corpsLv || 1;
    const { initial, attribute, cost, nextlv } = Config('corps')?.[level] ?? {};
    const next = nextlv ? Config('corps')?.[nextlv] : undefined;
    this.lbLevel.string = i18n(TEXT.level, level);
    this.troopStep.setGains(initial, next?.initial);
    this.heroStep.setGains(attribute, next?.attribute);
    this.costs = next ? getItemDataAtStr(cost, false) : [];
    this.ndRaise.active = this.cost.node.active = !!next;
    this.ndTop.active = !next;
    if (next) this.cost.setPrice(this.costs[0]);
  }

  // ---- buttons

  didClickLevelUp(): void {
    if (canAfford(this.costs)) kivra.Net.request(Proto_MAP.Corps.MsgCorpsUpLvReq);
  }

  didClickChoose(): void {
    kivra.ViewMgr.showUI('corp_revision_sys');
  }

  didClickBook(): void {
    kivra.ViewMgr.showUI('corp_book_sys');
  }

  didClickDraw(): void {
    kivra.ViewMgr.showUI('corp_draw_sys');
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rules);
  }
}

register(card_corps_sys);
