/*
 * Sample content for views and list rows, keyed by the name of the component. Rows feed the units
 * of lists, data is what a view is opened with, and messages stand for what the server has sent.
 * The constants above the table are shared between entries, so a change to one of them shows in
 * several views. Some entries also have a hook: before fills a global, and opened places the light
 * of a ring.
 */
import { ACTIVITY, CURRENCY, GEAR, ITEM } from '../../../../content/names';
import { ownRole, running, type Samples } from '../../dev/kit/sample';

/**
 * Gives the messages of the player's own role and those that running makes for the activity. It is
 * spread first in each entry, so a message listed after it wins over one of the same name.
 */
const during = (actId: number) => ({ ...ownRole, ...running(actId) });

/**
 * Twelve things, 15 of each. Other samples take slices of this list, the longest being ten.
 */
const rods = [
  ITEM.diviningSticks,
  ITEM.darkIron,
  ITEM.eliteOrder,
  ITEM.refiningStone,
  ITEM.scholarCard,
  ITEM.rankPill,
  ITEM.starJade,
  ITEM.jadeSand,
  ITEM.soulSand,
  ITEM.swordStone,
  ITEM.soulEssence,
  ITEM.halter,
].map(id => ({ id, count: 15 }));
/**
 * Thirteen prizes: the twelve above and one more.
 */
const luck = {
  rwdList: [...rods, { id: ITEM.liuBeiToken, count: 20 }],
  rwdStatus: [2, 1, 0, 0].map(status => ({ status })),
  lucknum: 460,
};
/**
 * The amounts are 6432, 3216 and 2144, and the third name is much longer than the others.
 * pool_turntable_sys turns the order round, so there the third comes first.
 */
const winners = ['白马听风', '醉卧沙场', '江东第一才子周公瑾'].map((name, place) => ({
  name,
  reward: [{ id: CURRENCY.gold, count: 6432 / (place + 1) }],
}));

/**
 * Fourteen prizes, of which those at places 3, 8 and 13 have status 1 and the rest 0.
 */
const chosen = [
  ITEM.zhouYuToken,
  ITEM.eliteOrder,
  ITEM.recruitOrder,
  ITEM.darkIron,
  ITEM.diviningSticks,
  ITEM.refiningStone,
  ITEM.swordStone,
  ITEM.soulEssence,
  ITEM.quenchingOil,
  ITEM.halter,
  ITEM.rankPill,
  ITEM.goldThread,
  ITEM.soulSand,
  ITEM.martialNotes,
].map((id, place) => ({ reward: [{ id, count: 20 }], status: Number(place % 5 === 3) }));
/**
 * The lists grow with the tier: 4, 6, 8 and 10 things. Positions count from 1.
 */
const tiers = [1, 2, 4, 7].map((count, place) => ({
  pos: place + 1,
  count,
  i18n: ['一等奖', '二等奖', '三等奖', '四等奖'][place],
  list: [...rods.slice(0, 4 + 2 * place)],
}));
/**
 * The rate belongs to each id and not to the set as a whole. One set of each grade below adds up
 * to 100 + 2 × 200 + 3 × 500 + 4 × 2000 = 10000.
 */
const wished = (rate: number, ...ids: number[]) => ids.map(id => ({ id, count: 20, rate }));
/** Of each grade four sets. */
const sets = [
  [ITEM.zhouYuToken, GEAR.qilinSword, GEAR.skyHalberd, GEAR.dragonSoul].map(id => wished(100, id)),
  [ITEM.eliteOrder, ITEM.orangeGearChoice, ITEM.weaponChoice, GEAR.tigerSoul].map(id =>
    wished(200, id, ITEM.recruitOrder),
  ),
  [ITEM.starJade, ITEM.darkIron, ITEM.quenchingOil, ITEM.diviningSticks].map(id =>
    wished(500, id, ITEM.breakthroughPill, ITEM.refiningStone),
  ),
  [ITEM.rankPill, ITEM.swordStone, ITEM.halter, ITEM.soulEssence].map(id =>
    wished(2000, id, ITEM.goldThread, ITEM.soulSand, ITEM.martialNotes),
  ),
];
/**
 * One choice for each of the four grades, all of type 1.
 */
const wishes = { rwdOptional: [1, 2, 3, 4].map(quality => ({ quality, type: 1 })), lucknum: 32 };

export const samples: Samples = {
  abacus_reward_sys: {
    data: { reward: [ITEM.liuBeiToken, ITEM.caoCaoToken, ITEM.royalOrder].map(id => ({ id, count: 20 })) },
  },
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
  common_hatch_unit: { rows: [5, 4].map(quality => ({ id: ITEM.zhugeLiangToken, count: 20, quality })) },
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
    // The global gets the same pairs of quality and type as wishes, in an array of its own.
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
