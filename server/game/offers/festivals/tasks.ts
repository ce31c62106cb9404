/*
 * Rewards lanterns and keys for deeds done during a festival, and greets players by letter when
 * they log in. Nothing is counted here: progress is worked out from the recorded deeds since the
 * season's first day whenever it is needed, both for the claims and for display. A deed that
 * matters makes `onDeed` send the fresh list to the player.
 */
import { ACTIVITY, BUTTON, ITEM } from '../../../../content/names';
import { festival as rules } from '../../../../content/rules/activities/festivals';
import { festivalOn } from '../../../../content/rules/days';
import type { Deed } from '../../../../content/rules/deeds';
import { firstDayOf, rulesOf, season, seasonOf } from '../../../world/calendar';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import { doneBy, onDeed } from '../../deeds';
import { post } from '../../goods/mail';
import { isFunctionOpen, whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { claims } from '../claims';
import type { Absent } from '../late';

const { Activity } = proto;
const { festivalTasks: actId } = ACTIVITY;

/** What each row of `activitytask` counts. */
const DEEDS: Record<number, Deed> = {
  1: 'login',
  2: 'dungeon',
  3: 'arena',
  4: 'donation',
  5: 'recruitment',
  6: 'arrest',
  7: 'weaponTrial',
  8: 'gift',
  9: 'sage',
};
/**
 * Rows with the same task share one count: after three logins the first goal is met and the second
 * stands at 3 of 7. The position in this list is the number that a client claims by.
 */
const GOALS: [task: number, goal: number][] = [
  [1, 3],
  [1, 7],
  [2, 30],
  [3, 20],
  [4, 15],
  [5, 10],
  [6, 10],
  [7, 12],
  [8, 9],
  [9, 20],
];

season({
  actId,
  every: 'festival',
  rules: GOALS.map(([task, goal]) =>
    rules.task({ task, goal }, [
      [ITEM.lantern, 10],
      [ITEM.bronzeKey, 1],
    ]),
  ),
});

/** How often the player has done it since the festival began. */
function done({ role, realm }: Pick<Absent, 'role' | 'realm'>, task: number): number {
  // Deeds before the first day do not count, and without a season the result is 0, so nothing is
  // earned.
  const season = seasonOf(realm, actId, true);
  return season ? doneBy(role, DEEDS[task], firstDayOf(season)) : 0;
}

const rewards = claims({
  actId,
  rule: rules.task,
  isEarned: (player, { task, goal }) => done(player, task) >= goal,
  letter: '节庆任务',
});

function tell(player: Player): void {
  const states = rewards.states(player);
  const list = rulesOf(actId, rules.task).map(({ key, task, goal }) => ({
    key,
    status: states[key - 1],
    cond: Math.min(done(player, task), goal),
  }));
  player.send(Activity.MsgHolidayUpdate, { list });
}
answer(Activity.MsgHolidayTaskInfoReq, tell);
eachMorning(tell);

onDeed((player, kind) => {
  // Deeds that no task counts would change nothing in the list, so they send nothing.
  if (!seasonOf(player.realm, actId) || !Object.values(DEEDS).includes(kind)) return;
  if (kind === 'login') greetWithLanterns(player);
  tell(player);
});

const GREETING = '佳节同庆，今日花灯已备，请主公笑纳。';
const REMEMBRANCE = '清明时节，遥念故人。花灯已备，聊寄追思。';

function greetWithLanterns(player: Player): void {
  // Players who cannot open the tasks yet get no lanterns, even if they reach that point later the
  // same day without another login.
  if (!isFunctionOpen(player, BUTTON.festivalTasks)) return;
  post(player.game, player.role, {
    titleStr: '佳节花灯',
    str: [festivalOn(player.realm.clock.day())?.isQuiet ? REMEMBRANCE : GREETING],
    attach: [{ id: ITEM.lantern, count: 5 }],
  });
}

answer(
  Activity.MsgHolidayTaskRwdReq,
  whileOpen(BUTTON.festivalTasks, (player, { pos = 0 }) => {
    rewards.claim(player, pos);
    tell(player);
  }),
);
