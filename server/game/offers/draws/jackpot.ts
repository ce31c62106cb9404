import type { Activity } from '../../../../content/made/messages';
import { CURRENCY } from '../../../../content/names';
import { WHOLE } from '../../../../content/rules/attributes';
import type { Where } from '../../diary';

/** So much lies there in the beginning. */
const START = 1000;
/** Of all that is spent, so much flows in. */
const SHARE = 0.1;
const WINNERS_KEPT = 20;

/** Gold that a whole server feeds by its draws, and those who have won a part of it, the latest last. */
export const jackpot = ({ realm, serverId }: Where) =>
  realm.disk.open(`jackpots/${serverId}`, () => ({ gold: START, log: [] as Activity.JackpotLog[] }));

export function feed(place: Where, spent: number): void {
  jackpot(place).gold += spent * SHARE;
}

/** Pays a share out, in 1/10000, and tells how much that is. */
export function win(place: Where, name: string, share: number): number {
  const own = jackpot(place);
  const count = Math.floor((own.gold * share) / WHOLE);
  own.gold -= count;
  own.log = [...own.log, { name, reward: [{ id: CURRENCY.gold, count }] }].slice(-WINNERS_KEPT);
  return count;
}
