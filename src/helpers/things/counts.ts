import type { Count } from '../../../content/made/messages';
import { Config } from '../../tables/config';
import { setting } from '../../tables/setting';
import { dataOf } from '../data';
import { tell } from '../tell';
import { getItemDataAtStr, type RewardEntry } from './rewards';

const USED_UP = 1002402;

/** A daily counter. A missing one is a fault, and logged. */
function counter(id: number): Count.Counter | undefined {
  const found = kivra.NewStore.getData('countInfo').data?.[id];
  if (!found) console.log('次数配置不存在---->', id);
  return found;
}

/** Whether so many tries are left today. */
export function boolCountTimeEnough(
  { id, count }: { id: number; count?: number },
  amount = 0,
  showTip = false,
  tip = USED_UP,
): boolean {
  const found = counter(id);
  if (!found) return false;
  if (found.today >= (count || amount)) return true;
  const row = Config('globalcount')?.[id];
  if (showTip && row?.name) tell(tip, row.show ?? '');
  return false;
}

/** "left/all" of today. */
export function getNetCount(id: number): string {
  const found = counter(id);
  return found ? `${found.today}/${found.todayall}` : '0/0';
}

export function getWeekCount(id: number): string {
  return getNetCount(id);
}

export function getOneTypeCount(type: number): Count.Counter | undefined {
  return dataOf(kivra.NewStore.getData('countInfo').data, 'type', type);
}

// ---- buying more

/** What further tries cost: a row of `consume`, mostly followed by the price itself. */
function priceLadder(id: number): string[] {
  const row = Config('globalcount')?.[id]?.configvalue;
  return row ? setting(row, []) : [];
}

const price = (consume: string | undefined): RewardEntry | undefined =>
  getItemDataAtStr(Config('consume')?.[consume ?? '']?.consumeDefs)[0];

/** Price of the next purchase. */
export function getMoneyCount(id: number): number | string | undefined {
  const [first, second] = priceLadder(id);
  return second ?? price(first)?.count;
}

export function getCountCfgData(id: number) {
  const countInfo = getOneTypeCount(id);
  const ladder = priceLadder(id);
  return {
    canBuy: Config('globalcount')?.[id]?.costCount,
    costInfo: price(ladder[countInfo?.buy ?? 0] ?? ladder.at(-1)),
    countInfo,
  };
}

/** Offers more tries; with the flag only when today's are used up, and false then. */
export function boolEnoughCount(id: number, onlyWhenUsedUp?: boolean): boolean {
  return kivra.ViewMgr.showBuyCount({ id, cost: getMoneyCount(id) }, onlyWhenUsedUp);
}
