import { CURRENCY, SETTING } from '../../../content/names';
import type { RechargeRow } from '../../../content/tables/main/stage.rows';
import type { Label } from '../../engine';
import { MoneyId, MoneyTypeName } from '../../global/currency';
import { Config } from '../../tables/config';
import { setting } from '../../tables/setting';
import { i18n } from '../i18n';
import { tell } from '../tell';
import { getColorCfg } from '../texts/colors';
import { costText } from '../texts/numbers';
import { formatString } from '../texts/text';
import { getItemDataAtStr, type RewardDefinition, type RewardEntry } from './rewards';

/** Something to pay: items, or a currency by its id or its icon. */
export interface Cost {
  id?: number;
  icon?: string;
  count?: number;
  /** Of one piece. */
  price?: number;
  /** Tells the player what is short. */
  showpop?: boolean;
}

const ENOUGH_COLOUR = 1;
const SHORT_COLOUR = 5;
const RARE_QUALITY = 5;

const TEXTS = { short: 1001001, askTitle: 1003033, askSure: 1003035, bought: 1000033, paid: 2101718 };

// ---- what things cost

export function getDrawCostById(id: number): RewardEntry<number>[] {
  return getItemDataAtStr(Config('draw')?.[id]?.consume, false);
}

/** Price of a recharge: the amount of its first currency. */
export function getPriceAtPayId(
  id: number,
  recharges: Record<string, RechargeRow> | null = Config('recharge'),
): string {
  return firstAmount(recharges?.[id]?.currency);
}

/** Gold that a recharge pays out; nothing when it brings something else. */
export const getGoldAtPayId = (id: number): string => firstAmount(Config('recharge')?.[id]?.diamonds);

/** Of a text like "type:amount|…". */
const firstAmount = (pairs = '') => pairs.split('|')[0].split(':')[1] ?? '';

/** Adds a price to a sum of things. */
export function countCostItem(
  sum: Pick<RewardEntry<number>, 'id' | 'count'>[],
  price: RewardDefinition,
): Pick<RewardEntry<number>, 'id' | 'count'>[] {
  for (const { id, count } of getItemDataAtStr(price, false)) {
    const same = sum.find(entry => entry.id === id);
    if (same) same.count += count;
    else sum.push({ id, count });
  }
  return sum;
}

// ---- whether the player can pay

export function itemEnough(cost: Cost, amount?: number): boolean {
  const { id } = cost;
  if (id === undefined || id in MoneyTypeName) return priceEnough(cost, amount);
  if (kivra.DataMgr.getDataInst('Bag').getItemCount(id) >= needed(cost, amount)) return true;
  if (cost.showpop) tellShort(id);
  return false;
}

/** Whether the player could pay at once; says nothing. Where there is no price, nobody can. */
export const hasAll = (price?: { id: number; count: number }): boolean =>
  !!price && kivra.DataMgr.getDataInst('Bag').getItemCount(price.id) >= price.count;

/** Whether the player has all of a price. Tells what is short. */
export const canAfford = (costs: readonly Cost[]): boolean =>
  costs.every(cost => itemEnough({ ...cost, showpop: true }));

/** `itemEnough` for currencies. What the role has no purse for costs nothing. */
export function priceEnough(cost: Cost, amount?: number): boolean {
  const id = cost.id ?? MoneyId[cost.icon ?? ''];
  const role: object | undefined = kivra.DataMgr.getDataInst('Role').getRoleData();
  if (!role) return false;
  const owned = (role as Record<string, unknown>)[MoneyTypeName[id]];
  if (owned === undefined) return true;
  if (Math.floor(Number(owned)) >= Math.floor(cost.price ?? 1) * needed(cost, amount)) return true;
  if (cost.showpop || id === CURRENCY.honour) tellShort(id);
  return false;
}

const needed = (cost: Cost, amount = 1) => cost.count ?? amount;

function tellShort(id: number): void {
  tell(TEXTS.short, Config('item')?.[id]?.name ?? '');
}

/** Writes "needed/owned", by wish without units. */
export function setItemCount(
  label: Label,
  { id, count, hideLongNumber }: { id: number; count: number; hideLongNumber?: boolean },
): void {
  const owned = kivra.DataMgr.getDataInst('Bag').getItemCount(id);
  label.string = hideLongNumber ? `${count}/${owned}` : costText(count, owned);
  getColorCfg(label, count <= owned ? ENOUGH_COLOUR : SHORT_COLOUR);
}

/** Asks before gold or rare things are spent. */
export function showIsBoolHighItem(
  costs: readonly Pick<RewardEntry, 'id' | 'count'>[],
  goOn: () => void,
  question: number,
): void {
  const isRare = (id: number) => id === CURRENCY.gold || (Config('item')?.[id]?.quality ?? 0) >= RARE_QUALITY;
  const asks = setting(SETTING.askBeforeRare, 0) !== 0;
  const rare = asks && costs.find(({ id }) => isRare(id));
  if (!rare) {
    goOn();
    return;
  }
  kivra.ViewMgr.showAlert({
    title: i18n(TEXTS.askTitle),
    describe: i18n(question, rare.count),
    sureText: i18n(TEXTS.askSure),
    sureCallback: goOn,
  });
}

// ---- real money

/** Places of the texts that the host page supplies. */
const REAL_NAME = { refusal: 2, tooYoung: 3, atOnce: 4, inMonth: 5, ages: [16, 17, 18, 19] };
/** Class of age from which on a minor may pay a little. */
const MAY_PAY = 2;

/** Why a minor may not pay that much; nothing when the payment may go on. */
export function getRealNameBuy(amount: number): string | undefined {
  const { GameLimit: limit, RealNameTips: tips } = globalThis;
  if (!limit || !tips) return undefined;
  const age = tips[REAL_NAME.ages[limit.Age]];
  const reason = limit.Age < MAY_PAY ? tips[REAL_NAME.tooYoung] : overLimit(amount, limit, tips);
  return age && reason ? formatString(tips[REAL_NAME.refusal], [age, reason]) : undefined;
}

function overLimit(amount: number, limit: NonNullable<typeof GameLimit>, tips: string[]): string | undefined {
  if (amount + limit.AllPay > limit.MonthPay) return formatString(tips[REAL_NAME.inMonth], [limit.MonthPay]);
  if (amount > limit.OncePay) return formatString(tips[REAL_NAME.atOnce], [limit.OncePay]);
  return undefined;
}

// ---- the pending purchase

export function requestShowBuy(): void {
  const { ShowBuyId: id, ShowBuyNum: count, ShowBuyProto: descriptor } = globalThis;
  if (id && count && descriptor) kivra.Net.request(descriptor, { id, count });
}

export function showBuySucceedTips(): void {
  if (!globalThis.ShowBuyPrice) return;
  tell(TEXTS.bought);
  tell(TEXTS.paid, `${ShowBuyPrice}${ShowBuyCurrency ?? ''}`);
  globalThis.ShowBuyPrice = 0;
  globalThis.ShowBuyCurrency = null;
}
