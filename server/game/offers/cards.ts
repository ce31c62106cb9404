/*
 * Keeps two cards that players buy: one for thirty days, one without end, each with gold at
 * purchase and gold to claim daily. Purchases change the stored days, claims mark the present day,
 * and unclaimed days of the month card are mailed when the player arrives or a morning comes.
 * Official ranks raise the gold. Other features read what valid cards add through cardBonus.
 */
import { ACTIVITY, CURRENCY } from '../../../content/names';
import { CARD_GOLD, monthCard as rules } from '../../../content/rules/activities/month_card';
import { OFFICE } from '../../../content/rules/offices';
import type { MonthcardRow } from '../../../content/tables/main/stage.rows';
import { rewardsIn, rulesOf, season } from '../../world/calendar';
import { part, type Role } from '../../world/roles';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { eachMorning, greet } from '../arrival';
import { multiplied, showGains } from '../goods/gains';
import { post } from '../goods/mail';
import { trade } from '../goods/trade';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { officeShare, raised } from './official_ranks';
import { onPurchase } from './purchases';

const { Activity } = proto;

const [MONTH, FOREVER] = [1, 2] as const;
type Card = keyof typeof CARD_GOLD;
const isCard = (type: number): type is Card => type in CARD_GOLD;
/** Rows of `recharge`. */
const SOLD_AS: Record<number, number> = { [MONTH]: 130, [FOREVER]: 131 };
const DAYS = 30;
const [NOT_BOUGHT, READY, TAKEN] = [0, 1, 2];
/** Official ranks raise both. */
const RAISED_BY = { [MONTH]: OFFICE.monthCard, [FOREVER]: OFFICE.foreverCard };

// CARD_GOLD points into this list by index, so the order must stay.
season({
  actId: ACTIVITY.monthCard,
  every: 'always',
  rules: [300, 980, 100, 60].map(gold => rules.gold({}, [[CURRENCY.gold, gold]])),
});

const cards = part('cards', () => ({
  /** The day after the last one of the month card; 0 without one. */
  monthEnd: 0,
  /** The first of its days that has not been paid out. */
  unpaid: 0,
  forever: false,
  /** The day on which each was claimed last. */
  claimed: {} as Record<number, number>,
}));

function isValid({ role, realm }: Player, card: number): boolean {
  const { monthEnd, forever } = cards(role);
  // monthEnd itself is no longer covered: a card bought on day 100 ends at 130 and its last day is
  // 129.
  return card === MONTH ? realm.clock.day() < monthEnd : forever;
}

/** What a player's cards add to something, in 1/10000. */
export function cardBonus(player: Player, column: keyof MonthcardRow): number {
  const valid = [MONTH, FOREVER].filter(card => isValid(player, card));
  // A column that a card leaves empty adds nothing.
  return valid.reduce((sum, card) => sum + (table('monthcard')[card][column] ?? 0), 0);
}

function stateOf(player: Player, card: number): number {
  const { monthEnd, claimed } = cards(player.role);
  if (isValid(player, card)) return claimed[card] === player.realm.clock.day() ? TAKEN : READY;
  // A month card that has run out counts as taken, one never bought as not bought.
  return card === MONTH && monthEnd ? TAKEN : NOT_BOUGHT;
}

const goldOf = (rule: number) => rewardsIn(rulesOf(ACTIVITY.monthCard, rules.gold)[rule]);
const dailyOf = (role: Role, card: Card) => raised(goldOf(CARD_GOLD[card].daily), officeShare(role, RAISED_BY[card]));

/** The days of a month card are paid for: those on which nobody claimed come by mail. */
function sendMissed(player: Player): void {
  const own = cards(player.role);
  // Today is still open to claim, so only the days before it count, and none past the card's end.
  // With unpaid at 101 and today 103, two days are mailed. After a claim today unpaid lies at
  // tomorrow, the difference is negative and nothing is sent.
  const until = Math.min(player.realm.clock.day(), own.monthEnd);
  const days = own.unpaid ? until - own.unpaid : 0;
  if (days <= 0) return;
  // Moved forward so that the same days are not mailed again.
  own.unpaid = until;
  const attach = multiplied(dailyOf(player.role, MONTH), days);
  post(player.game, player.role, { titleStr: '月卡', str: [`主公有${days}日未领月卡之赏，今一并奉上。`], attach });
}
greet(sendMissed);
eachMorning(sendMissed);

function tell(player: Player): void {
  const { monthEnd, forever } = cards(player.role);
  // The start of the first day without the card; 0 stays 0 when there never was one.
  const end = monthEnd && player.realm.clock.startOf(monthEnd);
  player.send(Activity.MsgMonthCardInfoRsp, {
    monBuy: monthEnd ? 1 : 0,
    monEnd: end,
    expired: end,
    monStatus: stateOf(player, MONTH),
    superBuy: forever ? 1 : 0,
    superStatus: stateOf(player, FOREVER),
  });
}
answer(Activity.MsgMonthCardInfoReq, tell);
eachMorning(tell);

/** What came with the purchase comes without what the official rank makes of it. */
function payMore(player: Player, card: Card): void {
  // The share is a factor, so 1 is taken off to leave the extra part: with a share of 1.5, a rule
  // of 300 gold brings 150 more. A share of exactly 1 brings nothing and shows nothing.
  const more = officeShare(player.role, RAISED_BY[card]) - 1;
  const list = raised(goldOf(CARD_GOLD[card].atOnce), more);
  if (!more) return;
  trade(player, { give: list });
  showGains(player, list);
}

onPurchase((player, { id }) => {
  const own = cards(player.role);
  const today = player.realm.clock.day();
  if (id === SOLD_AS[MONTH]) {
    // Has to come before monthEnd moves, since it asks whether the old card has run out. Renewing
    // a card that still runs keeps its unpaid days.
    if (today >= own.monthEnd) own.unpaid = today;
    // Renewing early loses no days: on day 120, a card that ends at 130 is extended to 160.
    own.monthEnd = Math.max(today, own.monthEnd) + DAYS;
    payMore(player, MONTH);
  } else if (id === SOLD_AS[FOREVER] && !own.forever) {
    own.forever = true;
    payMore(player, FOREVER);
  } else if (id === SOLD_AS[FOREVER]) throw new Refusal(ErrorId.SoldOut);
  else return;
  // Only purchases of cards get here; all others have returned above.
  tell(player);
});

answer(Activity.MsgMonthCardRwdReq, (player, { type = 0 }) => {
  // A card claimed today is TAKEN, so a second claim on the same day is refused.
  if (!isCard(type) || !isValid(player, type) || stateOf(player, type) !== READY) throw new Refusal(ErrorId.NoReward);
  const list = dailyOf(player.role, type);
  const today = player.realm.clock.day();
  trade(player, { give: list });
  cards(player.role).claimed[type] = today;
  // Earlier days are mailed on arrival and in the morning, so moving past today leaves out only
  // the day just claimed.
  if (type === MONTH) cards(player.role).unpaid = today + 1;
  player.send(Activity.MsgMonthCardRwdRsp, { type });
  showGains(player, list);
});
