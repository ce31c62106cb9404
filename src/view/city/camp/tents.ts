/*
 * Tells how many tents a camp level allows and how many are free.
 */
import { getBuildDataById } from '../../../helpers/data';
import { Config } from '../../../tables/config';

export const CAMP = 12;

export const tentsAt = (level: number) => Config('magic')?.[level]?.gridlimit ?? 0;

/**
 * Without a camp building, level 1 counts.
 */
export function freeTents(): number {
  const camp = getBuildDataById(CAMP);
  const guests = kivra.NewStore.getData('MagicData').list ?? [];
  return tentsAt(camp ? camp.lv : 1) - guests.length;
}
