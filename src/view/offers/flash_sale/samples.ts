import { ACTIVITY } from '../../../../content/names';
import { ownRole, running, type Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  act_quick_gift_sys: {
    messages: {
      ...ownRole,
      ...running(ACTIVITY.flashSale),
      MsgActSeckillRwdInfoRsp: { onceStatus: 0, list: [1, 2, 3].map(pos => ({ pos, status: 0 })) },
    },
  },
};
