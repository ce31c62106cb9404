import type { AllianceOreWar } from '../../../../content/made/messages';
import { BATTLE, COUNTER, SETTING } from '../../../../content/names';
import { numbersIn } from '../../../world/tables';
import { fight, Result } from '../../battle/fight';
import type { Server } from '../../diary';
import { counter, lose } from '../../main/counts';
import { partOfLegion } from '../legion/posts';
import { leave, type Member } from './garrisons';

/** Troops and orders that an attack costs. */
export const [TROOPS, ORDERS] = numbersIn(SETTING.attackPrice);
/** Troops that the attacked loses by a defeat, and by a victory. */
const LOSSES = { [Result.Won]: 25, [Result.Lost]: 10 };
const FULL = 100;
/** Fights that each legion remembers. */
const REMEMBERED = 50;

export const fightsOf = partOfLegion('oreFights', () => ({ list: [] as AllianceOreWar.OreWarLog[] }));

export function troopsOf({ realm }: Server, { roleId, troops }: Member['stay']): number {
  const role = realm.roles.byId(roleId);
  return role ? counter({ role, realm }, COUNTER.troops).today : troops;
}

function weaken(server: Server, { stay }: Member, troops: number): void {
  const role = server.realm.roles.byId(stay.roleId);
  if (role) lose(server, role, COUNTER.troops, troops);
  else stay.troops = Math.max(0, stay.troops - troops);
}

/** Somebody with few troops is half as strong as with all. */
function armyOf(server: Server, { stay }: Member) {
  const share = (FULL + troopsOf(server, stay)) / (2 * FULL);
  return server.realm.people.byId(stay.roleId)?.army({ share }) ?? [];
}

/** An attack on somebody in the same city, who has to leave it without troops. */
export function strike(server: Server, attacker: Member, target: Member): void {
  const { random, clock } = server.realm;
  const options = { type: BATTLE.legionWar, random };
  const { report } = fight(armyOf(server, attacker), armyOf(server, target), options);
  weaken(server, attacker, TROOPS);
  weaken(server, target, LOSSES[report.result as Result]);
  const fought = {
    times: clock.seconds(),
    result: Number(report.result === Result.Won),
    tarId: target.stay.roleId,
    tarName: target.name,
    tarTroops: troopsOf(server, target.stay),
    otherId: attacker.stay.roleId,
    otherName: attacker.name,
    otherTroops: troopsOf(server, attacker.stay),
  };
  for (const { aid } of [attacker, target]) {
    const fights = fightsOf(server, aid);
    fights.list = [...fights.list, fought].slice(-REMEMBERED);
  }
  if (!fought.tarTroops) leave(server, target.stay.roleId);
}
