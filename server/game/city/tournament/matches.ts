import { BATTLE } from '../../../../content/names';
import { BRACKET } from '../../../../content/rules/bracket';
import { beats } from '../../battle/duel';
import { fight, Result } from '../../battle/fight';
import type { Server } from '../../diary';
import type { Contestant, Finalist } from './tournament';

/** Victories that win a match of the final. */
const NEEDED = 2;

function battle({ realm }: Server, one: Contestant, other: Contestant) {
  const [own, rivals] = [one, other].map(({ roleId }) => realm.people.byId(roleId)?.army() ?? []);
  const { report } = fight(own, rivals, { type: BATTLE.tournament, random: realm.random });
  return { report, isWon: report.result === Result.Won };
}

/** Everybody meets a neighbour; then whoever has won more often stands before the others. */
export function playRound(server: Server, contestants: Contestant[]): void {
  for (let place = 1; place < contestants.length; place += 2) {
    const pair = [contestants[place - 1], contestants[place]];
    const [one, other] = pair.map(({ roleId }) => server.realm.people.byId(roleId));
    const isWon = !other || (!!one && beats(server, one, other, BATTLE.tournament));
    const [winner, loser] = isWon ? pair : pair.reverse();
    winner.winCount++;
    loser.falseCount++;
  }
  contestants.sort((one, other) => other.winCount - one.winCount);
}

/** Plays a group's bracket out, and gives its places. Who has no opponent goes on. */
export function playFinal(server: Server, group: readonly Contestant[]): Finalist[] {
  const finalists = group.map((each, place): Finalist => ({ ...each, pos: place + 1, hisData: [] }));
  const ranked: Finalist[] = [];
  let left = BRACKET.map(pos => finalists[pos - 1] as Finalist | undefined);
  while (left.length > 1) {
    const losers: Finalist[] = [];
    left = left.flatMap((one, place) => {
      const other = left[place + 1];
      if (place % 2) return [];
      if (!one || !other) return [one ?? other];
      const [winner, loser] = playMatch(server, one, other);
      losers.push(loser);
      return [winner];
    });
    ranked.unshift(...losers.sort((one, other) => one.pos - other.pos));
  }
  return [...left.filter(each => !!each), ...ranked];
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
