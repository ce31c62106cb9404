/*
 * Connects the monthly order of nobility to what a player does, pays and asks. Deeds and purchases
 * change the state that `progressOf` keeps; finished tasks bring experience, and experience
 * reaches levels. Three sets of claims, one for each term, remember which rewards were taken, the
 * month's also for both tracks of levels. They judge by the state as it stands, so the handlers
 * renew it through `progressOf`, `finishTasks` or `tasksOf` before they read statuses.
 */
import type { Activity as Messages } from '../../../../content/made/messages';
import { ACTIVITY, BUTTON } from '../../../../content/names';
import { nobility as rules } from '../../../../content/rules/activities/nobility';
import type { Term } from '../../../../content/rules/nobility';
import { season } from '../../../world/calendar';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import { onDeed } from '../../deeds';
import { showGains } from '../../goods/gains';
import { totals, trade } from '../../goods/trade';
import { isFunctionOpen, whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { claims, READY } from '../claims';
import { onPurchase } from '../purchases';
import { buy, finishTasks, progress, progressOf, TERMS, tasksOf } from './progress';
import { RULES } from './rules';

const { Activity } = proto;
const { nobility: actId } = ACTIVITY;

season({ actId, every: 'month', rules: RULES });

// before the claims hear of it
onDeed((player, kind) => {
  // Deeds count elsewhere all the same; here they are merely not told while the function is
  // closed.
  if (!isFunctionOpen(player, BUTTON.nobility)) return;
  // A finished task adds experience and may open levels, so everything is told. Otherwise it is
  // enough to send the tasks that this kind of deed moves.
  if (finishTasks(player)) tell(player);
  else
    tellTasks(
      player,
      tasksOf(player).filter(({ deed }) => deed === kind),
    );
});
// `buy` returns false for rows that are not its own, before it has touched the state, so the other
// branch renews it.
onPurchase((player, { id }) => {
  if (buy(player, id)) tell(player);
  else progressOf(player);
});

/** Rewards of levels can be claimed as long as those of monthly tasks. */
const rewards = { day: claimsOf('day'), week: claimsOf('week'), month: claimsOf('month') };

/**
 * Each set hears of all RULES and must turn down those that are not its own. Levels belong to the
 * month alone, else their rewards could be taken once more by day and by week.
 */
function claimsOf(term: Term) {
  return claims({
    actId,
    // `place` counts RULES from 0. Experience of 250 earns levels 1 and 2, at 100 and 200, but not
    // 3; on the paid track the order must be unlocked as well. Rules that are neither task nor
    // level are not earned.
    isEarned({ role }, _any, place) {
      const own = progress(role);
      const task = rules[term].read(RULES[place]);
      if (task) return own[term].finished.includes(task.row);
      const level = rules.free.read(RULES[place]) ?? (own.isUnlocked && rules.paid.read(RULES[place]));
      return term === 'month' && !!level && own.exp >= level.exp;
    },
    every: term === 'month' ? undefined : term,
    letter: '王侯晋升',
  });
}

/** The number of a task's rule. */
const keyOf = (term: Term, row: number) => rules[term].in(RULES).find(rule => rule.row === row)?.key ?? 0;

const LISTS = { day: 'dailyTask', week: 'weekTask', month: 'monthTask' } as const;

/** The rewards of all levels, or of one, on both tracks. */
function tracksOf(player: Player, level?: number) {
  // Keys count the rules from 1, the states from 0. A level that does not exist, such as 0, leaves
  // both lists empty.
  const states = rewards.month.states(player);
  const entries = (track: typeof rules.free): Messages.OrderRwd[] =>
    track
      .in(RULES)
      .filter(rule => rule.level === (level ?? rule.level))
      .map(({ level: lv, key }) => ({ lv, key, status: states[key - 1] }));
  return { rwdStatus: entries(rules.free), buyStatus: entries(rules.paid) };
}

type Task = ReturnType<typeof tasksOf>[number];

function entriesOf(player: Player, tasks: readonly Task[], term: Term): Messages.OrderTask[] {
  const states = rewards[term].states(player);
  return tasks
    .filter(task => task.term === term)
    .map(({ row, goal, done }) => {
      // A row counts TASKS, a key counts RULES. The tasks stand behind 105 other rules (2, twice
      // 50 levels, 3 packs), so row 1 has key 106.
      const key = keyOf(term, row);
      return { key, type: row, cond: goal, speed: done, status: states[key - 1] };
    });
}

function sumsOf(player: Player) {
  const { exp, isUnlocked, bought } = progressOf(player);
  return { exp, buy: Number(isUnlocked), lvBuy: bought };
}

/**
 * Finishing comes first, so that experience and statuses in the message already hold what the
 * tasks have brought.
 */
function tell(player: Player): void {
  finishTasks(player);
  const tasks = tasksOf(player);
  player.send(Activity.MsgGeneralUpdate, {
    ...sumsOf(player),
    ...tracksOf(player),
    dailyTask: entriesOf(player, tasks, 'day'),
    weekTask: entriesOf(player, tasks, 'week'),
    monthTask: entriesOf(player, tasks, 'month'),
  });
}
answer(Activity.MsgGeneralInfoReq, tell);
eachMorning(tell);

/** Both kinds of entries are told of their changes in one form. */
const changed = (type: string, entries: readonly Partial<Messages.OrderEntry>[]): Messages.OrderChange => ({
  type,
  value: entries.map(entry => ({ lv: 0, key: 0, type: 0, cond: 0, speed: 0, status: 0, ...entry })),
});

/** Tells of some tasks only. */
function tellTasks(player: Player, tasks: readonly Task[]): void {
  // Without tasks no message goes out; terms without entries are dropped from the list below.
  if (!tasks.length) return;
  const list = TERMS.map(term => changed(LISTS[term], entriesOf(player, tasks, term)));
  const { exp, buy } = sumsOf(player);
  player.send(Activity.GeneralUpdateByType, { list: list.filter(({ value }) => value?.length), exp, buy });
}

/** Both tracks at once, as far as they are earned. */
answer(
  Activity.MsgGenLvRwdReq,
  whileOpen(BUTTON.nobility, (player, { lv = 0 }) => {
    // Renews the month before `tracksOf` reads it, or levels of a month gone by could still look
    // earned.
    progressOf(player);
    const { rwdStatus, buyStatus } = tracksOf(player, lv);
    const ready = [...rwdStatus, ...buyStatus].filter(({ status }) => status === READY);
    if (!ready.length) throw new Refusal(ErrorId.NoReward);
    const list = totals(ready.flatMap(({ key }) => rewards.month.take(player, key)));
    trade(player, { give: list });
    showGains(player, list);
    // Read again after the claims, so that the client sees the new statuses.
    const tracks = Object.entries(tracksOf(player, lv)).map(([type, entries]) => changed(type, entries));
    player.send(Activity.GeneralRwdUpdate, { list: tracks, ...sumsOf(player) });
  }),
);

/** `type` counts the terms from 1. */
answer(
  Activity.MsgGenTaskRwdReq,
  whileOpen(BUTTON.nobility, (player, { type = 0, key = 0 }) => {
    // A type outside 1 to 3 has no term, finds no task and is refused.
    const term = TERMS[type - 1];
    const task = tasksOf(player).find(({ row }) => term && keyOf(term, row) === key);
    if (!task) throw new Refusal(ErrorId.NoReward);
    rewards[term].claim(player, key);
    tellTasks(player, [task]);
  }),
);
