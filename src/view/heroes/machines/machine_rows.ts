import type { RatedAttributes } from '../../../../content/tables/forms';
import { attributeTexts, type Entry } from '../../../helpers/things/attributes';
import type { Attribute } from '../../../kit/values/attribute_list';
import { rowWith } from '../../../tables/row_with';

export const machines = () => kivra.DataMgr.getDataInst('Mechanism');

export const levelRow = (id: number, level: number) => rowWith('jiguanshulv', { itemid: id, level });
export const starRow = (id: number, star: number) => rowWith('jiguanshustar', { itemid: id, star });
export const linkRow = (type: number, star: number) => rowWith('jiguanshulink', { type, star });

/** Attributes of several things together, each of them once. */
export function merged(...lists: (RatedAttributes | undefined)[]): Entry[] {
  const sums = new Map<number, Entry>();
  for (const [id, value, percent] of lists.flatMap(list => list ?? []))
    sums.set(id, [id, value + (sums.get(id)?.[1] ?? 0), percent]);
  return [...sums.values()];
}

export const texts = (entries: readonly Entry[]): Attribute[] => entries.map(entry => attributeTexts(entry));
