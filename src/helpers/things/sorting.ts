import type { GearRecord } from '../../global/attributes';
import { READY } from '../../global/rewards';
import { Config } from '../../tables/config';

type Comparator<T> = (a: T, b: T) => number;
/** A field, and whether its highest value comes first. */
type Order<T> = readonly [field: keyof T & string, falling: boolean];

/** What the scores of ornaments and silk bags are asked for with. */
const ATTACK = 2;

// ---- comparators

/** By one weight after the other, the heavier first. */
export function byWeights<T>(...weights: ((each: T) => number)[]): Comparator<T> {
  return (a, b) => {
    for (const weigh of weights) {
      const difference = weigh(b) - weigh(a);
      if (difference) return difference;
    }
    return 0;
  };
}

/** Truth values count 1 and 0; what is missing counts 0 too. */
const toWeight = (value: unknown) => Math.floor(Number(value ?? 0)) || 0;

/** By one field or by several in turn. */
export function sortCallFunc<T>(orders: Order<T> | readonly Order<T>[]): Comparator<T> {
  const list = (typeof orders[0] === 'string' ? [orders] : orders) as readonly Order<T>[];
  return byWeights(
    ...list.map(
      ([field, falling]) =>
        (each: T) =>
          toWeight(each[field]) * (falling ? 1 : -1),
    ),
  );
}

export function maxToMinSort<T>(...fields: (keyof T & string)[]): Comparator<T> {
  return sortCallFunc<T>(fields.map(field => [field, true]));
}

export function minToMaxSort<T>(...fields: (keyof T & string)[]): Comparator<T> {
  return sortCallFunc<T>(fields.map(field => [field, false]));
}

/** What has no status first, then what can be claimed. */
export function sortDatasStatus(list: { status?: number; needNum?: number }[]): void {
  list.sort(
    byWeights(
      ({ status }) => Number(status === undefined),
      ({ status }) => Number(status === READY),
      ({ status = 0 }) => -status,
      ({ needNum = 0 }) => -needNum,
    ),
  );
}

/** Gear of the best quality first, then by its own weights. */
function byQuality(...weights: ((gear: GearRecord) => number)[]): Comparator<GearRecord> {
  const item = ({ id }: GearRecord) => Config('item')?.[id];
  const compare = byWeights<GearRecord>(
    gear => item(gear)?.quality ?? 0,
    ...weights,
    ({ id }) => id,
  );
  return (a, b) => (item(a) && item(b) ? compare(a, b) : 0);
}

export const sortEquipFunc = byQuality(
  ({ streng = 0 }) => streng,
  ({ refine = 0 }) => refine,
);

export const sortErnamentFunc = byQuality(
  gear => kivra.DataMgr.getDataInst('Card').getErnamentScore(gear),
  ({ lv = 0 }) => lv,
);

export const sortSlikBagFunc = byQuality(
  gear => kivra.DataMgr.getDataInst('Card').getSkilBagData(gear, ATTACK) ?? 0,
  ({ lv = 0 }) => lv,
);

// ---- places in a list

export function swapArray<T>(list: T[], a: number, b: number): T[] {
  [list[a], list[b]] = [list[b], list[a]];
  return list;
}

/** Hands over the first element and drops it, until there is none or the function gives true. */
export function cyclicArrayExecuteFunc<T>(list: T[], call: (first: T, index: number) => unknown): void {
  while (list.length && call(list[0], 0) !== true) list.shift();
}

// ---- random

export function getMathRandomNum(n: number): number {
  return Math.random() * n;
}

/** A random number from low up to, but not including, high. */
export function getMathAreaNum(low: number, high: number): number {
  return low + getMathRandomNum(high - low);
}

/** A random whole number from low up to, but not including, high. */
export function getMathFloorArenaNum(low: number, high: number): number {
  return Math.floor(getMathAreaNum(low, high));
}

/** The numbers below n, shuffled. */
export function getRanList(n: number): number[] {
  const order = [0];
  for (let i = 1; i < n; i++) order.splice(getMathFloorArenaNum(0, i + 1), 0, i);
  return order;
}

/** Some elements, none twice; the list itself when it has no more. */
export function randomArrAtArr<T>(list: T[], count: number): T[] | undefined {
  if (!list.length || !count) return undefined;
  if (list.length <= count) return list;
  return getRanList(list.length)
    .slice(0, count)
    .map(i => list[i]);
}

// ---- bits, the lowest first

export function splitBit(value: number): number[] {
  return Array.from(value.toString(2), Number).reverse();
}

export function converToBit(bits: readonly number[]): number {
  return bits.reduceRight((value, bit) => value * 2 + bit, 0);
}
