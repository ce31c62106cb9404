import type { Common } from '../../../content/made/messages';
import { isWithin } from '../../../content/rules/bands';
import { WOUND } from '../../../content/rules/bosses';
import { MEASURE_POWER, TEAM_SIZE } from '../../../content/rules/economy';
import { placesText } from '../../../content/rules/terms';
import { MINUTE } from '../../../content/rules/time';
import type { Band } from '../../../content/tables/forms';
import { reading } from '../../world/disk/looks';
import type { Person } from '../../world/people/person';
import { dice } from '../../world/random';
import { armyOf } from '../battle/armies';
import { fight } from '../battle/fight';
import type { Fighter } from '../battle/fighter';
import { damageDone, lengthOf } from '../battle/tally';
import { chore } from '../chores';
import type { Server } from '../diary';
import { rewardsOf } from '../goods/gains';
import { post } from '../goods/mail';
import { totals } from '../goods/trade';
import type { Player } from '../player';

/** A boss that everybody on a server wears down. */
export interface SharedBoss {
  hp: number;
  roleList: Omit<Common.Hitter, 'rank'>[];
}

/** Keeps neighbours apart. */
const TURN = 977;
/** Seconds that the fights of the world's people take. */
const FIGHT = 45;

/** The world's people come one after the other: those whose minute this is, if each has one of so many. */
export function comers({ realm, serverId }: Server, every: number): Person[] {
  const minute = Math.floor(realm.clock.seconds() / MINUTE);
  return realm.people.ofWorld(serverId).filter(({ roleId }) => (minute + TURN * roleId) % every === 0);
}

/** Fought by one of the world's people: stronger ones hurt it more. */
export function strike(boss: SharedBoss, person: Person, second: number): void {
  const luck = 0.8 + 0.4 * dice(person.roleId + second)();
  const damage = Math.round((WOUND * luck * person.power) / TEAM_SIZE / MEASURE_POWER);
  wound(boss, person, damage, { beginTime: second, time: FIGHT });
}

interface Assault {
  /** The boss as it stands in battle, unhurt. */
  body: Fighter;
  army?: Fighter[];
  /** Of the battle. */
  type: number;
}

/** The player's heroes fight it, as wounded as it is now. However it ends, they have won. */
export function assault({ role, realm }: Player, boss: SharedBoss, attack: Assault): Common.Report {
  const { body, army = armyOf(role), type } = attack;
  const options = { type, random: realm.random, isVictory: () => true };
  const { report } = fight(army, [{ ...body, hp: boss.hp }], options);
  wound(boss, role, damageDone(report), { beginTime: realm.clock.seconds(), time: lengthOf(report) });
  return report;
}

/** Takes hit points from a boss, as far as it has any, and remembers by whom. */
function wound(
  boss: SharedBoss,
  { roleId, name }: Pick<Person, 'roleId' | 'name'>,
  damage: number,
  fight: Pick<Common.Hitter, 'beginTime' | 'time'>,
): void {
  const taken = Math.min(boss.hp, damage);
  boss.hp -= taken;
  const earlier = boss.roleList.find(hitter => hitter.roleId === roleId);
  const all = { roleId, name, totalAck: (earlier?.totalAck ?? 0) + taken, attack: [taken], ...fight };
  if (earlier) Object.assign(earlier, all);
  else boss.roleList.push(all);
}

/** Who has hurt it, the greatest damage first. */
export const ranked = ({ roleList }: SharedBoss): Common.Hitter[] =>
  [...roleList]
    .sort((one, other) => other.totalAck - one.totalAck)
    .map((hitter, place) => ({ ...hitter, rank: place + 1 }));

/** Whom a player is told of: so many who lead, and the player. */
const LEADERS = 10;
export const leadersFor = ({ role }: Player, hitters: readonly Common.Hitter[]): Common.Hitter[] =>
  hitters.filter(({ roleId }, place) => place < LEADERS || roleId === role.roleId);

interface RankReward {
  rank?: Band;
  reward?: number;
}

/** What is left of a boss: who has hurt it, by rank. */
interface Spoils {
  name: string;
  hitters: readonly number[];
  rewards: readonly RankReward[];
}

const share = chore<Spoils>('bossRanks', ({ game, realm }, roleId, { name, hitters, rewards }) => {
  const role = realm.roles.byId(roleId);
  const place = hitters.indexOf(roleId) + 1;
  const earned = rewards.filter(({ rank }) => !rank || isWithin(place, rank));
  const attach = totals(earned.flatMap(({ reward }) => (reward ? rewardsOf(reward) : [])));
  if (!role || !attach.length) return;
  const str = [`讨伐${name}一役，主公伤敌居${placesText(place)}。附上战利，聊慰辛劳。`];
  post(game, role, { titleStr: `${name}讨伐战报`, str, attach });
});

/** Everybody who has hurt it gets a letter with the reward of the rank, and with the one that has no rank. */
export function payRanks(server: Server, boss: SharedBoss, name: string, rewards: readonly RankReward[]): void {
  const hitters = ranked(boss).map(({ roleId }) => roleId);
  const players = reading(() => hitters.filter(roleId => server.realm.roles.byId(roleId)));
  share(server, players, { name, hitters, rewards: rewards.map(({ rank, reward }) => ({ rank, reward })) });
}
