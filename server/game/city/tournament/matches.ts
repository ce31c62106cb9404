import { beats } from '../../battle/duel';
import type { Server } from '../../diary';
import type { Contestant } from './tournament';

/** Everybody meets a neighbour; then whoever has won more often stands before the others. */
export function playRound(server: Server, contestants: Contestant[]): void {
  for (let place = 1; place < contestants.length; place += 2) {
    const pair = [contestants[place - 1], contestants[place]];
    const [one, other] = pair.map(({ roleId }) => server.realm.people.byId(roleId));
    const isWon = !other || (!!one && beats(server, one, other));
    const [winner, loser] = isWon ? pair : pair.reverse();
    winner.winCount++;
    loser.falseCount++;
  }
  contestants.sort((one, other) => other.winCount - one.winCount);
}
