import type { ButtonsortRow } from '../../../../content/tables/main/guide.rows';
import { isBtnOpen, showBtnOpenTips } from '../../../helpers/ways/gates';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { Config } from '../../../tables/config';

/** The functions that an item comes from, open ones first. */
export function waysTo(id: number): ButtonsortRow[] {
  const buttons = Config('buttonsort');
  const ways = (Config('item')?.[id]?.waybutton ?? []).flatMap(button => buttons?.[button] ?? []);
  return ways.sort((one, other) => Number(isBtnOpen(other.id)) - Number(isBtnOpen(one.id)));
}

/** Leads from a popup to a function, or tells why that is closed. */
export function follow({ id, type }: ButtonsortRow, popup: { close(): void }): void {
  if (!isBtnOpen(id)) {
    showBtnOpenTips(id);
    return;
  }
  popup.close();
  openDesignatedUI(type ?? 0);
}
