import { VIEW } from '../../../../content/names';
import { i18n } from '../../../helpers/i18n';
import { refuse } from '../../../helpers/tell';
import { getCountDownByTimeStamp } from '../../../helpers/time';
import { openFunction } from '../../../helpers/ways/functions';
import { getBtnOpenTips, nextFunction } from '../../../helpers/ways/gates';
import { openDesignatedUI } from '../../../helpers/ways/navigation';

type Click = (btnId: number, openData?: object) => void;

/** Buttons with a handling of their own. */
export const BtnNameId = { AUCTION: 1005, SALARY: 1022, MAIL: 1024, FuncOpen: 1075, AUTOSET: 1106, AUTORUN: 1107 };

/** Runs while this buff lasts cannot be left to themselves. */
const AUTORUN_LOCK = 4;
const AUTORUN_LOCKED = '使用孔明锁不能开启自动跑环';
const MONTH_CARD = {
  text: 1007222,
  sure: 1007229,
  cancel: 1007228,
  sureView: VIEW.rechargeWheel,
  cancelView: VIEW.bag,
};

export const commonClick: Click = openFunction;

const clicks: Record<number, Click | undefined> = {
  [BtnNameId.SALARY]: () => kivra.Net.request(Proto_MAP.Role.MsgGetAlmsRwdReq),

  /** Tells what opens next, and when. */
  [BtnNameId.FuncOpen]: () => {
    const next = nextFunction();
    if (next) kivra.ViewMgr.showTips(`${next.name}：${getBtnOpenTips(next.id)}`);
  },

  [BtnNameId.AUTORUN]: () => {
    if (kivra.NewStore.getData('diceBuffData').list?.some(({ id }) => id === AUTORUN_LOCK)) {
      refuse(AUTORUN_LOCKED);
    } else kivra.Net.request(Proto_MAP.Dice.MsgChangeAutoRunReq, { id: OpenAutoRun ? 0 : 1 });
  },

  /** Needs the month card. */
  [BtnNameId.AUTOSET]: (btnId, openData) => {
    if (getCountDownByTimeStamp(kivra.NewStore.getData('monthInfo').expired ?? 0) > 0) {
      commonClick(btnId, openData);
      return;
    }
    kivra.ViewMgr.showAlert({
      describe: i18n(MONTH_CARD.text),
      sureText: i18n(MONTH_CARD.sure),
      cancelText: i18n(MONTH_CARD.cancel),
      sureCallback: () => openDesignatedUI(MONTH_CARD.sureView, openData),
      cancelCallback: () => openDesignatedUI(MONTH_CARD.cancelView, openData),
    });
  },
};

export const clickOf = (btnId: number): Click => clicks[btnId] ?? commonClick;
