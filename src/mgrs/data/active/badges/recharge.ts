/*
 * Tells whether the cards, packs, gifts and exchanges that are paid for call the player. The
 * functions read the store at the time of the call and keep nothing, so a badge follows the slices
 * without being reset. Statuses go through `canClaim` or are compared with READY and TAKEN, and
 * some badges also light for a button marked in the global `FirstRedBtnIds`. The two group badges
 * ask for their own button first and then for their pages, which check their own buttons in turn.
 */
import { ACTIVITY, BUTTON, ITEM } from '../../../../../content/names';
import { overlordExchange } from '../../../../../content/rules/activities/overlord_exchange';
import { READY, TAKEN } from '../../../../global/rewards';
import { isTimeStampEffective } from '../../../../helpers/time';
import { isBtnOpen } from '../../../../helpers/ways/gates';
import { canClaim } from '../../claimable';
import { ruleOf } from '../rules';

const DAYS_A_TIER = 3;

// ---- cards, first recharge and packs

export function getMonthRedPoint(): boolean {
  const { monStatus, superStatus } = kivra.NewStore.getData('monthInfo');
  // A mark on the button calls even when neither card is ready.
  return FirstRedBtnIds[BUTTON.monthCard] || monStatus === READY || superStatus === READY;
}

const firstRecharge = () => kivra.NewStore.getData('newRechargeInfo').rechargeInfo?.status ?? [];
/**
 * The statuses lie in one flat list, three days to a tier: tier 1 takes places 3 to 5, so [2, 2,
 * 2, 0, 1, 0] leaves [0, 1, 0]. A list that is too short leaves an empty slice.
 */
const tierOfFirst = (tier: number) => canClaim(firstRecharge().slice(tier * DAYS_A_TIER, (tier + 1) * DAYS_A_TIER));

export const firstPay3DayOpen = (key: number): boolean => canClaim(firstRecharge()) || !!FirstRedBtnIds[key];
export const firstOneOpen = (): boolean => tierOfFirst(0);
export const firstTwoOpen = (): boolean => tierOfFirst(1);
export const firstThreeOpen = (): boolean => tierOfFirst(2);

export const actDayPoint = (key: number): boolean =>
  canClaim(kivra.NewStore.getData('ActDay').awdStatus) || !!FirstRedBtnIds[key];
export const actTreDayPoint = (key: number): boolean =>
  canClaim(kivra.NewStore.getData('Treasure').awdStatus) || !!FirstRedBtnIds[key];

export const getActQuickGiftRedPoint = (): boolean => canClaim(kivra.NewStore.getData('ActQuickGift').list);

export function getAdventureRedPoint(): boolean {
  const { list = [] } = kivra.NewStore.getData('adventrueInfo');
  // Both must hold for the same offer: one that was paid for but has run out is quiet.
  const waits = list.some(({ status, expire }) => status === READY && isTimeStampEffective(expire));
  return FirstRedBtnIds[BUTTON.adventures] || waits;
}

// ---- pages of the welfare hub

export const getRecPoint = (): boolean =>
  isBtnOpen(BUTTON.recharge) && (getOnePonit() || getDirectPoint() || getDayFirPoint() || getDayTotalPoint());

export const getOnePonit = (): boolean =>
  isBtnOpen(BUTTON.weekGifts) && canClaim(kivra.NewStore.getData('ActWeekGiftInfo').list);

export const getDirectPoint = (): boolean =>
  isBtnOpen(BUTTON.directGifts) && canClaim(kivra.NewStore.getData('RechargeDirect').list);

/**
 * Both daily pages share this slice, each under the id of its activity; without an entry there is
 * no status.
 */
const paidToday = (actId: number) => kivra.NewStore.getData('dRechargeUpInfo')[actId]?.awdStatus;
export const getDayFirPoint = (): boolean => isBtnOpen(BUTTON.firstOfDay) && canClaim(paidToday(ACTIVITY.firstOfDay));
export const getDayTotalPoint = (): boolean => isBtnOpen(BUTTON.totalOfDay) && canClaim(paidToday(ACTIVITY.totalOfDay));

export const getSpeRecPoint = (): boolean => isBtnOpen(BUTTON.exclusive) && (getInvestPoint() || getSevenLuckPoint());

export const getInvestPoint = (): boolean =>
  isBtnOpen(BUTTON.fund) && canClaim(kivra.NewStore.getData('InvestData').awdStatus);

export const getSevenLuckPoint = (): boolean =>
  isBtnOpen(BUTTON.linkRecharge) && canClaim(kivra.NewStore.getData('linkRechargeInfo').awdStatus);

// ---- exchanges

/** Enough tokens for the second exchange while it goes on, or what was bought waits. */
export function getOverExchangRedPoint(): boolean {
  const { excStatus, buyStatus } = kivra.NewStore.getData('overExchange');
  // Until the rules have come `ruleOf` gives an empty rule, and the infinite price keeps the
  // tokens from calling.
  const { price = Number.POSITIVE_INFINITY } = ruleOf(ACTIVITY.overlordExchange, overlordExchange.exchange);
  const hasEnough = price <= kivra.DataMgr.getDataInst('Bag').getItemCount(ITEM.overlordToken);
  // A missing exchange status counts as not taken. Of the purchases only the first entry is looked
  // at.
  return (hasEnough && excStatus?.[0]?.status !== TAKEN) || canClaim(buyStatus?.slice(0, 1));
}

export const getHalloweenTaskPoint = (): boolean => canClaim(kivra.NewStore.getData('Holiday').list);
