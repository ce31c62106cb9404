/*
 * Lets a player rob or drive away people he has met on the patrol map, and keeps logs of it. Both
 * requests first go through rivalOf, which refuses before anything is charged. Then the attempt is
 * counted and the duel fought, and only a victory changes the target's state, pays and writes the
 * logs. What a target has suffered today is stored per server and counts for all who come after
 * him, while the number of expulsions belongs to the attacking player.
 */
import type { Cruise as Messages } from '../../../../content/made/messages';
import { BATTLE, BUTTON, COUNTER } from '../../../../content/names';
import type { Person } from '../../../world/people/person';
import { part, partOfDay, type Role } from '../../../world/roles';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { duel } from '../../battle/duel';
import { Result } from '../../battle/fight';
import { readRewards } from '../../goods/gains';
import { trade } from '../../goods/trade';
import { gives } from '../../goods/ways';
import { spend } from '../../main/counts';
import { whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, Refusal } from '../../refusal';
import { tellOwnState } from './map';
import { hasSuffered, isAway, metBy, stateOf } from './travellers';

gives(BUTTON.patrol, 'cruiserob.reward', 'cruiserob.expelreward');

const { Cruise, History } = proto;

const PLACE = '九州巡行';
/** So many seconds somebody who was driven away stays away. */
const ABSENCE = 600;
/** So many others a player can drive away in a day. */
const EXPULSIONS = 3;
const LOGGED = 30;
/** What an entry of the log tells. */
const [ROBBERY, LOSS, EXPULSION] = [1, 2, 3];

const log = part('patrolLog', () => ({ entries: [] as Messages.PatrolLog[] }));
const expulsions = partOfDay('expulsions', () => ({ count: 0 }));

answer(Cruise.MsgCruiseCheckLogReq, player => {
  player.send(Cruise.MsgCruiseCheckLogRsp, { list: log(player.role).entries });
});

function write(role: Role, entry: Messages.PatrolLog): void {
  const { entries } = log(role);
  entries.push(entry);
  // Entries come one at a time, so dropping the oldest one is enough to get back to 30.
  if (entries.length > LOGGED) entries.shift();
}

/** Both sides find it in their logs; the world's people keep none. */
function tellBoth(
  { role, realm }: Player,
  { roleId, name: tarName }: Person,
  [type, otherType]: readonly number[],
): void {
  // In both logs name is the attacker and tarName the target; only the type differs. A robbery is
  // 1 for the robber and 2 for his victim, an expulsion 3 for both.
  const entry = { time: realm.clock.seconds(), name: role.name, tarName };
  const other = realm.roles.byId(roleId);
  write(role, { ...entry, type });
  if (other) write(other, { ...entry, type: otherType });
}

/** Somebody on the map who can be fought. */
function rivalOf(player: Player, roleId: number, what: 'robbed' | 'expelled'): Person {
  // Only people chosen when the player last entered the map are found here.
  const rival = metBy(player, roleId);
  // The order decides which refusal is told: somebody who is away is Gone, even if he has also
  // suffered the most he can today.
  if (!rival || isAway(player, roleId)) throw new Refusal(ErrorId.Gone);
  if (isAway(player, player.role.roleId)) throw new Refusal(ErrorId.Resting);
  if (hasSuffered(player, roleId, what)) throw new Refusal(ErrorId.UsedUp);
  return rival;
}

/** Who is robbed loses nothing that he has. */
answer(
  Cruise.MsgCruiseRobReq,
  whileOpen(BUTTON.patrol, (player, { tarRoleId = 0 }) => {
    const rival = rivalOf(player, tarRoleId, 'robbed');
    // Paid before the duel, so a defeat costs an attempt too.
    spend(player, COUNTER.patrolRobbery);
    const report = duel(player, rival, BATTLE.robbery, PLACE);
    if (report.result === Result.Won) {
      // Goes through stateOf because the change must reach the stored state, and because the
      // counts of an earlier day are set to 0 there first.
      stateOf(player, tarRoleId).robbed++;
      trade(player, { give: readRewards(table('cruiserob')[1].reward!) });
      tellBoth(player, rival, [ROBBERY, LOSS]);
    }
    player.send(History.MsgBattleRsp, report);
  }),
);

answer(
  Cruise.MsgCruiseExpelReq,
  whileOpen(BUTTON.patrol, (player, { tarRoleId = 0 }) => {
    const rival = rivalOf(player, tarRoleId, 'expelled');
    const today = expulsions(player);
    if (today.count >= EXPULSIONS) throw new Refusal(ErrorId.UsedUp);
    // Counted before the duel, so a defeat also uses up one of the three.
    today.count++;
    const report = duel(player, rival, BATTLE.expulsion, PLACE);
    if (report.result === Result.Won) {
      const state = stateOf(player, tarRoleId);
      state.expelled++;
      // Somebody driven away at second 1000 is away until 1600 and can enter again at that very
      // second.
      state.awayUntil = player.realm.clock.seconds() + ABSENCE;
      trade(player, { give: readRewards(table('cruiserob')[1].expelreward!) });
      tellBoth(player, rival, [EXPULSION, EXPULSION]);
      const driven = player.game.playing(tarRoleId);
      // Reads the state written above, so it has to come after the change to show the new end of
      // his absence.
      if (driven) tellOwnState(driven);
    }
    player.send(History.MsgBattleRsp, report);
  }),
);
