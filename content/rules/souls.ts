import { ITEM } from '../names';
import type { SoullvRow } from '../tables/gear/gear.rows';
import type { GearRecord, ReadTable } from './gear';

/** Experience that one essence gives. */
export const essenceExperience = (read: ReadTable): number => read('item')?.[ITEM.soulEssence]?.effectvalue?.[0] ?? 0;

/** The steps of all souls that are as good as this one, from the first level up. */
function stepsOf(read: ReadTable, { id }: GearRecord): SoullvRow[] {
  const quality = read('soul')?.[id]?.quality;
  return Object.values(read('soullv') ?? {}).filter(row => row.quality === quality);
}

/** What a war soul has reached, and where the next level begins. */
export const soulStep = (read: ReadTable, soul: GearRecord): SoullvRow | undefined =>
  stepsOf(read, soul).find(({ level }) => level === Math.max(soul.lv ?? 1, 1));

/** All the experience that a soul has ever got. */
export const soulExperience = (read: ReadTable, soul: GearRecord & { exp?: number }): number =>
  (soulStep(read, soul)?.lowexp ?? 0) + (soul.exp ?? 0);

/** The step that a soul stands on with so much experience in all. */
export const soulStepAt = (read: ReadTable, soul: GearRecord, experience: number): SoullvRow | undefined =>
  stepsOf(read, soul).findLast(({ lowexp = 0 }) => lowexp <= experience);
