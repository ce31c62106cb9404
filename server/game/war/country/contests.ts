import type { Common, CountryFight } from '../../../../content/made/messages';
import { BATTLE, SETTING } from '../../../../content/names';
import { times, WHOLE } from '../../../../content/rules/attributes';
import type { Person } from '../../../world/people/person';
import { table } from '../../../world/tables';
import { fight, Result } from '../../battle/fight';
import { earnSeat } from './exploits';
import { playerRecord } from './news';
import { seat } from './seats';
import { GARRISON, GARRISONS, garrison, measureOf } from './sieges';
import { armyOf, bonusOf, cardsOf, defenders, leftOf, SHARES } from './teams';
import { type City, type Garrison, keyOf, TEAMS, type Team, type Turn } from './war';

/** So many victories win a seat, or keep it. */
const ENOUGH = 2;
/** Of each city. */
const KEPT = 20;

const COURAGE = bonusOf(SETTING.seatAttack);
const WALLS = bonusOf(SETTING.seatDefence);

/** Contests for the seat of a city, the latest first. */
export const contestsFor = ({ server, zone }: Pick<Turn, 'server' | 'zone'>, city: number) =>
  server.realm.disk.openPiece(`seatContests/${zone}`, String(city), () => ({ list: [] as CountryFight.OwnerLog[] }));

/** Teams in the order in which somebody sends them. */
export function orderOf({ realm }: Turn['server'], roleId: number): number[] {
  const role = realm.roles.byId(roleId);
  return role ? [...defenders(role).order] : TEAMS;
}

/** Soldiers who keep an empty seat: as strong as those on the walls, and as different as the teams of players. */
export function guardsOf({ server, zone }: Turn, { id }: City): Garrison[] {
  const { share } = GARRISONS[(table('countrycity')[id].size ?? 1) - 1];
  const measures = share * measureOf(server.realm, zone);
  return SHARES.map((part, place) => garrison(GARRISON, part * measures, place));
}

const rested = ({ war, server }: Turn, { roleId }: Person): Team[] =>
  orderOf(server, roleId).map(uid => ({ ...war.teams[keyOf(roleId, uid)], hp: WHOLE }));

interface Contest {
  reports: Common.Report[];
  isWon: boolean;
}

/**
 * Somebody fights for the seat of a city: with its guards when nobody holds it, or who did is gone. The first teams
 * meet, rested; whoever wins stays for the next one, as the battle has left him. The second victory decides. The
 * challenger may have been encouraged so many times.
 */
export function contest(turn: Turn, city: City, challenger: Person, courage = 0): Contest {
  const { realm } = turn.server;
  const { country } = city;
  const governor = realm.people.byId(city.governor);
  const sides = [rested(turn, challenger), governor ? rested(turn, governor) : guardsOf(turn, city)];
  const gains = [times(COURAGE, courage), WALLS];
  const won = [0, 0];
  const reports: Common.Report[] = [];
  const list: CountryFight.OwnerFight[] = [];
  while (!won.includes(ENOUGH)) {
    const both = sides.map(([first]) => first);
    const [own, other] = both.map((team, side) => armyOf(realm, team, 1, gains[side]));
    const after = fight(own, other, { type: BATTLE.cityOwner, random: realm.random });
    const { report } = after;
    const loser = report.result === Result.Won ? 1 : 0;
    const [attack, defence] = both.map(team => ('roleId' in team ? cardsOf(realm, team.roleId, team.uid) : []));
    reports.push(report);
    list.push({
      hisId: realm.battles.keep(report, challenger.roleId, governor?.roleId),
      win: !!loser,
      attack,
      defence,
      rid: governor ? 0 : both[1].uid,
    });
    both[0].hp = leftOf(own, after.own);
    both[1].hp = leftOf(other, after.other);
    sides[loser].shift();
    won[1 - loser]++;
  }
  const isWon = won[0] === ENOUGH;
  const guards = { info: [], name: '', robotId: GARRISON, outfit: 0 };
  const player = [playerRecord(challenger, country), governor ? playerRecord(governor, country) : guards];
  const log = contestsFor(turn, city.id);
  log.list = [{ win: isWon, player, list }, ...log.list].slice(0, KEPT);
  if (isWon) {
    seat(turn, city, challenger.roleId, { why: `${challenger.name}夺得太守之位`, hisId: list.at(-1)!.hisId });
    earnSeat(turn.server, challenger.roleId, city.id);
  }
  return { reports, isWon };
}
