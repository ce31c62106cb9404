import type { Common } from '../../../../content/made/messages';
import { REFININGS } from '../../../../content/rules/advisers';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { canAfford } from '../../../helpers/things/prices';
import { getItemDataAtStr, type RewardEntry } from '../../../helpers/things/rewards';
import type { progress_bar } from '../../../kit/progress_bar';
import { look } from '../../../kit/text';
import type { item_cell } from '../../../kit/things/item_cell';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import { piece_view } from '../gear/piece_view';
import type { adviser_scroll } from './adviser_scroll';
import type { adviserLeft } from './adviserLeft';

const TEXT = { sureIn: 1002716, refined: 1002740, rules: 1002721, sureNow: 1002723 };
const SPECIAL = { none: '点击选择', chosen: '点击取消' };

const heroes = () => kivra.DataMgr.getDataInst('Card');

/** Lets luck change what an adviser is good at. New lines wait beside the old ones until they are kept. */
export class adviser_offer_sys extends piece_view {
  scroll!: adviser_scroll;
  lbSure!: Label;
  round!: progress_bar;
  lbRefined!: Label;
  now!: adviserLeft;
  next!: adviserLeft;
  special!: item_cell;
  ndAdd!: Node;
  ndChosen!: Node;
  lbSpecial!: Label;
  lbHint!: Label;
  cost!: price_tag;
  ndSave!: Node;

  private costs: RewardEntry<number>[] = [];
  /** The item that goes with the next refining; 0 for none. */
  private itemId = 0;

  override initData({ item }: { item: Common.Item }): void {
    this.piece = item;
    this.show();
  }

  override initWidget(): void {
    this.followPieces('MsgCounsellorBagUpdate');
  }

  private get adviser(): Common.Item {
    return this.piece as Common.Item;
  }

  protected override show(): void {
    const { id, upCount = 0, clCount = 0, cacheAttr = [], cacheSkill = [], randomSkill = [] } = this.adviser;
    this.scroll.setAdviser(id);
    this.lbSure.string = i18n(TEXT.sureIn, REFININGS - upCount);
    this.round.setCount(upCount, REFININGS);
    this.lbRefined.string = i18n(TEXT.refined, clCount);
    this.now.setData({ attr: heroes().getCounsellorData(this.adviser), skill: randomSkill });
    this.next.setData({ attr: heroes().getCounsellorData({ id, randomAttr: cacheAttr }), skill: cacheSkill });
    this.ndSave.active = cacheAttr.length > 0;
    this.costs = getItemDataAtStr(Config('counsellor')?.[id]?.refinecost, false);
    if (this.costs.length) this.cost.setPrice(this.costs[0]);
    this.choose(0);
  }

  // ---- a special item for the next refining

  private choose(itemId: number): void {
    this.itemId = itemId;
    this.special.setItem(itemId ? { id: itemId } : undefined);
    this.ndAdd.active = !itemId;
    this.ndChosen.active = !!itemId;
    if (itemId) setTxtItemColor(this.lbSpecial, { id: itemId });
    else {
      this.lbSpecial.string = '特殊道具';
      this.lbSpecial.node.color = look.value.color;
    }
    this.lbHint.string = itemId ? SPECIAL.chosen : SPECIAL.none;
  }

  didClickItem(): void {
    const { id, upCount = 0 } = this.adviser;
    const { specialitem: itemList = [] } = Config('counsellor')?.[id] ?? {};
    if (!itemList.length) return;
    if (upCount > 0 && upCount % REFININGS === 0) tell(TEXT.sureNow);
    else
      kivra.ViewMgr.showUI('adviser_item_sys', null, 0, { itemList, click: (itemId: number) => this.choose(itemId) });
  }

  didClickNoChooseItem(): void {
    if (this.itemId) this.choose(0);
    else this.didClickItem();
  }

  // ---- refining

  didClickClear(): void {
    if (!canAfford(this.costs)) return;
    const { uid } = this.adviser;
    const superConsume = this.itemId ? { id: this.itemId, count: 1 } : undefined;
    kivra.Net.request(Proto_MAP.Counsellor.MsgClearCounsellorReq, { uid, superConsume });
  }

  didClickSave(): void {
    const { uid } = this.adviser;
    kivra.Net.request(Proto_MAP.Counsellor.MsgReplaceCounsellorReq, { uid });
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rules);
  }

  didClickBook(): void {
    kivra.ViewMgr.showUI('adviser_book_pop');
  }
}

register(adviser_offer_sys);
