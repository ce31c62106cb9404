/*
 * Lets ore that somebody is mining be robbed, from two directions. A player picks a place among
 * the targets stored with his own mining; the request is checked, charged and fought out, and only
 * a victory puts his name on the ore's list of robbers and brings goods. In the other direction,
 * raid goes through the hours that a role's work lasted and lets people of the world fight for it,
 * adding the winners to the list of that work. Both directions keep to the same limit on the list
 * and leave the guarded ore alone.
 */
import type { DigOre } from '../../../content/made/messages';
import { BATTLE, BUTTON, COUNTER } from '../../../content/names';
import { HOUR } from '../../../content/rules/time';
import { partOfDay, type Role } from '../../world/roles';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { armyOf } from '../battle/armies';
import { fight, Result } from '../battle/fight';
import type { Server } from '../diary';
import { readRewards } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { spend } from '../main/counts';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { mine, oreOf, robbed } from './ore_mines';

gives(BUTTON.ore, 'digore.robreward');

/** Nobody can rob the best ore, or one that three have robbed. */
const GUARDED = 4;
const MOST_ROBBERS = 3;

/**
 * A role of this realm carries the list in its own mining record. For any other owner it is kept
 * per server under his id, together with the end of the work. The list is replaced by a new array
 * here, not extended in place.
 */
function rob(player: Player, { roleId, expired, robList = [] }: DigOre.Ore): void {
  const { role, realm } = player;
  const all = [...robList, { roleId: role.roleId, name: role.name }];
  const owner = realm.roles.byId(roleId);
  if (owner) {
    mine(owner).work.robList = all;
    return;
  }
  const { ores } = robbed(player.realm, player.serverId);
  // Each write also drops the entries whose work has ended, so that they don't pile up.
  // Object.entries gives the ids as strings, hence the conversion.
  for (const [id, { until }] of Object.entries(ores)) if (until < realm.clock.seconds()) delete ores[Number(id)];
  ores[roleId] = { until: expired, robList: all };
}

answer(
  proto.DigOre.MsgOreBattleReq,
  whileOpen(BUTTON.ore, (player, { pos = 0 }) => {
    const { role, realm } = player;
    const owner = realm.people.byId(mine(role).targets[pos - 1]);
    const ore = owner && oreOf(player, owner);
    const robList = ore?.robList ?? [];
    // Two names on the list leave room for one more, three do not, and nobody can rob the same ore
    // twice.
    const isFree = robList.length < MOST_ROBBERS && !robList.some(({ roleId }) => roleId === role.roleId);
    if (!ore || ore.id === GUARDED || !isFree) throw new Refusal(ErrorId.Gone);
    // Charged after the refusals but before the fight, so a lost battle costs an attempt as well.
    spend(player, COUNTER.robbery);
    const { report } = fight(armyOf(role), owner.army(), { type: BATTLE.oreRobbery, random: realm.random });
    if (report.result === Result.Won) {
      rob(player, ore);
      trade(player, { give: readRewards(table('digore')[ore.id].robreward ?? []) });
    }
    player.send(proto.History.MsgBattleRsp, report);
  }),
);

/** The world's people try it, too: so often an hour, and at most twice a day with success. */
const RAIDS_AN_HOUR = 0.25;
const MOST_SUFFERED = 2;
/** They choose somebody who is a little stronger. */
const RAIDERS = [0.7, 1];

const sufferedToday = partOfDay('oreRaids', () => ({ count: 0 }));

/** Whoever wanted to rob the ore of a role has come by when its work ends. */
export function raid({ realm, serverId }: Server, role: Role): void {
  const { work } = mine(role);
  if (work.id === GUARDED) return;
  const suffered = sufferedToday({ role, realm });
  const { power } = realm.people.who(role);
  const others = realm.people.ofWorld(serverId);
  const raiders = others.filter(other => {
    // For a role with a power of 1000 these are people from 700 to 1000, both ends included.
    const share = other.power / power;
    return share >= RAIDERS[0] && share <= RAIDERS[1];
  });
  // An hour that has begun counts in full: work of 2.5 hours gives three rounds, for hours 0, 1
  // and 2.
  for (let hour = 0; hour < (work.expired - work.begun) / HOUR; hour++) {
    const isFree = work.robList.length < MOST_ROBBERS && suffered.count < MOST_SUFFERED;
    // A raid that was won raises both counts, so the limits are looked at again in each round.
    if (!isFree || !raiders.length || realm.random() > RAIDS_AN_HOUR) continue;
    // Taking the raider out of the pool, whether he wins or loses, keeps him from coming twice for
    // the same work.
    const [raider] = raiders.splice(Math.floor(realm.random() * raiders.length), 1);
    const { report } = fight(raider.army(), armyOf(role), { type: BATTLE.oreRobbery, random: realm.random });
    if (report.result !== Result.Won) continue;
    work.robList.push({ roleId: raider.roleId, name: raider.name });
    suffered.count++;
  }
}
