/*
 * Hands out patrol tasks that take a certain time, one after the other, and pays for them on
 * request. Accepting stores the task with its end and notes it as begun today; claiming compares
 * the end with the clock, clears the task and pays. Nothing happens at the end itself, so a
 * finished task blocks the next one until it is claimed.
 */
import type { Cruise } from '../../../../content/made/messages';
import { BUTTON } from '../../../../content/names';
import { partOfDay } from '../../../world/roles';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import { deed } from '../../deeds';
import { readRewards, showGains } from '../../goods/gains';
import { trade } from '../../goods/trade';
import { gives } from '../../goods/ways';
import { ownHero } from '../../heroes/team';
import { whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, existing, Refusal } from '../../refusal';
import { isLadderBeaten } from './overlords';

gives(BUTTON.posts, 'cruise.reward');

/** Tasks that are there on a day; the harder twin of one has a number that is so much higher. */
const TASKS = 4;
const HARDER = 2;
/**
 * An id of 0 stands for no task. It is copied wherever it is used, so that roles don't share one
 * object.
 */
const NOTHING = { id: 0, expired: 0 };

interface Tasks {
  running: Cruise.RunningTask;
  /**
   * Ids accepted today, including those already paid for.
   */
  begun: number[];
}

/** What runs goes on over midnight, and counts for the day on which it began. */
const tasks = partOfDay<Tasks>('patrolTasks', before => ({ running: before?.running ?? { ...NOTHING }, begun: [] }));

function tellTasks(player: Player): void {
  const { running, begun } = tasks(player);
  player.send(proto.Cruise.MsgCruiseTaskInfoRsp, { list: running.id ? [running] : [], dctask: begun });
}
answer(proto.Cruise.MsgCruiseTaskInfoReq, tellTasks);
eachMorning(tellTasks);

answer(
  proto.Cruise.MsgCruiseAcceptTaskReq,
  whileOpen(BUTTON.posts, (player, { id = 0 }) => {
    const own = tasks(player);
    const { type, limit = 0, expired = 0 } = existing(table('cruise')[id]);
    if (ownHero(player.role).lv < limit) throw new Refusal(ErrorId.LowLevel);
    if (own.running.id) throw new Refusal(ErrorId.Busy);
    // A task and its twin leave the same remainder, so only one of them can be had in a day: after
    // task 1, task 5 is used up as well, since both leave 1 when divided by 4.
    if (own.begun.some(other => other % TASKS === id % TASKS)) throw new Refusal(ErrorId.UsedUp);
    if (type === HARDER && !isLadderBeaten(player.role)) throw new Refusal();
    own.running = { id, expired: player.realm.clock.seconds() + expired };
    own.begun.push(id);
    tellTasks(player);
  }),
);

answer(proto.Cruise.MsgCruiseGetRwdReq, player => {
  const own = tasks(player);
  const { id, expired } = own.running;
  // A task can be claimed from the very second at which it ends.
  if (!id || expired > player.realm.clock.seconds()) throw new Refusal(ErrorId.NoReward);
  const gains = readRewards(table('cruise')[id].reward!);
  // The reward has been read by now, and clearing the task before paying means that another claim
  // finds nothing to pay for.
  own.running = { ...NOTHING };
  trade(player, { give: gains });
  deed(player, 'patrol');
  tellTasks(player);
  showGains(player, gains);
});
