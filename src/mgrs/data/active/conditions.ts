import { dataOf } from '../../../helpers/data';
import type { ActivityConfig } from './activity_configs';

type Id = number | string;
type Rows = readonly ActivityConfig[];

/** The rows with this value at this place of `cond`. */
export const getActCfgsAtCond = (value: Id, index: number, rows: Rows = []): ActivityConfig[] =>
  rows.filter(({ cond }) => String(cond[index]) === String(value));

export const getActCfgsAtConds = (values: readonly Id[], index: number, rows?: Rows): ActivityConfig[] =>
  values.flatMap(value => getActCfgsAtCond(value, index, rows));

/** The rules of an activity: all, or those of a kind, which stands first in their conditions. None before they have come. */
export function rulesOf(actId: number, kind?: Id): ActivityConfig[] {
  const { data = [] } = kivra.DataMgr.getDataInst('Active').getActCacheCfgsById(actId);
  return kind === undefined ? data : getActCfgsAtCond(kind, 0, data);
}

export const getActCfgAtKey = (key: Id, rows?: Rows): ActivityConfig | undefined => dataOf(rows, 'key', key);
