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

const chosen = [20_121, 1117, 1019, 1006, 1162, 1005, 1010, 1043, 1007, 1014, 1002, 1009, 1027, 1001].map(
  (id, place) => ({ reward: [{ id, count: 20 }], status: Number(place % 5 === 3) }),
);
const tiers = [1, 2, 4, 7].map((count, place) => ({
  pos: place + 1,
  count,
  i18n: ['一等奖', '二等奖', '三等奖', '四等奖'][place],
  list: [...rods.slice(0, 4 + 2 * place)],
}));
const wished = (rate: number, ...ids: number[]) => ids.map(id => ({ id, count: 20, rate }));
/** Of each grade four sets. */
const sets = [
  [20_121, 31_601, 34_602, 36_601].map(id => wished(100, id)),
  [1117, 2016, 2017, 36_501].map(id => wished(200, id, 1019)),
  [1144, 1006, 1007, 1162].map(id => wished(500, id, 1003, 1005)),
  [1002, 1010, 1014, 1043].map(id => wished(2000, id, 1009, 1027, 1001)),
];
const wishes = { rwdOptional: [1, 2, 3, 4].map(quality => ({ quality, type: 1 })), lucknum: 32 };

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
  common_hatch_sys: {
    messages: {
      ...during(ACTIVITY.hatching),
      MsgDrawCardInfoRsp: { lowTimes: 0, drawCD: 0, cLowTimes: 0, fLowTimes: 43 },
    },
  },
  common_hatch_unit: { rows: [5, 4].map(quality => ({ id: 20_103, count: 20, quality })) },
  consumer_choice_pop: {
    data: { tiers },
    before() {
      globalThis.ConsumerChoose = { 1: [0], 2: [1, 2], 3: [0, 5] };
    },
  },
  consumer_choice2_unit: { rows: [true, false].map(isChosen => ({ ...rods[0], isChosen, choose() {} })) },
  consumer_choice3_unit: { rows: tiers },
  consumer_choice_sys: {
    messages: {
      ...during(ACTIVITY.choice),
      MsgChoiceRwdInfoRsp: { status: 1, count: 6, rewardList: chosen },
    },
    opened: view => view.ring.stopOn(5),
  },
  lucky_draw_sys: {
    messages: {
      ...during(ACTIVITY.luckyDraw),
      MsgLuckInfoRsp: {
        count: 15,
        costCount: 12,
        free: 0,
        times: 13,
        rwdStatus: [5, 10, 20, 50].map((cond, place) => ({ cond, status: [2, 1, 0, 0][place] })),
      },
    },
    opened: view => view.ring.stopOn(5),
  },
  lucky_recharge_sys: {
    messages: { ...during(ACTIVITY.luckyRecharge), MsgRebateUpdate: { recharge: 98, rateGlod: 980, rate: 0 } },
  },
  monthmid_chance_unit: { rows: sets[1][0] },
  monthmid_prize_unit: { rows: sets[1][0] },
  monthmid_select_unit: { rows: [true, false].map(clickNow => ({ name: '甲选', clickNow, clickBack() {} })) },
  monthmid_turnsel_sys: { data: { reward: sets }, messages: { MsgOptionalInfoRsp: wishes } },
  monthmid_turnsel_unit: {
    rows: sets,
    before() {
      globalThis.SelectTurnTtype = [1, 2, 3, 4].map(quality => ({ quality, type: 1 }));
    },
  },
  monthmid_turntable_sys: { messages: { ...during(ACTIVITY.wishes), MsgOptionalInfoRsp: wishes } },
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
