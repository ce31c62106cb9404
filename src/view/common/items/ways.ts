import { BUTTON } from '../../../../content/names';
import type { ButtonsortRow } from '../../../../content/tables/main/guide.rows';
import { openFunction } from '../../../helpers/ways/functions';
import { isBtnOpen, showBtnOpenTips } from '../../../helpers/ways/gates';
import { Config } from '../../../tables/config';
import { tabSelling } from '../shops/offers';

/** The functions that an item comes from, open ones first. */
export function waysTo(id: number): ButtonsortRow[] {
  const buttons = Config('buttonsort');
  const ways = (Config('item')?.[id]?.waybutton ?? []).flatMap(button => buttons?.[button] ?? []);
  return ways.sort((one, other) => Number(isBtnOpen(other.id)) - Number(isBtnOpen(one.id)));
}

/** Leads from a popup of an item to a function that it comes from, or tells why that is closed. */
export function follow(way: ButtonsortRow, popup: { close(): void }, item: number): void {
  const tab = way.id === BUTTON.shop ? tabSelling(item) : undefined;
  const closed = [way.id, tab?.btnId ?? way.id].find(id => !isBtnOpen(id));
  if (closed) {
    showBtnOpenTips(closed);
    return;
  }
  popup.close();
  openFunction(way.id, tab && { chooseNum: tab.place });
}
