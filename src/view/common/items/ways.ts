import type { ButtonsortRow } from '../../../../content/tables/main/guide.rows';
import { TaskViewNum } from '../../../global/views';
import { isBtnOpen, showBtnOpenTips } from '../../../helpers/ways/gates';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { Config } from '../../../tables/config';

const viewOf = ({ type }: ButtonsortRow): string => (type && TaskViewNum[type]?.viewName) || '';
/** Open, with a view that the game has. */
const leadsOn = (way: ButtonsortRow) => isBtnOpen(way.id) && kivra.ResMgr.hasPref(viewOf(way));

/** The functions that an item comes from, open ones first. */
export function waysTo(id: number): ButtonsortRow[] {
  const buttons = Config('buttonsort');
  const ways = (Config('item')?.[id]?.waybutton ?? []).flatMap(button => buttons?.[button] ?? []);
  return ways.sort((one, other) => Number(leadsOn(other)) - Number(leadsOn(one)));
}

/** Leads from a popup to a function, or tells why that is closed. */
export function follow(way: ButtonsortRow, popup: { close(): void }): void {
  if (!isBtnOpen(way.id)) {
    showBtnOpenTips(way.id);
    return;
  }
  if (!kivra.ViewMgr.isBuilt(viewOf(way))) return;
  popup.close();
  openDesignatedUI(way.type);
}
