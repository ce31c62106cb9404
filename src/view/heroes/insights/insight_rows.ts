import type { Kaiwu } from '../../../../content/made/messages';
import { rowWith } from '../../../tables/row_with';

/** A school of thought, and what the player has of it. */
export interface Insight {
  id: number;
  record: Kaiwu.Kaiwu | undefined;
}

/** What the levels before and after the next step give. Who has not begun has nothing yet. */
export function levelRows({ id, record }: Insight) {
  const level = record ? record.lv : -1;
  const rowAt = (lv: number) => rowWith('cardsatorllv', { itemid: id, lv });
  return { now: rowAt(level), next: rowAt(level + 1) };
}

/** The ranks to compare: an insight that is not worn shows what wearing it would bring. */
export function rankRows(job: number, { id, record }: Insight) {
  const rank = record?.dressed ? record.rank : 0;
  const compared = !record || record.dressed ? rank + 1 : record.rank;
  const rowAt = (lv: number) => rowWith('cardsatorrank', { job, itemid: id, lv });
  return { now: rowAt(rank), next: rowAt(compared) };
}
