import type { Attributes, RatedAttributes, StepAttributes } from '../tables/forms';
import type { SoulRow, SpecialtyRow, WeaponRow } from '../tables/gear/gear.rows';
import type { Tables } from '../tables/rows';
import { type Attribute, times, WHOLE } from './attributes';

/** A table as its reader has it: the client from an archive, the world from its files. */
export type ReadTable = <Name extends keyof Tables>(name: Name) => Record<string, Tables[Name]> | null;

/** Gear of any kind, with the steps it was raised by. */
export interface GearRecord {
  id: number;
  /** Position of the hero who wears it. */
  cardPos?: number;
  /** Slot, from 1. */
  equipIndex?: number;
  lv?: number;
  rank?: number;
  star?: number;
  refine?: number;
  streng?: number;
  pour?: number;
  /** Takes the place of the set that its row names. */
  suit?: number;
  lithosList?: { type: number; level: number }[];
  /** Begins with the level of sublimation. */
  attr?: number[];
  randomAttr?: RandomLine[];
}

/** What an item has that was never raised, and that nobody wears. */
export const UNRAISED = {
  cardPos: 0,
  equipIndex: 0,
  lv: 1,
  exp: 0,
  rank: 0,
  refine: 0,
  star: 0,
  streng: 0,
  pour: 0,
  suit: 0,
  upCount: 0,
  clCount: 0,
};

/** An attribute that luck has given. */
interface RandomLine {
  /** Row of its range. */
  id?: number;
  type: number;
  value: number;
  percent: number;
}

/** Any list of attributes: what follows the value may be missing. */
type Listed = readonly (readonly number[])[];

const valueIn = (list: Listed, attribute: number) => list.find(([id]) => id === attribute)?.[1] ?? 0;
const sumIn = (lists: readonly Listed[], attribute: number) =>
  lists.reduce((sum, list) => sum + valueIn(list, attribute), 0);

// ---- equipment

export function gemRow(read: ReadTable, type: number, level: number) {
  return Object.values(read('gem') ?? {}).find(row => row.type === type && row.lv === level);
}

/** Everything that a piece of equipment gives. Of the bonuses for refining only the last one reached counts. */
export function equipmentGains(read: ReadTable, piece: GearRecord): Attributes {
  const { id, streng = 0, refine = 0, pour = 0, lithosList = [] } = piece;
  const row = read('equipment')?.[id];
  if (!row) return [];
  const bonus = row.refinelvattr?.findLast(([threshold]) => threshold <= refine);
  const parts: Listed = [
    ...times(row.lvattr, streng),
    ...(row.initial ?? []),
    ...times(row.refineattr, refine),
    ...times(row.irrigateattr, pour),
    ...lithosList.flatMap(({ type, level }) => gemRow(read, type, level)?.attr?.slice(0, 1) ?? []),
    ...(bonus ? [bonus.slice(1)] : []),
  ];
  const totals = new Map<Attribute, number>();
  for (const [attribute, value] of parts) totals.set(attribute, (totals.get(attribute) ?? 0) + value);
  return [...totals];
}

// ---- ornaments and silk bags

export function ornamentGains({ initial = [], lvattr = [] }: SpecialtyRow = {}, level = 1): RatedAttributes {
  const steps = Math.max(level, 1) - 1;
  return initial.map(([id, value, percent], place) => [id, value + steps * (lvattr[place]?.[1] ?? 0), percent]);
}

// ---- mounts and divine weapons

/** Everything that a mount or a divine weapon gives to a hero, but for its sublimation. */
export function mountGains(row: WeaponRow = {}, piece: GearRecord, wearer?: number): Attributes {
  const { lv = 0, rank = 0, star = 0, refine = 0 } = piece;
  const isLinked = wearer !== undefined && row.linkcard?.includes(wearer);
  const flat = [times(row.lvattr, rank), times(row.cultureattr, lv), times(row.starattr, star)];
  const shares = [
    times(row.refineattr, refine),
    lastReached(row.talent, rank),
    lastReached(row.char, rank),
    (isLinked && row.linkattr) || [],
  ];
  return (row.initial ?? []).map(([attribute, value]) => [
    attribute,
    Math.floor(((value + sumIn(flat, attribute)) * (WHOLE + sumIn(shares, attribute))) / WHOLE),
  ]);
}

/** The last step up to a rank; it takes the place of those before it. */
export function lastReached(steps: StepAttributes = [], rank: number): RatedAttributes {
  const next = steps.findIndex(([threshold]) => threshold > rank);
  const step = steps[(next < 0 ? steps.length : next) - 1];
  return step ? [step.slice(1) as RatedAttributes[number]] : [];
}

/** How far a rank lets the culture go: the step that it has reached, and the next one, which after the last is the same. */
export function cultureSteps({ upranklimit = [] }: WeaponRow = {}, rank = 0) {
  const now = upranklimit.findLast(([needed]) => needed <= rank);
  return { now, next: upranklimit.find(([needed]) => needed > rank) ?? now };
}

export const cultureCap = (row: WeaponRow | undefined, rank = 0): number => cultureSteps(row, rank).now?.[1] ?? 0;

export const sublimation = ({ attr }: Pick<GearRecord, 'attr'>) => attr?.[0] ?? 0;

// ---- what luck adds to war souls, trigrams and advisers

export const randomGains = ({ randomAttr = [] }: Pick<GearRecord, 'randomAttr'>): RatedAttributes =>
  randomAttr.map(({ type, value, percent }) => [type, value, percent as 0 | 1]);

/** What a war soul gives by its level. */
export function soulGains({ initial = [], lvattr = [] }: SoulRow = {}, level = 1): Attributes {
  return initial.slice(0, 1).map(([id, value]) => [id, value + (lvattr[0]?.[1] ?? 0) * (Math.max(level, 1) - 1)]);
}

/** What a good one gives as well from a later level on. */
export const soulLaterGains = ({ newattr = [], newattrlv = 0 }: SoulRow = {}, level = 1): RatedAttributes =>
  level >= newattrlv ? newattr : [];

// ---- one piece in the place of another

/** Steps that cost the same for every piece of a type. */
const HANDED_ON: Record<string, readonly ('streng' | 'refine' | 'pour' | 'lv' | 'rank')[]> = {
  EQUIPMENT: ['streng', 'refine', 'pour'],
  ORNAMENT1: ['lv'],
  ORNAMENT2: ['lv'],
  WEAPON: ['rank', 'refine'],
  MOUNT: ['rank', 'refine'],
};

/** Who puts on another piece goes on where the former one stood: both change every step of which that one has more. */
export function handOver(read: ReadTable, former: GearRecord, next: GearRecord): void {
  const steps = HANDED_ON[read('item')?.[next.id]?.type ?? ''];
  if (!steps) return;
  const isMore = (one = 0, other = 0) => one > other;
  for (const step of steps) {
    if (isMore(former[step], next[step])) [former[step], next[step]] = [next[step], former[step]];
  }
  if (isMore(sublimation(former), sublimation(next))) [former.attr, next.attr] = [next.attr, former.attr];
  for (const gem of next.lithosList ?? []) {
    const other = former.lithosList?.find(({ type }) => type === gem.type);
    if (other && isMore(other.level, gem.level)) [other.level, gem.level] = [gem.level, other.level];
  }
}
