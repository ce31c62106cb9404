/*
 * Tells players how far their running tasks have come and pays the finished ones. The desc of a
 * task row picks a function in progress, which reads the role's hero, campaign, team, sharing or
 * arming. The completed list links the two sides: showTasks leaves out what is in it, and a claim
 * adds to it. showTasks answers the list request, follows a share or a claim, and is also handed
 * to afterCommands.
 */
import { part, type Role } from '../../world/roles';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { rewardsOf, showGains } from '../goods/gains';
import { gear } from '../goods/gear';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { ownHero, team } from '../heroes/team';
import { afterCommands } from '../obey';
import { Opt } from '../opt';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { campaign } from './progress';

gives(null, 'task.rewardDefs');

/** Ids of the tasks whose reward was claimed. */
const completed = part<number[]>('tasks', () => []);

/** Whether the player has told others of the game. */
const sharing = part('sharing', () => ({ times: 0 }));

/** Whether heroes have ever worn equipment. */
const arming = part('arming', role => ({ times: Number(gear(role).equipBag.some(({ cardPos }) => cardPos)) }));
/**
 * The desc of tasks about worn equipment. It is both a key of progress and the filter in
 * noteArming, so the two must agree.
 */
const ARMING = 5;

/** How far a role has come in a task, by its taskdesc row. */
const progress: Record<number, (role: Role) => number> = {
  1: role => ownHero(role).lv,
  2: role => campaign(role).passLv,
  3: role => team(role).met.length,
  4: role => sharing(role).times,
  [ARMING]: role => arming(role).times,
};

answer(proto.System.MsgShareReq, player => {
  const shared = sharing(player.role);
  // Read before the next line sets times to 1, so result is true for the first share and false for
  // later ones.
  player.send(proto.System.MsgShareRsp, { result: !shared.times });
  shared.times = 1;
  showTasks(player);
});

answer(proto.Task.MsgTaskListReq, showTasks);

// the tasks of the day belong to the nobility
answer(proto.TaskDaily.MsgTaskDailyListReq, player => player.send(proto.TaskDaily.MsgTaskDailyListRsp, {}));

answer(proto.Task.MsgGetTaskCompletedReq, player => {
  player.send(proto.Task.MsgGetTaskCompletedRsp, { taskId: completed(player.role) });
});

export function showTasks(player: Player): void {
  const { role } = player;
  // Object.entries gives ids as strings, while completed holds numbers, hence the conversion.
  const running = Object.entries(table('task')).filter(([id]) => !completed(role).includes(Number(id)));
  const list = running.map(([id, { desc = 0 }]) => ({ id: Number(id), value: progress[desc](role) }));
  player.send(proto.Task.MsgTaskListRsp, { list });
}
afterCommands(showTasks);

/** A hero is about to wear equipment. */
export function noteArming(player: Player): void {
  // The part starts at 1 if some gear in the bag already has a cardPos, so such a role gets no
  // update here.
  const armed = arming(player.role);
  if (armed.times) return;
  armed.times = 1;
  const tasks = Object.entries(table('task')).filter(([, { desc }]) => desc === ARMING);
  const list = tasks.map(([id]) => ({ opt: Opt.Replace, data: { id: Number(id), value: armed.times } }));
  player.send(proto.Task.MsgTaskUpdate, { list });
}

/** `rewardDefs` names a row of `reward`. */
const REWARD = 'reward:';

answer(proto.Task.MsgFinishTaskReq, (player, { id = 0 }) => {
  // An unknown id falls back to an empty row. Its desc becomes 0, which has no entry in progress,
  // so the claim is refused below.
  const { desc = 0, exeVal = 0, rewardDefs = '', showCondefs } = table('task')[id] ?? {};
  const done = completed(player.role);
  // showCondefs holds the id of another task, which must be claimed before this one can be.
  const isShown = !showCondefs || done.includes(Number(showCondefs));
  // The test for progress[desc] comes first because the last condition calls it.
  if (!progress[desc] || done.includes(id) || !isShown || progress[desc](player.role) < exeVal) {
    throw new Refusal(ErrorId.NoReward);
  }
  // Cuts off the 7 characters of the prefix: 'reward:12' gives row 12.
  const list = rewardsOf(Number(rewardDefs.slice(REWARD.length)));
  trade(player, { give: list });
  // Must come before the messages below: the completed list then includes this task, and showTasks
  // no longer lists it as running.
  done.push(id);
  player.send(proto.Task.MsgGetTaskCompletedRsp, { taskId: done });
  showTasks(player);
  player.send(proto.Task.MsgFinishTaskRsp, { id });
  showGains(player, list);
});
