import type { Common, Replies } from '../../../../content/made/messages';
import { ACTIVITY, CURRENCY, HERO, ITEM } from '../../../../content/names';
import { farStage, OWN_ID, ownRole, running, type Samples } from '../../dev/kit/sample';
import { sampleTeam } from '../../heroes/team/sample_team';

const LEADERS: [name: string, aname: string, head: number, level: number][] = [
  ['醉卧沙场', '龙骧营', HERO.guanYu, 93],
  ['韦孤城', '虎豹骑', HERO.caoCao, 90],
  ['何惊鸿', '陷阵营', HERO.liuBei, 89],
  ['白马听风', '', HERO.ownSpear, 66],
];
const list = LEADERS.map(
  ([name, aname, head, lv], place): Common.RankEntry => ({
    roleId: name === '白马听风' ? OWN_ID : place + 1,
    name,
    aname,
    head,
    lv,
    allipos: 0,
    title: 0,
    outfit: 0,
    type: 105,
    rankValue: [lv],
    point: 0,
    rank: place + 1,
  }),
);

const actId = ACTIVITY.levelRush;
const messages: Partial<Replies> = {
  ...ownRole,
  ...sampleTeam,
  ...farStage,
  ...running(ACTIVITY.levelRush, ACTIVITY.stageRush, ACTIVITY.arenaRush),
  MsgGetRankListRsp: { type: 105, list },
  MsgRankRewardRsp: { actId, list: [20, 30, 40].map((key, place) => ({ key, state: place ? 1 : 2 })) },
};

const prizes = [
  [
    { id: ITEM.guanYuToken, count: 25 },
    { id: ITEM.recruitOrder, count: 12 },
    { id: CURRENCY.gold, count: 300 },
  ],
  [{ id: CURRENCY.gold, count: 200 }],
];
const place = { place: 2, range: '', entry: list[1], fact: '爵位', value: '扬武将军·十', prizes };
const items = [
  { id: ITEM.rankPill, count: 60 },
  { id: ITEM.refiningStone, count: 60 },
];
const offer = { items, full: 100, price: 50, limit: 2, buy() {} };
const goal = { items, value: 66, goal: 61, claim() {} };

export const samples: Samples = {
  common_rush_sys: { messages },
  rush_rank_sys: { messages },
  rush_rank_unit: {
    rows: [place, { ...place, place: 3, entry: undefined }, { ...place, place: 0, range: '第4–10名' }],
  },
  rush_reward_sys: { messages },
  rush_reward_unit: { rows: [1, 0, 2].map(status => ({ ...goal, title: '爵位达到都尉·一', status })) },
  rush_limited_sys: {
    messages,
    opened: () =>
      kivra.NewStore.dispatchData(Proto_MAP.Activity.MsgLimiBuyRsp.id, { actId, list: [{ key: 23, count: 2 }] }),
  },
  rush_limited_unit: {
    rows: [2, 0, 0].map((count, day) => ({ ...offer, count, day: day + 1, closed: day < 2 ? undefined : '第3天起' })),
  },
};
