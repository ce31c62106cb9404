import { ACTIVITY } from '../../../../content/names';
import { ownRole, running, type Samples } from '../../dev/kit/sample';

const during = (actId: number) => ({ ...ownRole, ...running(actId) });

const rods = [1162, 1006, 1117, 1005, 1112, 1002, 1144, 1008, 1027, 1010, 1043, 1014].map(id => ({ id, count: 15 }));
const luck = {
  rwdList: [...rods, { id: 20_119, count: 20 }],
  rwdStatus: [2, 1, 0, 0].map(status => ({ status })),
  lucknum: 460,
};
const winners = ['白马听风', '醉卧沙场', '江东第一才子周公瑾'].map((name, place) => ({
  name,
  reward: [{ id: 1, count: 6432 / (place + 1) }],
}));

export const samples: Samples = {
  abacus_reward_sys: { data: { reward: [20_119, 20_120, 1250].map(id => ({ id, count: 20 })) } },
  abacus_reward_unit: { rows: rods.slice(0, 3) },
  abacus_shop_sys: {
    data: { oneLuck: 10 },
    messages: {
      ...during(ACTIVITY.abacus),
      MsgRuyiInfoRsp: luck,
      MsgMallBuyInfoRsp: { list: [{ id: 2_701_144, count: 2 }] },
    },
  },
  abacus_sys: {
    messages: { ...during(ACTIVITY.abacus), MsgRuyiInfoRsp: luck },
    opened: view => view.ring.stopOn(4),
  },
  lucky_draw_sys: {
    messages: {
      ...during(ACTIVITY.luckyDraw),
      MsgLuckInfoRsp: {
        ...{ count: 15, costCount: 12, free: 0, times: 13 },
        rwdStatus: [5, 10, 20, 50].map((cond, place) => ({ cond, status: [2, 1, 0, 0][place] })),
      },
    },
    opened: view => view.ring.stopOn(5),
  },
  lucky_recharge_sys: {
    messages: { ...during(ACTIVITY.luckyRecharge), MsgRebateUpdate: { recharge: 98, rateGlod: 980, rate: 0 } },
  },
  pool_turntable2_unit: { rows: winners },
  pool_turntable_sys: {
    messages: {
      ...during(ACTIVITY.weekend),
      MsgLuckWeekendRsp: { first: true, jackpot: 128_640, logData: winners },
    },
    opened: view => view.ring.stopOn(5),
  },
  recharge_turntable_sys: {
    messages: { ...during(ACTIVITY.payWheel), MsgWeekendLuckDrawRsp: { recharge: 105, count: 3 } },
    opened: view => view.ring.stopOn(5),
  },
};
