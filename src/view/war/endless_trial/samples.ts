import type { Common, Replies } from '../../../../content/made/messages';
import { ACTIVITY, CURRENCY, HERO, ITEM } from '../../../../content/names';
import { OWN_ID, ownRole, running, type Samples } from '../../dev/kit/sample';
import { sampleTeam } from '../../heroes/team/sample_team';

const HEROES: [name: string, imageId: number, left: number][] = [
  ['白马听风', HERO.ownSpear, 92],
  ['吕布', HERO.lvBu, 78],
  ['赵云', HERO.zhaoYun, 100],
  ['关羽', HERO.guanYu, 61],
  ['黄忠', HERO.huangZhong, 30],
  ['诸葛亮', HERO.zhugeLiang, 0],
];
const LEADERS: [name: string, head: number, floors: number][] = [
  ['醉卧沙场', HERO.guanYu, 58],
  ['韦孤城', HERO.caoCao, 52],
  ['何惊鸿', HERO.liuBei, 49],
  ['司马长歌', HERO.zhangFei, 47],
  ['千钧', HERO.huangZhong, 44],
  ['小楼听雨', HERO.sunCe, 41],
  ['白马听风', HERO.ownSpear, 36],
  ['李长风', HERO.luXun, 35],
];
const list = LEADERS.map(
  ([name, head, floors], place): Common.RankEntry => ({
    roleId: head === HERO.ownSpear ? OWN_ID : place + 1,
    name,
    aname: '龙骧营',
    head,
    lv: 93,
    allipos: 0,
    title: 0,
    outfit: 0,
    type: 112,
    rankValue: [floors],
    point: 0,
    rank: place + 1,
  }),
);

/** Of all floors of the month. */
const TOTAL = 113;
function before(): void {
  kivra.NewStore.getData('rankInfo')[TOTAL] = list.map(entry => ({ ...entry, rankValue: [8 * entry.rankValue![0]] }));
}

const messages: Partial<Replies> = {
  ...ownRole,
  ...sampleTeam,
  ...running(ACTIVITY.endlessDay, ACTIVITY.endlessTrial),
  MsgEndLessInfoRsp: {
    passLv: 36,
    totalPassLv: 412,
    count: 16,
    dailyStatus: 0,
    selfList: HEROES.map(([, , left], place) => ({ info: [place + 1, left, 100] })),
    ownGroup: HEROES.map(([name, imageId], place) => ({ pos: place + 1, name, imageId })),
    statusList: [50, 100, 200, 350, 500, 700, 900, 1200, 1500, 2000].map((cond, place) => ({
      key: place + 1,
      cond,
      status: cond > 412 ? 0 : place < 3 ? 2 : 1,
    })),
  },
  MsgGetRankListRsp: { type: 112, list },
  MsgRankRewardRsp: {
    actId: ACTIVITY.endlessTrial,
    list: [10, 20, 30, 40].map((key, place) => ({ key, state: [2, 2, 1, 0][place] })),
  },
};
const reward = [
  { id: ITEM.woodenGear, count: 60 },
  { id: ITEM.machinePlan, count: 3 },
  { id: CURRENCY.treasureCoin, count: 30 },
];
const climber = { name: '赵云', imageId: HERO.zhaoYun, nowHp: 80, maxHp: 100 };
const floor = { reward, allCount: 30, nowCount: 36, claim() {} };

export const samples: Samples = {
  endless_trial_sys: { messages, before },
  endless_trial_unit: { rows: [climber, { ...climber, nowHp: 20 }, { ...climber, nowHp: 0 }, {}] },
  endless_change_unit: { messages },
  endless_rank_unit: { messages, before },
  endless_rank2_unit: { rows: list },
  endless_rank3_unit: {
    rows: [
      { ranks: [1, 1], reward },
      { ranks: [4, 10], reward },
    ],
  },
  endless_reward_sys: {
    messages,
    data: {
      list: [
        [1, 1],
        [2, 3],
        [4, 10],
        [11, 9999],
      ].map(ranks => ({ ranks, reward })),
      rank: '我的排名：7',
    },
  },
  endless_reward_unit: { messages },
  endless_reward2_unit: { rows: [2, 1, 0].map(state => ({ ...floor, state })) },
};
