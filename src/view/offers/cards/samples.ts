/*
 * Feeds the month card view sample messages in which the plain card runs and the super one is not
 * bought.
 */
import { ACTIVITY } from '../../../../content/names';
import { DAY } from '../../../../content/rules/time';
import { now, ownRole, running, type Samples } from '../../dev/kit/sample';

/**
 * monEnd and expired both take it, so the two agree.
 */
const end = now + 29 * DAY;

export const samples: Samples = {
  active_month_sys: {
    messages: {
      ...ownRole,
      ...running(ACTIVITY.monthCard),
      MsgMonthCardInfoRsp: { monBuy: 1, monEnd: end, expired: end, monStatus: 1, superBuy: 0, superStatus: 0 },
    },
  },
};
