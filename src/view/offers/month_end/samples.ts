import type { Common, Replies } from '../../../../content/made/messages';
import { ACTIVITY, BUTTON, HERO, ITEM } from '../../../../content/names';
import { OWN_ID, ownRole, running, type Samples } from '../../dev/kit/sample';
import { sampleTeam } from '../../heroes/team/sample_team';
import { contestOf } from './contests';

const SPENDERS: [name: string, head: number, spent: number][] = [
  ['醉卧沙场', HERO.guanYu, 12_400],
  ['韦孤城', HERO.caoCao, 9800],
  ['何惊鸿', HERO.liuBei, 8600],
  ['白马听风', HERO.ownSpear, 5280],
  ['小楼听雨', HERO.zhangFei, 4100],
  ['江东小霸', HERO.huangZhong, 3900],
  ['南阳布衣', HERO.zhaoYun, 3260],
  ['燕赵长歌', HERO.zhugeLiang, 2800],
  ['西凉孤骑', HERO.maChao, 1980],
  ['云梦渔翁', HERO.simaYi, 900],
];
const rank = SPENDERS.map(
  ([name, head, spent], place): Common.RankEntry => ({
    roleId: name === '白马听风' ? OWN_ID : place + 1,
    name,
    head,
    lv: 60,
    aname: '',
    allipos: 0,
    title: 0,
    outfit: 0,
    type: 108,
    rankValue: [spent],
    point: 0,
    rank: place + 1,
  }),
);
const messages: Partial<Replies> = {
  ...ownRole,
  ...sampleTeam,
  MsgMainPassLvUpdate: { passLv: 127 },
  ...running(ACTIVITY.monthSpenders, ACTIVITY.sevenLamps, ACTIVITY.totalOfDay, ACTIVITY.weaponPavilion),
  MsgSevenLampInfoRsp: { awdStatus: [2, 2, 1, 0, 0, 0, 0] },
  MsgDailyRechargeInfoUpdate: {
    actId: ACTIVITY.totalOfDay,
    recharge: 38,
    reset: 0,
    awdStatus: [2, 1, 0, 0, 0, 0],
  },
};

const prize = { first: 1, last: 1, reward: [{ id: ITEM.recruitOrder, count: 20 }], condI18: 1002584 };
const [entry] = rank;

export const samples: Samples = {
  monthend_consume_sys: {
    messages,
    opened() {
      kivra.NewStore.dispatchData(Proto_MAP.RankList.MsgGetRankListRsp.id, { type: 108, list: rank });
      kivra.NewStore.dispatchData(Proto_MAP.Activity.MsgCostGoldRsp.id, { count: 5280 });
    },
  },
  monthend_consume_unit: {
    rows: [
      { ...prize, extra: { spent: 50_000, reward: [] } },
      { ...prize, first: 101, last: 9999 },
    ],
  },
  monthend_consumerank_sys: {
    messages,
    data: { rank, args: contestOf(BUTTON.monthSpenders)!, myRank: 4 },
  },
  monthend_consumerank_unit: {
    rows: [
      { entry, rank: 4, own: 4 },
      { entry, rank: 6, own: 4 },
    ],
  },
  monthend_light_sys: { messages },
  monthend_total_sys: { messages },
};
