import type { Person } from '../../world/people/person';
import { fight, Result } from '../battle/fight';
import { armyOf } from '../battle/lineups';
import type { Player } from '../player';
import { proto } from '../protocol';
import { post } from '../social/mail';

/** Row of `i18n`: who has won where, with a link to the battle. */
const REPORT = 2_200_001;

/**
 * The player fights somebody, and sees it. Who is played by somebody else and loses hears of it, and can watch the
 * battle from the own side. Gives whether the player has won.
 */
export function duel(player: Player, other: Person, type: number, place: string): boolean {
  const { role, realm, game } = player;
  const { report } = fight(armyOf(role), other.army(), { type, random: realm.random });
  const isWon = report.result === Result.Won;
  const loser = isWon && realm.roles.byId(other.roleId);
  if (loser) {
    const hisId = realm.battles.keep(report, role.roleId, loser.roleId);
    post(game, loser, { titleStr: `${place}战报`, txtId: REPORT, str: [role.name, place, String(hisId)] });
  }
  player.send(proto.History.MsgBattleRsp, report);
  return isWon;
}
