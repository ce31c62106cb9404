import type { Common } from '../../../content/made/messages';
import { CURRENCY } from '../../../content/names';
import type { Rewards } from '../../../content/tables/forms';
import { table } from '../../world/tables';
import { deed } from '../deeds';
import { dismiss, enlist, isFree, isTrained, team } from '../heroes/team';
import type { Player } from '../player';
import { ErrorId, Refusal } from '../refusal';
import { placingOf } from './effects';
import { currencyOf, pay, readRewards, showGains } from './gains';
import { addGear, familyOf, isRaised, removeGear, unworn } from './gear';
import { purse } from './purse';
import { bag, changeStacks, isStacked } from './stacks';

/** So many of a thing; with a `uid` this very hero or piece of gear, however far it was raised. */
export interface Price extends Common.Reward {
  uid?: number;
}

interface Deal {
  take?: readonly Price[];
  give?: readonly Common.Reward[];
}

/** Of one hero or piece of gear at once: each takes its own place. */
const MOST_SINGLES = 1000;

const isHero = ({ id }: Common.Reward) => table('item')[id]?.type === 'CARD';
const isGear = ({ id }: Common.Reward) => !!familyOf(id);
const isCurrency = ({ id }: Common.Reward) => !!currencyOf(id);
const isPlaced = ({ id }: Common.Reward) => !!placingOf(id);
const isCounted = ({ id }: Common.Reward) => (isStacked(id) || !!currencyOf(id)) && !placingOf(id);

/**
 * Takes a price from a player and gives things for it: currencies, items, heroes and gear. The player hears what
 * changed; the caller shows it as a gain if it is one. When anything is missing nothing happens but a refusal.
 */
export function trade(player: Player, { take = [], give = [] }: Deal): void {
  const { role } = player;
  if (![...take, ...give].every(isProper) || take.some(isPlaced)) throw new Refusal();
  const prices = totals(take.filter(isCounted));
  if (prices.some(({ id, count }) => owned(player, id) < count)) throw new Refusal(ErrorId.TooPoor);
  const leaving = choose(take.filter(isHero), team(role).heroes.filter(isFree), isTrained);
  const pieces = choose(take.filter(isGear), unworn(role), isRaised);
  const losses = prices.map(({ id, count }) => ({ id, count: -count }));
  const changes = totals([...give.filter(isCounted), ...losses]).filter(({ count }) => count);
  // no client could be told of more
  const isTooMuch = ({ id, count }: Common.Reward) => owned(player, id) + count > Number.MAX_SAFE_INTEGER;
  if (changes.some(isTooMuch)) throw new Refusal(ErrorId.AtMost);

  const spent = prices.find(({ id }) => id === CURRENCY.gold)?.count;
  if (spent) deed(player, 'spent', spent);
  pay(player, changes.filter(isCurrency));
  changeStacks(
    player,
    changes.filter(change => !isCurrency(change)),
  );
  dismiss(player, leaving);
  removeGear(player, pieces);
  enlist(player, give.filter(isHero));
  addGear(player, give.filter(isGear));
  for (const { id } of give.filter(isPlaced)) placingOf(id)!(player, id);
}

function isProper(thing: Common.Reward): boolean {
  const isSingle = isHero(thing) || isGear(thing) || isPlaced(thing);
  const most = isSingle ? MOST_SINGLES : Number.MAX_SAFE_INTEGER;
  return (isSingle || isCounted(thing)) && Number.isInteger(thing.count) && thing.count >= 0 && thing.count <= most;
}

/** How many a player has of a currency or an ordinary item. */
export function owned({ role }: Player, id: number): number {
  const currency = currencyOf(id);
  return currency ? purse(role)[currency] : (bag(role).stacks.find(stack => stack.id === id)?.count ?? 0);
}

/** Takes the price of a step, or refuses: there is none after the last one. */
export function payFor(player: Player, price?: Rewards): void {
  if (!price) throw new Refusal(ErrorId.AtMost);
  trade(player, { take: readRewards(price) });
}

/** Trades one for the other, and shows what comes back. */
export function turnBack(player: Player, take: readonly Price[], rewards: Rewards): void {
  const give = totals(readRewards(rewards));
  trade(player, { take, give });
  showGains(player, give);
}

/** One entry for each id. */
export function totals(things: readonly Common.Reward[]): Common.Reward[] {
  const counts = new Map<number, number>();
  for (const { id, count } of things) counts.set(id, (counts.get(id) ?? 0) + count);
  return [...counts].map(([id, count]) => ({ id, count }));
}

/** Which ones go. Nobody loses by its id alone what was raised. */
function choose<T extends { uid: number; id: number }>(prices: Price[], free: T[], isRaised: (one: T) => boolean): T[] {
  const chosen = new Set<T>();
  const byUid = new Map(free.map(one => [one.uid, [one]]));
  for (const { uid, id, count } of prices) {
    const fitting = uid ? byUid.get(uid) : free.filter(one => !isRaised(one));
    const found = (fitting ?? []).filter(one => one.id === id && !chosen.has(one)).slice(0, count);
    if (found.length < count) throw new Refusal(ErrorId.TooPoor);
    for (const one of found) chosen.add(one);
  }
  return [...chosen];
}
