import { dataOf } from '../../../helpers/data';
import type { ActivityConfig } from './activity_configs';

type Id = number | string;
type Rows = readonly ActivityConfig[];

/** The rows with this value at this place of `cond`. Screens know rules by their names: see `rulesOf`. */
export const getActCfgsAtCond = (value: Id, index: number, rows: Rows = []): ActivityConfig[] =>
  rows.filter(({ cond }) => String(cond[index]) === String(value));

export const getActCfgsAtConds = (values: readonly Id[], index: number, rows?: Rows): ActivityConfig[] =>
  values.flatMap(value => getActCfgsAtCond(value, index, rows));

export const getActCfgAtKey = (key: Id, rows?: Rows): ActivityConfig | undefined => dataOf(rows, 'key', key);
