/*
 * Chooses what a click on a button does: an entry of its own in the table, else the general way of
 * opening a function.
 */
import { BUTTON } from '../../../../content/names';
import { openFunction } from '../../../helpers/ways/functions';
import { getBtnOpenTips, nextFunction } from '../../../helpers/ways/gates';

type Click = (btnId: number, openData?: object) => void;

export const commonClick: Click = openFunction;

const clicks: Record<number, Click | undefined> = {
  [BUTTON.salary]: () => kivra.Net.request(Proto_MAP.Role.MsgGetAlmsRwdReq),

  /** Tells what opens next, and when. */
  [BUTTON.nextFunction]: () => {
    const next = nextFunction();
    // No tip appears when nextFunction() finds nothing.
    if (next) kivra.ViewMgr.showTips(`${next.name}：${getBtnOpenTips(next.id)}`);
  },
};

export const clickOf = (btnId: number): Click => clicks[btnId] ?? commonClick;
