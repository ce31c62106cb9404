import type { Alliance } from '../../../../content/made/messages';
import type { AlliprotectRow } from '../../../../content/tables/social/legion.rows';
import { dataOf } from '../../../helpers/data';
import { rowWith } from '../../../tables/row_with';

export interface Guard {
  type: number;
  lv: number;
  cfgProtect: AlliprotectRow | undefined;
  /** The fight that goes on, and when the guard can be fought again. */
  cacheData: Alliance.ProtectFight | undefined;
  cdData: Alliance.ProtectRest | undefined;
}

const rowOf = (type: number, lv: number) => rowWith('alliprotect', { type, lv });

/** A guard as the player meets him next: at the level of the fight that goes on, else above all that were beaten. */
function guardOf(type: number): Guard {
  const { allipro, proCache, alliprocd } = kivra.NewStore.getData('protectInfo');
  const passed = Math.max(0, ...(allipro ?? []).filter(({ id }) => id === type).map(({ lv }) => lv));
  const cacheData = dataOf(proCache, 'id', type);
  const next = cacheData?.lv ?? passed + 1;
  const lv = rowOf(type, next) ? next : next - 1;
  return { type, lv, cfgProtect: rowOf(type, lv), cacheData, cdData: dataOf(alliprocd, 'id', type) };
}

export const guards = (): Guard[] => [1, 2, 3].map(guardOf);

/** Of 100; a guard who still stands has some. */
export const healthOf = ({ cacheData }: Guard): number =>
  cacheData ? (cacheData.chcheHp ? Math.max(1, Math.floor(cacheData.chcheHp / 100)) : 0) : 100;
