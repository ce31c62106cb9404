import type { Bag, Common } from '../../../../content/made/messages';
import type { Tables } from '../../../../content/tables/rows';
import { deepCopyObj } from '../../../helpers/data';
import { Config } from '../../../tables/config';

type Thing = Pick<Common.Item, 'id'> & Partial<Common.Item & Bag.BagHero>;
type WornThing = Pick<Thing, 'id'>;

interface Family {
  bag: keyof Bag.MsgBagDataRsp & `${string}Bag`;
  /** The question of the heroes' data that tells what a hero wears of it. */
  worn?: 'getErnamentData' | 'getGodData' | 'getSilkBagData' | 'getHorseData' | 'getSoulBagData';
  /** A hero wears one of each `type` of this table; of other families, one of each id. */
  types?: 'specialty' | 'jewely' | 'soul';
}

const HEROES = 1;
const EQUIPMENT = 2;
const TROOPS = 11;

const FAMILIES: Record<number, Family | undefined> = {
  [HEROES]: { bag: 'cardBag' },
  [EQUIPMENT]: { bag: 'equipBag' },
  3: { bag: 'clothBag', worn: 'getErnamentData', types: 'specialty' },
  4: { bag: 'weaponBag', worn: 'getGodData' },
  5: { bag: 'jewelyBag', worn: 'getSilkBagData', types: 'jewely' },
  6: { bag: 'mountBag', worn: 'getHorseData' },
  7: { bag: 'soulBag', worn: 'getSoulBagData', types: 'soul' },
  8: { bag: 'mapBag' },
  9: { bag: 'arrangeBag' },
  10: { bag: 'counsellorBag' },
  [TROOPS]: { bag: 'corpsBag' },
};

export interface SpareOptions {
  /** Only equipment for this slot. */
  slot?: number | null;
  /** What the hero wears, or the hero's position: nothing of the same sort is offered. */
  worn?: readonly WornThing[] | number | null;
  /** Heroes that stand nowhere, instead of those outside the team. */
  unplaced?: boolean;
}

/** Copies of what nobody wears of one family. */
export function spareThings(owned: Bag.MsgBagDataRsp, kind: number, { slot, worn, unplaced }: SpareOptions): Thing[] {
  const family = FAMILIES[kind];
  if (!family) return [];
  const things: Thing[] = owned[family.bag] ?? [];
  if (kind === HEROES && unplaced) return deepCopyObj(things.filter(({ enter }) => !enter));

  const sortOf = ({ id }: WornThing) => (family.types ? typeOf(family.types, id) : id);
  const taken = new Set(wornThings(family, worn).map(sortOf));
  // a thing without a row is of no sort, and so in nobody's way
  taken.delete(undefined);
  const isFree = (thing: Thing) => !(kind === TROOPS ? thing.equipIndex : thing.cardPos);
  const fits = ({ id, equipIndex }: Thing) => !equipIndex && Config('equipment')?.[id]?.type === slot;
  const offered = kind === EQUIPMENT && slot ? things.filter(fits) : things;
  return deepCopyObj(offered.filter(thing => isFree(thing) && !taken.has(sortOf(thing))));
}

function wornThings(family: Family, worn: SpareOptions['worn']): readonly WornThing[] {
  if (typeof worn !== 'number') return worn ?? [];
  return family.worn ? kivra.DataMgr.getDataInst('Card')[family.worn](worn) : [];
}

function typeOf(table: keyof Pick<Tables, 'specialty' | 'jewely' | 'soul'>, id: number): number | undefined {
  const row = Config(table)?.[id];
  if (!row) console.log(`${table}表没有这个id`, id);
  return row?.type;
}
