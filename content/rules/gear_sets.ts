import type { EquipmentRow, TrigramRow } from '../tables/gear/gear.rows';
import type { Gains } from './attributes';
import type { GearRecord, ReadTable } from './gear';

/** What gear gives beside its own attributes: for sets, and for steps that all pieces of a hero have reached. */

const SLOTS = 4;
const SOUL_LEVELS = [5, 10];

/** Groups in the order of their first members. */
function grouped<T, K>(list: readonly T[], keyOf: (element: T) => K): Map<K, T[]> {
  const groups = new Map<K, T[]>();
  for (const element of list) groups.set(keyOf(element), [...(groups.get(keyOf(element)) ?? []), element]);
  return groups;
}

const lowest = (values: readonly number[]) => Math.min(...values);

/** Bonuses that so many pieces are enough for. */
const reached = ({ suitattr = [] }: EquipmentRow | TrigramRow, pieces: number): Gains =>
  suitattr.filter(([needed]) => needed <= pieces).map(([, ...attribute]) => attribute);

/** For the equipment of one hero. */
export function equipmentSetGains(read: ReadTable, worn: readonly GearRecord[]): Gains {
  const pieces = worn.flatMap(piece => {
    const row = read('equipment')?.[piece.id];
    return row ? [{ ...piece, row }] : [];
  });
  const suits = [...grouped(pieces, ({ suit, row }) => suit || row.suit)].filter(([suit]) => suit);
  const bonuses = suits.flatMap(([, members]) => reached(members[0].row, members.length));
  return [...bonuses, ...refineChain(read, worn).now.gains];
}

/**
 * The tier of refining that all four pieces of a hero have reached, and what it and the next one give: that stands in
 * the row of the piece of the poorest quality.
 */
export function refineChain(read: ReadTable, worn: readonly GearRecord[]) {
  const rows = worn.flatMap(({ id }) => read('equipment')?.[id] ?? []);
  const isWhole = rows.length >= SLOTS;
  const refine = isWhole ? lowest(worn.map(piece => piece.refine ?? 0)) : 0;
  const quality = lowest(rows.map(row => row.quality ?? 0));
  const { refinechainattr = [] } = rows.find(row => (row.quality ?? 0) === quality) ?? {};
  const tiers = refinechainattr.map(([tier]) => tier);
  const stepAt = (tier = 0) => ({
    tier,
    gains: refinechainattr.filter(([level]) => level === tier).map(([, ...attribute]): Gains[number] => attribute),
  });
  return {
    refine,
    /** Of four pieces only. */
    quality: isWhole ? quality : undefined,
    now: stepAt(tiers.findLast(tier => tier <= refine)),
    next: stepAt(tiers.find(tier => tier > refine)),
  };
}

/** For the war souls of one hero. */
export function soulSetGains(read: ReadTable, worn: readonly GearRecord[]): Gains {
  const counts = new Map(SOUL_LEVELS.map(level => [level, worn.filter(({ lv = 1 }) => lv >= level).length]));
  const isMet = ({ count = 0, level = 0 }) => (counts.get(level) ?? 0) >= count;
  return Object.values(read('soulsuit') ?? {})
    .filter(isMet)
    .flatMap(({ attr = [] }) => attr);
}

/** The sets of trigrams that give something to a hero: the one with the fewest stars speaks for its set. */
export function trigramSets(read: ReadTable, worn: readonly GearRecord[]) {
  const rows = worn.flatMap(({ id }) => read('trigram')?.[id] ?? []);
  const sets = [...grouped(rows, ({ itemtype = 0 }) => itemtype)].sort(([one], [other]) => one - other);
  return sets.flatMap(([, members]) => {
    const [first] = members.sort((a, b) => (a.star ?? 0) - (b.star ?? 0) || (a.rank ?? 0) - (b.rank ?? 0));
    const gains = reached(first, members.length);
    const pieces = first.suitattr?.findLast(([needed]) => needed <= members.length)?.[0] ?? 0;
    return gains.length ? [{ pieces, gains }] : [];
  });
}

export const trigramSetGains = (read: ReadTable, worn: readonly GearRecord[]): Gains =>
  trigramSets(read, worn).flatMap(({ gains }) => gains);
