/*
 * Counts what a role has, as one map from id to number that takes in money, stacks, gear and
 * heroes alike. Two such counts, one from before and one from after, give an income in gold, in
 * which losses are left out rather than subtracted.
 */
import type { Common } from '../../../content/made/messages';
import { gear, unworn } from '../../../server/game/goods/gear';
import { purse } from '../../../server/game/goods/purse';
import { bag } from '../../../server/game/goods/stacks';
import { isFree, team } from '../../../server/game/heroes/team';
import { reading } from '../../../server/world/disk/looks';
import type { Role } from '../../../server/world/roles';
import { table } from '../../../server/world/tables';
import { worthOf } from '../materials';

/** How many of everything there are, by their ids. */
export type Stock = Map<number, number>;

const currencies = Object.entries(table('currency')).map(([id, { name }]) => [Number(id), name as string] as const);

const idsOf = (things: readonly { id: number }[]) => things.map(({ id }) => ({ id, count: 1 }));

function countUp(role: Role, things: readonly Common.Reward[]): Stock {
  const money: Partial<Record<string, number>> = purse(role);
  // The purse goes by name and the stock by id. Every currency gets an entry, 0 if the purse lacks
  // it.
  const stock: Stock = new Map(currencies.map(([id, name]) => [id, money[name] ?? 0]));
  // Counts are added, as an id may come more than once: stacks of 5 and 3 give 8.
  for (const { id, count } of [...bag(role).stacks, ...things]) stock.set(id, (stock.get(id) ?? 0) + count);
  return stock;
}

export const stockOf = (role: Role): Stock =>
  reading(() => countUp(role, idsOf([...Object.values(gear(role)).flat(), ...team(role).heroes])));

/** Without gear that somebody wears, and heroes who have a place. */
export const spareOf = (role: Role): Stock =>
  reading(() => countUp(role, idsOf([...unworn(role), ...team(role).heroes.filter(isFree)])));

export const owned = (role: Role, id: number): number => stockOf(role).get(id) ?? 0;

/** What has come in between, in gold. */
export const incomeOf = (before: Stock, after: Stock): number =>
  [...after].reduce((sum, [id, count]) => sum + Math.max(0, count - (before.get(id) ?? 0)) * worthOf(id), 0);
