import { ACTIVITY } from '../../../../content/names';
import { ownRole, running, type Samples } from '../../dev/kit/sample';

const end = Math.floor(Date.now() / 1000) + 29 * 86_400;

export const samples: Samples = {
  active_month_sys: {
    messages: {
      ...ownRole,
      ...running(ACTIVITY.monthCard),
      MsgMonthCardInfoRsp: { monBuy: 1, monEnd: end, expired: end, monStatus: 1, superBuy: 0, superStatus: 0 },
    },
  },
};
