import { Opt } from '../../shared/lists';
import {
  type BagRecord,
  type BagSlice,
  type CountedBag,
  countAdded,
  countRecord,
  countRemoved,
  countReplaced,
} from './bag_counts';

/** Lists that a bag has even when its message brings none. */
const LISTS = [
  'cardBag',
  'mapBag',
  'mountBag',
  'specialtyBag',
  'weaponBag',
  'equipBag',
  'jewelyBag',
  'bookBag',
  'arrangeBag',
  'soulBag',
  'counsellorBag',
  'corpsBag',
];
/** Where an `etype` puts a hero that is at work outside the team. */
const PLACED_ELSEWHERE = 2;

/** Builds the bag and its counts anew from the message that brings all of it. */
export function makeBag(message: object): BagSlice {
  const bag = { countMgr: {}, countLvMgr: {} } as CountedBag & Record<string, unknown>;
  for (const name of LISTS) bag[name] = [];
  for (const [name, list] of Object.entries(message)) {
    bag[name] = list || [];
    if (Array.isArray(list)) for (const record of list) countRecord(bag, name, record);
  }
  indexHeroes(bag);
  markPlacedHeroes(bag);
  return bag;
}

/** Changes one record of a list; nothing happens before the bag has arrived. */
export function changeBag(bag: BagSlice, name: keyof BagSlice, opt: number, record: BagRecord): void {
  if (!isCounted(bag)) return;
  // an empty list is never sent
  const lists = bag as unknown as Record<string, BagRecord[]>;
  lists[name] ??= [];
  const list = lists[name];
  if (opt === Opt.ADD) {
    list.push(record);
    countAdded(bag, record);
  }
  if (opt === Opt.REPLACE) replace(bag, name, list, record);
  if (opt === Opt.REMOVE) remove(bag, list, record);
}

function isCounted(bag: BagSlice): bag is CountedBag {
  return !!bag.countMgr;
}

function replace(bag: CountedBag, name: string, list: BagRecord[], record: BagRecord): void {
  list.forEach((old, place) => {
    if (old.uid !== record.uid) return;
    countReplaced(bag, name, old, record);
    // of ordinary items only the difference comes
    if (name === 'mapBag') old.count = (old.count ?? 0) + (record.count ?? 1);
    else list[place] = record;
  });
}

function remove(bag: CountedBag, list: BagRecord[], { uid }: BagRecord): void {
  const place = list.findIndex(old => old.uid === uid);
  if (place < 0) return;
  const [record] = list.splice(place, 1);
  countRemoved(bag, record);
  // a view may still show it
  record.count = 0;
}

// ---- heroes

/** Changes the owned heroes. Who is at work elsewhere is only looked up when records were replaced. */
export function changeHeroes(bag: BagSlice, opt: number, heroes: readonly BagRecord[]): void {
  if (!isCounted(bag)) return;
  for (const hero of heroes) changeBag(bag, 'cardBag', opt, hero);
  indexHeroes(bag);
  if (opt === Opt.REPLACE) markPlacedHeroes(bag);
}

function indexHeroes(bag: BagSlice): void {
  bag.cardUidData = Object.fromEntries((bag.cardBag ?? []).map(hero => [hero.uid, hero]));
}

function markPlacedHeroes(bag: BagSlice): void {
  const placed = (bag.cardBag ?? []).filter(({ enter, etype }) => enter && etype === PLACED_ELSEWHERE);
  bag.cardIdUp = Object.fromEntries(placed.map(({ id }) => [id, true]));
}
