/*
 * Answers two requests about a player's own teams in the war: changing a team's formation or
 * heroes, and restoring its hit points for items. Both take the running war from warOf and the
 * team from unlockedTeam, and throw a Refusal when a rule is broken. The heroes of teams 2 and 3
 * are kept in the role's reserves, which are written in fill. Both requests end by sending the
 * player his own teams.
 */
import { SETTING } from '../../../../content/names';
import { WHOLE } from '../../../../content/rules/attributes';
import { numbersIn, table } from '../../../world/tables';
import { answer } from '../../answers';
import { owned, trade } from '../../goods/trade';
import { team as house, isFree } from '../../heroes/team';
import { chosen } from '../../lists';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, existing, Refusal } from '../../refusal';
import { tell, tellTeams } from './news';
import { unlockedTeam, warOf } from './own';
import { goHome, hitPointsOf, hpOf, reserves, slotsOf, stir } from './teams';
import { keyOf, State, type Team, type Turn } from './war';

const { CountryFight } = proto;
const PLACES = 6;
const [CURE, POINTS] = numbersIn(SETTING.warCure);

/** What a team has begun has to end before anything is changed about it. */
function atRest(team: Team): Team {
  if (team.state !== State.Idle) throw new Refusal(ErrorId.Busy);
  return team;
}

// A formation goes first: when military is set, puton is ignored. Team 1 can change only its
// formation here.
answer(CountryFight.MsgSelfTeamModifyReq, (player, { uid = 0, puton = [], military = 0 }) => {
  const turn = warOf(player);
  const team = atRest(unlockedTeam(player, turn, uid));
  if (military) team.military = existing(table('formation')[military] && military);
  else if (uid === 2 || uid === 3) place(player, turn, uid, puton);
  else throw new Refusal();
  tell(turn);
  tellTeams(player, turn);
});

/** Heroes take their places in a team, also those who stand in the other one. The first team is the line-up. */
function place(player: Player, turn: Turn, uid: 2 | 3, puton: readonly number[]): void {
  const { role } = player;
  const { heroes } = house(role);
  if (puton.length > PLACES) throw new Refusal();
  const cards = chosen(heroes.filter(isFree), puton.filter(Boolean)).map(({ id }) => id);
  // Heroes are sent by uid but compared by card id, so two heroes of the same card cannot both
  // serve.
  const cardOf = (hero: number) => heroes.find(each => each.uid === hero)?.id ?? 0;
  const all = [...slotsOf(role, 1).map(slot => cardOf(slot.uid)), ...cards];
  if (new Set(all).size < all.length) throw new Refusal(ErrorId.Owned);
  fill(player, turn, uid, puton);
  const other = uid === 2 ? 3 : 2;
  const isLeaving = (hero: number) => cards.includes(cardOf(hero));
  const staying = reserves(role)[other].map(hero => (isLeaving(hero) ? 0 : hero));
  // As fill refuses a team that is not idle, the other one is touched only when it really loses
  // somebody.
  if (reserves(role)[other].some(isLeaving)) fill(player, turn, other, staying);
}

/** Nobody is left outside with an empty team. */
function fill({ role }: Player, turn: Turn, uid: 2 | 3, heroes: readonly number[]): void {
  const team = atRest(turn.war.teams[keyOf(role.roleId, uid)]);
  reserves(role)[uid] = Array.from({ length: PLACES }, (_, index) => heroes[index] ?? 0);
  if (!slotsOf(role, uid).length) goHome(turn, team);
}

/** As many hit points come back as the player can pay for. */
answer(CountryFight.MsgCureSelfTeamReq, (player, { uid = 0 }) => {
  const turn = warOf(player);
  const team = unlockedTeam(player, turn, uid);
  if (team.state === State.Fighting) throw new Refusal(ErrorId.Busy);
  const all = hitPointsOf(player.role, uid);
  const hp = hpOf(team, turn.now);
  // Rounded up: a team of 30000 hit points that lacks 12000 needs 3 items if each restores 5000. A
  // total of 0 is refused on the next line, before anything is divided by it.
  const need = Math.ceil((all * (WHOLE - hp)) / WHOLE / POINTS);
  if (!need) throw new Refusal(ErrorId.AtMost);
  const count = Math.min(need, owned(player, CURE));
  if (!count) throw new Refusal(ErrorId.TooPoor);
  trade(player, { take: [{ id: CURE, count }] });
  stir(team, turn.now, team.state);
  // Paying in full gives exactly WHOLE, as the last item may restore more than is lacking. With 2
  // of those 3 items a third of WHOLE is added, rounded down.
  team.hp = count === need ? WHOLE : hp + Math.floor((WHOLE * count * POINTS) / all);
  tellTeams(player, turn);
});
