import { SETTING } from '../../../../content/names';
import { numbersIn } from '../../../world/tables';
import type { Player } from '../../player';
import { ErrorId, existing, Refusal } from '../../refusal';
import { attend, isOpen, warNow } from './course';
import { boxes } from './exploits';
import { recount, slotsOf } from './teams';
import { keyOf, type Team, type Turn, teamsOf } from './war';

/** The war as it is now, with the player in it: refuses the request at hand at night, and who has never come. */
export function warOf(player: Player): Turn {
  if (!isOpen(player)) throw new Refusal(ErrorId.Over);
  const turn = warNow(player);
  if (!teamsOf(turn.war, player.role.roleId).length) throw new Refusal(ErrorId.Closed);
  attend(player, turn);
  return turn;
}

/** One of the player's own teams, when it is unlocked. */
export function unlockedTeam({ role }: Player, { war, now }: Turn, uid: number): Team {
  const team = existing(war.teams[keyOf(role.roleId, uid)]);
  if (boxes(role).total < numbersIn(SETTING.warTeams)[uid - 1]) throw new Refusal(ErrorId.Closed);
  recount(role, team, now);
  return team;
}

/** The same for what only heroes can do. */
export function ownTeam(player: Player, turn: Turn, uid: number): Team {
  const team = unlockedTeam(player, turn, uid);
  if (!slotsOf(player.role, uid).length) throw new Refusal(ErrorId.NoHero);
  return team;
}
