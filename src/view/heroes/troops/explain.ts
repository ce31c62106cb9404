import { rowWith } from '../../../tables/row_with';

/** Tells what a troop brings at a level. */
export function explainTroop(itemid: number, level = 1): void {
  const row = rowWith('soldier', { itemid, level });
  if (row) kivra.ViewMgr.showUI('corp_detail_sys', null, 0, row);
}
