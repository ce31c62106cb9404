import { CURRENCY } from '../../../../content/names';
import { countText } from '../../../../content/rules/terms';
import { type Label, type Node, type RichText, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { boolCountTimeEnough, getOneTypeCount } from '../../../helpers/things/counts';
import { ENOUGH } from '../../../kit/text';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import { NumberPop } from './number_pop';

export interface CountBuyData {
  /** Of a counter, which is also what the request names. */
  id?: number;
  /** Without a counter: the field of the role's record that holds the most that can be bought. */
  countName?: string;
  /** The item paid with, or the counter whose uses pay. */
  costId?: number;
  cost?: number | string;
  /** Prices of the purchases of a day, one after the other. */
  costArr?: readonly number[];
  /** Purchases made already. */
  buyNum?: number;
  /** What is the most: 1, 2 purchases left, 3 uses left, 5 `maxNum`. */
  type?: number;
  maxNum?: number;
  /** Text that tells the most. */
  topDesId?: number;
  /** Offers to buy all at once. */
  oneBuy?: boolean;
  /** 1 paid in an item, 2 in uses of a counter. */
  costType?: number;
  /** Buys in place of the usual request. */
  sureClick?(count: number): void;
}

const TEXT = { left: 1001247, none: 1002236, tooMany: 1001246, short: 1001001, bought: 1001452, cost: 1001105 };
const BY_USES = 2;
const USES_LEFT = 3;
const GIVEN = 5;

/** Buys more uses of what is limited. */
export class common_count_pop extends NumberPop {
  rtTopDes!: RichText;
  txtCost!: Label;
  cost!: price_tag;
  ndOneBuy!: Node;
  ndSure!: Node;
  private data: CountBuyData = {};
  /** The answer to what was bought last ends the dialog: until then the player can still be told. */
  private isLast = false;

  override initData(data: CountBuyData): void {
    this.setData(data);
  }

  override initWidget(): void {
    super.initWidget();
    this.addStateLister(({ data }) => this.didChange(data.type), 'MsgCountUpdate');
    this.addStateLister(() => this.close(), 'MsgUpdataBossCountRsp');
  }

  setData(data: CountBuyData): void {
    this.data = data;
    this.min = 1;
    this.showMost();
    this.setCount(1);
    this.ndOneBuy.active = !!data.oneBuy;
    this.ndSure.x = data.oneBuy ? -this.ndOneBuy.x : 0;
  }

  private showMost(): void {
    const { id, topDesId = TEXT.left } = this.data;
    this.max = this.findMost();
    const isTold = !id || Config('globalcount')?.[id]?.countshow;
    this.rtTopDes.string = isTold ? i18n(topDesId, `<color=${ENOUGH}><b>${this.max}</b></color>`) : '';
  }

  private findMost(): number {
    const { id, countName, type = 1, maxNum = 0 } = this.data;
    if (!id) return countName ? ownField(countName) : maxNum;
    if (type === GIVEN) return maxNum;
    const counter = getOneTypeCount(id);
    if (type === USES_LEFT) return counter?.today ?? 0;
    return Math.max(0, (Config('globalcount')?.[id]?.costCount ?? 0) - (counter?.buy ?? 0));
  }

  protected override showCount(): void {
    const { costId: id = CURRENCY.gold } = this.data;
    const count = this.price;
    const inUses = this.isPaidByUses ? (Config('globalcount')?.[id]?.show ?? '') + countText(count) : '';
    this.txtCost.string = i18n(TEXT.cost, inUses);
    this.cost.node.active = !inUses;
    if (!inUses) this.cost.setPrice({ id, count });
  }

  /** Of all that is chosen. What no price is known for is free. */
  private get price(): number {
    const { cost, costArr, buyNum = 0 } = this.data;
    if (!costArr) return Number(cost) * this.count || 0;
    return costArr.slice(buyNum, buyNum + this.count).reduce((sum, each) => sum + each, 0);
  }

  private get isPaidByUses(): boolean {
    return this.data.costType === BY_USES;
  }

  // ---- buying

  clickSure(): void {
    if (!this.hasNumber() || !this.isPossible()) return;
    const { sureClick } = this.data;
    if (!sureClick) this.buy(this.count, this.isPaidByUses);
    else {
      sureClick(this.count);
      if (this.isPaidByUses) this.close();
    }
  }

  clickAllBuy(): void {
    if (!this.data.sureClick) this.buy(this.max, true);
  }

  private buy(count: number, isLast: boolean): void {
    this.isLast = isLast;
    kivra.Net.request(Proto_MAP.Count.MsgCountBuyReq, { groupId: this.data.id, count });
  }

  /** Tells the player what stands against it. */
  private isPossible(): boolean {
    const { costId: id = CURRENCY.gold } = this.data;
    if (this.isPaidByUses) return boolCountTimeEnough({ id, count: this.price }, 0, true, TEXT.short);
    const refusal = this.max <= 0 ? TEXT.none : this.count > this.max ? TEXT.tooMany : undefined;
    const isShort = !refusal && this.price > kivra.DataMgr.getDataInst('Bag').getItemCount(id);
    if (refusal) tell(refusal);
    if (isShort) tell(TEXT.short, Config('item')?.[id]?.name ?? '');
    return !refusal && !isShort;
  }

  /** What pays is counted too, and says nothing. */
  private didChange(type: number): void {
    if (this.data.id && this.data.id !== type) return;
    tell(TEXT.bought);
    this.showMost();
    this.showCount();
    if (this.isLast) this.close();
  }
}

function ownField(name: string): number {
  const role: object = kivra.DataMgr.getDataInst('Role').getRoleData() ?? {};
  return Number((role as Record<string, unknown>)[name]) || 0;
}

register(common_count_pop);
