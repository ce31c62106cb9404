import type { Common } from '../../../content/made/messages';
import type { Person } from '../../world/people/person';
import { post } from '../goods/mail';
import type { Player } from '../player';
import { armyOf } from './armies';
import { fight, Result } from './fight';

/** Row of `i18n`: who has won where, with a link to the battle. */
const REPORT = 2200001;

/**
 * The player fights somebody. Who is played by somebody else and loses hears of it, and can watch the battle from the
 * own side. Gives the report, for the player to see when all else has been told.
 */
export function duel(player: Player, other: Person, type: number, place: string): Common.Report {
  const { role, realm, game } = player;
  const { report } = fight(armyOf(role), other.army(), { type, random: realm.random });
  const loser = report.result === Result.Won && realm.roles.byId(other.roleId);
  if (loser) {
    const hisId = realm.battles.keep(report, role.roleId, loser.roleId);
    post(game, loser, { titleStr: `${place}战报`, txtId: REPORT, str: [role.name, place, String(hisId)] });
  }
  return report;
}
