/*
 * Builds what the recharge shop and the page of short offers show. Both lists are made anew at
 * each call by joining three sources: the player's state in the store, the rules of the activity
 * and the tables. A pack is matched to its bonus by price and purchases so far, an offer to its
 * rule by `key`. Nothing is written back to the store.
 */
import type { Activity, Slices } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { adventures } from '../../../../content/rules/activities/adventures';
import { payments } from '../../../../content/rules/activities/payments';
import { GOLD_PER_YUAN } from '../../../../content/rules/values';
import type { AdgiftRow } from '../../../../content/tables/offers/welfare.rows';
import { dataOf, deepCopyObj } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { getGoldAtPayId, getPriceAtPayId } from '../../../helpers/things/prices';
import { isTimeStampEffective } from '../../../helpers/time';
import { Config } from '../../../tables/config';
import type { ActivityConfig } from './activity_configs';
import { rulesOf } from './rules';

const [ON_SALE, BOUGHT] = [0, 1];

/**
 * A deep copy, so that changes to it do not reach the store.
 */
export const getFirst = (): Slices['DoubleRecharge'] => deepCopyObj(kivra.NewStore.getData('DoubleRecharge'));

/** A pack of gold in the recharge shop. */
export interface RechargeEntry {
  pay: true;
  buyid: number;
  price: number | string;
  diamond: number | string;
  /**
   * Diamonds multiplied by the pack's own `times`: 300 with times 2 makes 600.
   */
  diamondTimes: number;
  /** How many times as much the first purchases bring on top, and how many these are. */
  bindingTimes: number;
  /**
   * Missing once no bonus is left for this price.
   */
  limitCount?: number;
  buyCount: number;
  triple?: number;
  click(): void;
}

export function getFirstData(): RechargeEntry[] {
  const { list } = getFirst();
  const packs = Object.values(Config('recharge') ?? {}).filter(({ isshow }) => isshow === 1);
  const entries = packs.map(({ id, times = 1, triple }) => {
    const price = getPriceAtPayId(id) || 0;
    const diamond = getGoldAtPayId(id) || 0;
    const buyCount = dataOf(list, 'id', id)?.count ?? 0;
    return {
      pay: true as const,
      buyid: id,
      price,
      diamond,
      diamondTimes: Number(diamond) * times,
      buyCount,
      triple,
      ...bonusOf(Number(price), buyCount),
      click: () => kivra.SdkMgr.requestRecharge(id),
    };
  });
  return entries.sort((one, other) => one.buyid - other.buyid);
}

/**
 * Takes the first rule of this price that is not used up, so the rules must come with the lower
 * limits first. With limits 1 and 3 and one purchase made, 1 > 1 fails and 3 > 1 holds; its 600
 * gold for 30 yuan, at 10 gold a yuan, gives 2.
 */
function bonusOf(price: number, bought: number): Pick<RechargeEntry, 'bindingTimes' | 'limitCount'> {
  const rule = rulesOf(ACTIVITY.firstPurchases, payments.doubled).find(
    ({ yuan, times }) => yuan === price && times > bought,
  );
  if (!rule) return { bindingTimes: 0 };
  return { bindingTimes: (rule.reward?.[0]?.count ?? 0) / price / GOLD_PER_YUAN, limitCount: rule.times };
}

/** An offer for a short time, with what it brings. */
export interface AdventureOffer {
  data: Activity.Adventure;
  cfg?: AdgiftRow;
  reward: ActivityConfig['reward'];
  buttonTxt: string;
  buyId: number;
}

interface AdventureOffers {
  list: AdventureOffer[];
  buttonList: string[];
  /** Bought and to be claimed. */
  redPoint: boolean[];
}

/**
 * The three lists run in step: the same index means the same offer in each, so they must be built
 * from the filtered `list`.
 */
export function getAdventureData(): AdventureOffers {
  const { list: offers = [] } = kivra.NewStore.getData('adventrueInfo');
  const rules = rulesOf(ACTIVITY.adventures, adventures.offer);
  const list = offers.flatMap(data => {
    const rule = dataOf(rules, 'key', data.key);
    // The end time counts only for bought offers; one on sale stays for as long as the server
    // lists it.
    const isThere = data.status === ON_SALE || (data.status === BOUGHT && isTimeStampEffective(data.expire));
    if (!rule || !isThere) return [];
    const { row, recharge: buyId, reward } = rule;
    // What is paid for is the rule's recharge id, not the offer's key, and the button shows the
    // price of that id.
    return [{ data, cfg: Config('adgift')?.[row], reward, buttonTxt: getPriceAtPayId(buyId), buyId }];
  });
  return {
    list,
    buttonList: list.map(({ cfg }) => i18n(cfg?.title ?? 0)),
    redPoint: list.map(({ data }) => data.status === BOUGHT),
  };
}
