import type { Common } from '../../../content/made/messages';
import type { Person } from '../../world/people/person';
import type { Server } from '../diary';
import { postNews } from '../goods/mail';
import type { Player } from '../player';
import { armyOf } from './armies';
import { fight, Result } from './fight';

/** Row of `i18n`: who has won where, with a link to the battle. */
const REPORT = 2200001;

/** How much the stronger one is to be feared, as battles show. */
const MIGHT = 11;

type Rival = Pick<Person, 'roleId' | 'army'>;

/** The player fights somebody. Gives the report, for the player to see when all else has been told. */
export function duel(player: Player, other: Rival, type: number, place: string): Common.Report {
  const { roleId, name } = player.role;
  return attack(player, { roleId, name, army: () => armyOf(player.role) }, other, type, place);
}

/** Somebody fights somebody else. Who is played and loses hears of it, and can watch the battle from the own side. */
export function attack(
  { realm, game }: Omit<Server, 'serverId'>,
  attacker: Pick<Person, 'roleId' | 'name' | 'army'>,
  other: Rival,
  type: number,
  place: string,
): Common.Report {
  const { report } = fight(attacker.army(), other.army(), { type, random: realm.random });
  const loser = report.result === Result.Won && realm.roles.byId(other.roleId);
  if (loser) {
    const hisId = realm.battles.keep(report, attacker.roleId, loser.roleId);
    postNews(game, loser, { titleStr: `${place}战报`, txtId: REPORT, str: [attacker.name, place, String(hisId)] });
  }
  return report;
}

/** Whether somebody beats somebody else where nobody looks on: a battle would tell no more than their power. */
export function beats({ realm: { random } }: Pick<Server, 'realm'>, one: Person, other: Person): boolean {
  const odds = (one.power / other.power) ** MIGHT;
  return random() < odds / (1 + odds);
}
