import type { Common } from '../../../content/made/messages';
import { WOUND } from '../../../content/rules/bosses';
import { MEASURE_POWER, TEAM_SIZE } from '../../../content/rules/economy';
import type { Person } from '../../world/people/person';
import { dice } from '../../world/random';
import type { Game } from '../game';
import { rewardsOf } from '../goods/gains';
import { post } from '../social/mail';

/** A boss that everybody on a server wears down. */
export interface SharedBoss {
  hp: number;
  roleList: Common.Hitter[];
}

/** What one of the world's people does to a boss, and when. */
interface Blow {
  second: number;
  person: Person;
}

/** Seconds that their fights take. */
const FIGHT = 45;

/** The blows of some people after a second and up to another one, in order. */
export const blowsOf = (
  people: readonly Person[],
  after: number,
  until: number,
  moments: (person: Person) => number[],
) =>
  people
    .flatMap((person): Blow[] => moments(person).map(second => ({ second, person })))
    .filter(({ second }) => second > after && second <= until)
    .sort((one, other) => one.second - other.second);

/** Fought by one of the world's people: stronger ones hurt it more. */
export function strike(boss: SharedBoss, { second, person }: Blow): void {
  const luck = 0.8 + 0.4 * dice(person.roleId + second)();
  const damage = Math.round((WOUND * luck * person.power) / TEAM_SIZE / MEASURE_POWER);
  wound(boss, person, damage, { beginTime: second, time: FIGHT });
}

/** Takes hit points from a boss, as far as it has any, and remembers by whom. */
export function wound(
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
  [...roleList].sort((one, other) => other.totalAck - one.totalAck);

interface RankReward {
  rank?: readonly [first: number, last: number];
  reward?: number;
}

/** Everybody who had a part in its defeat gets a letter with the reward of the rank. */
export function payRanks(game: Game, boss: SharedBoss, name: string, rewards: readonly RankReward[]): void {
  for (const [index, { roleId }] of ranked(boss).entries()) {
    const role = game.realm.roles.byId(roleId);
    const place = index + 1;
    const { reward } = rewards.find(({ rank: [first, last] = [0, 0] }) => first <= place && place <= last) ?? {};
    if (!role || !reward) continue;
    const str = [`讨伐${name}一役，主公伤敌居第${place}名。附上战利，聊慰辛劳。`];
    post(game, role, { titleId: 0, txtId: 0, titleStr: `${name}讨伐战报`, str, attach: rewardsOf(reward) });
  }
}
