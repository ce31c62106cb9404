/*
 * Runs a calendar of daily signatures that starts anew each month. A season holds the reward rows,
 * and a part of the role keeps which days are signed and how many were made up for. A request
 * names a list of days, which is checked against today and the missed days, priced, traded and
 * then recorded. The client gets its picture of the month when it asks, and each morning while the
 * function is open.
 */
import { ACTIVITY, BUTTON, CURRENCY, ITEM, SETTING } from '../../../content/names';
import { signIn as rules } from '../../../content/rules/activities/sign_in';
import { DAY, SECOND } from '../../../content/rules/time';
import { rewardsIn, rulesOf, season, seasonOf } from '../../world/calendar';
import { part } from '../../world/roles';
import { numbersIn } from '../../world/tables';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { deed } from '../deeds';
import { showGains } from '../goods/gains';
import { totals, trade } from '../goods/trade';
import { distinct } from '../lists';
import { isFunctionOpen, whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

const { Activity } = proto;

/** A 31st day brings nothing but the last chance to make up for others. */
const MOST_DAYS = 30;
const MONTHS = 12;
/** Tokens of a gold hero: thirty a month. */
const tokens = { 7: 7, 14: 7, 21: 8, 28: 8 };
/**
 * Picked by `day % 6`, so day 1 takes the second entry, and days 6, 12 and so on take the first.
 */
const everyday = [
  [CURRENCY.gold, 40],
  [ITEM.martialNotes, 40],
  [CURRENCY.gold, 40],
  [ITEM.rankPill, 40],
  [ITEM.treasureCharm, 1],
  [ITEM.refiningStone, 40],
] as const;

/**
 * Counts from 1: `count(3)` is [1, 2, 3], and `count(0)` is empty, so on the first of a month
 * nothing has been missed.
 */
const count = (to: number) => Array.from({ length: to }, (_, place) => place + 1);
season({
  actId: ACTIVITY.signIn,
  every: 'month',
  rules: [
    ...count(MOST_DAYS).map(day => rules.everyday({ day }, [everyday[day % everyday.length]])),
    ...count(MONTHS).flatMap(month =>
      Object.entries(tokens).map(([day, amount]) =>
        rules.ofMonth({ month, day: Number(day) }, [[ITEM.zhaoYunToken, amount]]),
      ),
    ),
    rules.special({ days: Object.keys(tokens).map(Number) }),
  ],
});

/** So many missed days of a month can be made up for. */
const MAKE_UPS = 5;
const [UNSIGNED, OPEN, SIGNED] = [0, 1, 2];

const signs = part('signs', () => ({ season: '', days: [] as number[], madeUp: 0 }));

/** What the player has signed in this month. */
function signsOf({ role, realm }: Player) {
  const season = seasonOf(realm, ACTIVITY.signIn);
  // The part is emptied at the first look in a new season, not by a timer. Reading `signs(role)`
  // elsewhere could still show the days of the month before.
  if (signs(role).season !== season) Object.assign(signs(role), { season, days: [], madeUp: 0 });
  return signs(role);
}

function todayOf({ realm }: Player) {
  // The day number becomes a date at midnight UTC and is read with the UTC getters, so the time
  // zone of the machine cannot shift it.
  const today = new Date(realm.clock.day() * DAY * SECOND);
  const [month, day] = [today.getUTCMonth() + 1, today.getUTCDate()];
  // `month` counts from 1 but `Date.UTC` from 0, so day 0 here is the last day of this month: 2
  // gives the 28th or 29th of February.
  return { month, day, length: new Date(Date.UTC(today.getUTCFullYear(), month, 0)).getUTCDate() };
}

/**
 * Days still to come are UNSIGNED too; `missedBy` leaves them out by counting no further than
 * yesterday.
 */
function stateOf(player: Player, day: number): number {
  if (signsOf(player).days.includes(day)) return SIGNED;
  return day === todayOf(player).day ? OPEN : UNSIGNED;
}

/** Days of this month that the player was there for and missed: nobody is asked to pay for those before. */
function missedBy(player: Player): number[] {
  const { role, realm } = player;
  const { day: today } = todayOf(player);
  const age = realm.clock.day() - realm.clock.day(role.created * SECOND);
  // For a role made on the 5th, on the 9th the age is 4, and days 5 to 8 can be missed. For one
  // from an earlier month the bound is below 1 and cuts nothing.
  return count(today - 1).filter(day => day >= today - age && stateOf(player, day) === UNSIGNED);
}

const makeUpsOf = (player: Player) => Math.min(MAKE_UPS - signsOf(player).madeUp, missedBy(player).length);

function tell(player: Player): void {
  const { month, length } = todayOf(player);
  const awdStatus = count(length).map(day => stateOf(player, day));
  const { days } = signsOf(player);
  player.send(Activity.MsgSignInfoRsp, { count: days.length, month, supSign: makeUpsOf(player), awdStatus });
}
answer(Activity.MsgSignInfoReq, tell);
eachMorning(player => {
  if (isFunctionOpen(player, BUTTON.signIn)) tell(player);
});

/** The same row that the client shows for the day. */
function rewardOf(month: number, day: number) {
  const isThisDay = (rule: { day: number }) => rule.day === day;
  const special = rulesOf(ACTIVITY.signIn, rules.ofMonth).find(rule => rule.month === month && isThisDay(rule));
  // A row of the month goes before the everyday one. The everyday row exists for days 1 to 30,
  // which the caller has checked before it comes here.
  return rewardsIn(special ?? rulesOf(ACTIVITY.signIn, rules.everyday).find(isThisDay)!);
}

answer(
  Activity.MsgSignRwdReq,
  whileOpen(BUTTON.signIn, (player, { signList = [] }) => {
    const { month, day: today } = todayOf(player);
    const missable = missedBy(player);
    const signed = signsOf(player);
    const missed = signList.filter(day => day < today);
    const isOpen = (day: number) => day <= MOST_DAYS && (stateOf(player, day) === OPEN || missable.includes(day));
    // All refusals come before the trade, so one bad day in the list turns down the whole request
    // and nothing is signed.
    if (!signList.length || !distinct(signList).every(isOpen) || !signed.season) throw new Refusal(ErrorId.NoReward);
    if (signed.madeUp + missed.length > MAKE_UPS) throw new Refusal(ErrorId.UsedUp);
    // Today is free: only days before it are in `missed`.
    const price = numbersIn(SETTING.makeUpPrice)[0] * missed.length;
    const give = totals(signList.flatMap(day => rewardOf(month, day)));
    // Trading comes before recording, so if it throws, the days stay unsigned.
    trade(player, { take: [{ id: CURRENCY.gold, count: price }], give });
    signed.days.push(...signList);
    deed(player, 'signIn', signList.length);
    // Raised before the answer is built, as `makeUpsOf` reads it for `supSign`.
    signed.madeUp += missed.length;
    player.send(Activity.MsgSignRwdRsp, {
      count: signed.days.length,
      supSign: makeUpsOf(player),
      awdStatus: signList.map(pos => ({ pos, status: SIGNED })),
    });
    showGains(player, give);
  }),
);
