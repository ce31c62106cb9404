import { BATTLE } from '../../../../content/names';
import { BRACKET } from '../../../../content/rules/bracket';
import { fight, Result } from '../../battle/fight';
import { chore } from '../../chores';
import type { Server } from '../../diary';
import { tellFinals } from './lists';
import { type Contestant, type Finalist, tournament } from './tournament';

export const GROUP = BRACKET.length;
/** Victories that win a match. */
const NEEDED = 2;

/** A group while it fights its final out. */
interface Bracket {
  /** The first two meet next; nobody stands where one is missing. */
  left: (Finalist | null)[];
  /** Who has lost, by rounds. */
  losers: Finalist[][];
}

const brackets = ({ realm, serverId }: Server) =>
  realm.disk.open(`finals/${serverId}`, () => ({ groups: [] as Bracket[] }));

/** Everybody on the server sees how they have ended as soon as the last match is over. */
export function holdFinals(server: Server, contestants: readonly Contestant[]): void {
  const finalists = contestants.map((each, place): Finalist => ({ ...each, pos: 1 + (place % GROUP), hisData: [] }));
  const own = brackets(server);
  own.groups = Array.from({ length: Math.ceil(finalists.length / GROUP) }, (_, group) => ({
    left: BRACKET.map(pos => finalists[GROUP * group + pos - 1] ?? null),
    losers: [],
  }));
  const matches = own.groups.flatMap((_, group) => Array<number>(GROUP - 1).fill(group));
  playNext(server, matches);
}

/** The next match of a group. */
const playNext = chore('finals', (server, group) => {
  const { groups } = brackets(server);
  const { left, losers } = groups[group];
  // each match leaves one less, each round half of them
  if (Number.isInteger(Math.log2(left.length))) losers.push([]);
  const [one, other] = left.splice(0, 2);
  const [winner, loser] = one && other ? playMatch(server, one, other) : [one ?? other];
  left.push(winner);
  if (loser) losers.at(-1)!.push(loser);
  if (groups.some(each => each.left.length > 1)) return;
  tournament(server).finals = groups.map(placesIn);
  tellFinals(server);
});

/** The best first. */
function placesIn({ left, losers }: Bracket): Finalist[] {
  const rounds = losers.map(round => round.toSorted((one, other) => one.pos - other.pos));
  return [...left.filter(each => !!each), ...rounds.reverse().flat()];
}

/** Two of three battles win it; all can be seen again. */
function playMatch(server: Server, one: Finalist, other: Finalist): [winner: Finalist, loser: Finalist] {
  const hisData: number[] = [];
  let wins = 0;
  while (wins < NEEDED && hisData.length - wins < NEEDED) {
    const { report, isWon } = battle(server, one, other);
    hisData.push(server.realm.battles.keep(report, one.roleId));
    if (isWon) wins++;
  }
  for (const each of [one, other]) each.hisData = hisData;
  return wins === NEEDED ? [one, other] : [other, one];
}

function battle({ realm }: Server, one: Contestant, other: Contestant) {
  const [own, rivals] = [one, other].map(({ roleId }) => realm.people.byId(roleId)?.army() ?? []);
  const { report } = fight(own, rivals, { type: BATTLE.tournament, random: realm.random });
  return { report, isWon: report.result === Result.Won };
}
