import { ACTIVITY, BUTTON } from '../../../../content/names';
import { ownRole, running, type Samples } from '../../dev/kit/sample';

const packs = [1831, 1832, 1833].map(recharge => ({ recharge, status: 0, count: 0 }));

export const samples: Samples = {
  active_day_sys: {
    data: { btnId: BUTTON.dailyGift },
    messages: { ...ownRole, ...running(ACTIVITY.dailyGift), MsgDailyGiftInfoRsp: { awdStatus: packs } },
  },
  adgift_sys: {
    messages: ownRole,
    opened: () =>
      kivra.NewStore.dispatchData(Proto_MAP.Activity.MsgLookVideoInfoRsp.id, {
        total: 3,
        count: 1,
        reward: 10,
        status: 0,
      }),
  },
};
