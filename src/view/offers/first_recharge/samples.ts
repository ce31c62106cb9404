import { ACTIVITY } from '../../../../content/names';
import { ownRole, running, type Samples } from '../../dev/kit/sample';

const first = { ...ownRole, ...running(ACTIVITY.firstRecharge) };

export const samples: Samples = {
  first_btn_unit: {
    rows: ['初露锋芒', '崭露头角'].map((name, place) => ({ name, btnPrice: 6 + 24 * place, clickBack() {} })),
  },
  first_pay2_sys: {
    messages: { ...first, MsgNewRechargeInfoRsp: { recharge: 36, status: [2, 2, 2, 1, 0, 0, 0, 0, 0] } },
  },
  first_pay_sys: {
    messages: { ...first, MsgNewRechargeInfoRsp: { recharge: 0, status: [0, 0, 0, 0, 0, 0, 0, 0, 0] } },
  },
};
