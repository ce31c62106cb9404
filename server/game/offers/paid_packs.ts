/*
 * Sells two kinds of packs for real money, one in the first days of a week and one on the days
 * after. The seasons set the days and the rules, `packs` keeps what was bought, and the handlers
 * here turn the client's requests into claims and send the new states back. Both kinds share
 * `claim` and `statesOf`; they differ in their limit, their messages and in where the contents
 * come from. Each morning both lists are sent again, because the day may have opened or closed a
 * season.
 */
import { ACTIVITY, BUTTON } from '../../../content/names';
import { packs as rules } from '../../../content/rules/activities/packs';
import { DAYS_A_WEEK, festivalOn, isMonthEnd, mondayOf } from '../../../content/rules/days';
import { MATERIALS } from '../../../content/rules/materials';
import { worth } from '../../../content/rules/values';
import { activity, rulesOf, season } from '../../world/calendar';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { rewardsOf, showGains } from '../goods/gains';
import { gives } from '../goods/ways';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { packs } from './packs';

gives(BUTTON.weekGifts, 'recharge.loopreward');

const { Activity } = proto;

const isFree = (day: number) => !isMonthEnd(day) && !festivalOn(day);

// The place in this list is the pack's number, by which `contentsOf` finds its row again: number 2
// is 1402.
season({
  actId: ACTIVITY.weekPacks,
  every: 'week',
  to: 3,
  isDay: isFree,
  rules: [1401, 1402, 1403].map(recharge => rules.week({ recharge })),
});
season({
  actId: ACTIVITY.directPacks,
  every: 'week',
  from: 4,
  to: 5,
  isDay: isFree,
  rules: [
    rules.direct({ recharge: 1471, limit: 1 }, worth(240, ...MATERIALS.heroes)),
    rules.direct({ recharge: 1472, limit: 1 }, worth(480, ...MATERIALS.mounts)),
  ],
});

type Packs = ReturnType<typeof packs>;

/**
 * The client knows a pack by its `recharge` row, which it calls `id`; the pack's number stays on
 * the server.
 */
const statesOf = (sold: Packs, player: Player) =>
  sold.states(player).map(({ recharge: id, status }) => ({ id, status }));

/** Packs are claimed by what paid for them. */
function claim(sold: Packs, player: Player, id: number): void {
  // Translates the row that the client names into the number that `sold.claim` takes. A missing id
  // arrives as 0, matches no pack and is refused.
  const pack = sold.states(player).find(({ recharge }) => recharge === id);
  if (!pack) throw new Refusal(ErrorId.NoReward);
  // An unpaid pack is among the states too, so it is `sold.claim` that has to refuse it, before
  // anything is shown.
  showGains(player, sold.claim(player, pack.number));
}

// ---- packs of the week

/** What these hold takes turns week by week. */
const TURNS = 4;

const weekly = packs({
  actId: ACTIVITY.weekPacks,
  rule: rules.week,
  // Without `every` the limit holds for the whole season, so a pack is sold once a week; the daily
  // packs below set it to 'day'.
  packOf: ({ recharge }) => ({ recharge, limit: 1 }),
  contentsOf(player, number) {
    const { loopreward = [] } = table('recharge')[rulesOf(ACTIVITY.weekPacks, rules.week)[number - 1].recharge];
    return rewardsOf(loopreward[turnOf(player) - 1]);
  },
  letter: '每周礼包',
  tell: tellWeekly,
});

/** From 1, in the week in which the server opened. */
function turnOf({ realm, serverId }: Player): number {
  const today = realm.clock.day();
  const opened = mondayOf(today - realm.servers.age(serverId));
  // Both days are Mondays, so the division leaves no fraction. In the opening week it gives 0 and
  // turn 1, a week later 1 and turn 2, and after four weeks 4 % 4 = 0, which is turn 1 again.
  return 1 + (((mondayOf(today) - opened) / DAYS_A_WEEK) % TURNS);
}

function tellWeekly(player: Player): void {
  player.send(Activity.MsgWeekParcelUpdate, { list: statesOf(weekly, player), weeks: turnOf(player) });
}

function tellWeek(player: Player): void {
  // When no season is found, the time falls back to 0 and the message is still sent.
  const { openTimeE: nextTime = 0 } = activity(player.realm, ACTIVITY.weekPacks) ?? {};
  player.send(Activity.MsgGetActWeekPaceInfoRsp, { nextTime, weeks: turnOf(player), list: statesOf(weekly, player) });
}
answer(Activity.MsgGetActWeekPaceInfoReq, tellWeek);
eachMorning(tellWeek);

answer(Activity.MsgWeekParcelRwdReq, (player, { id = 0 }) => {
  claim(weekly, player, id);
  tellWeekly(player);
});

// ---- packs of the day

const direct = packs({
  actId: ACTIVITY.directPacks,
  rule: rules.direct,
  packOf: ({ recharge, limit }) => ({ recharge, limit, every: 'day' }),
  letter: '直购礼包',
  tell: tellDirect,
});

function tellDirect(player: Player): void {
  player.send(Activity.MsgActDirectBigRecRsp, { list: statesOf(direct, player) });
}
answer(Activity.MsgActDirectBigReq, tellDirect);
// all that there is to tell is in the other message
answer(Activity.MsgActDirectInfoReq, player => player.send(Activity.MsgActDirectInfoRsp, {}));
eachMorning(tellDirect);

answer(Activity.MsgActDirectBigRwdReq, (player, { id = 0 }) => {
  claim(direct, player, id);
  tellDirect(player);
});
