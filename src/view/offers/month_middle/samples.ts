/*
 * Supplies made-up replies and row data for four views, keyed by the name of the view. A damage
 * ranking and three bosses in different states are built first and gathered into one set of
 * messages, which the boss screen and its reward screen share, so a change there shows in both.
 * The two unit entries take plain rows instead.
 */
import type { Common, Replies } from '../../../../content/made/messages';
import { ACTIVITY, HERO, ITEM } from '../../../../content/names';
import { DAY } from '../../../../content/rules/time';
import { now, OWN_ID, ownRole, running, type Samples } from '../../dev/kit/sample';
import { sampleTeam } from '../../heroes/team/sample_team';

const OWN = '白马听风';
const FULL = 48_000_000;
/**
 * Keep this in falling order of damage, because the place in the array becomes the rank.
 */
const hitters = [
  ['S2 醉卧沙场', 4_860_000],
  ['S7 韦孤城', 3_520_000],
  ['S1 何惊鸿', 2_980_000],
  ['S3 小楼听雨', 2_410_000],
  ['S2 江东小霸', 1_960_000],
  ['S5 南阳布衣', 1_720_000],
  ['S1 燕赵长歌', 1_540_000],
  ['S7 西凉孤骑', 1_180_000],
  ['S4 云梦渔翁', 960_000],
  ['S6 辽东白鹤', 830_000],
  ['S3 白马听风', 426_000],
] as const;
/**
 * The own row leaves the numbering: it stands eleventh but gets OWN_ID and rank 60, while the
 * first hitter gets 1 for both.
 */
const list = hitters.map(
  ([name, damage], place): Common.RankEntry => ({
    roleId: name.endsWith(OWN) ? OWN_ID : place + 1,
    name,
    head: HERO.ownSpear,
    lv: 60,
    aname: '',
    allipos: 0,
    title: 0,
    outfit: 0,
    type: 110,
    rankValue: [damage],
    point: 0,
    rank: name.endsWith(OWN) ? 60 : place + 1,
  }),
);

/**
 * The id also sets the end: boss 1 expired half a day ago, boss 2 has half a day left, boss 3 a
 * day and a half.
 */
const boss = (id: number, hp: number, status: number): Common.Boss => ({
  id,
  type: 0,
  hp,
  status,
  expired: now + (id - 1.5) * DAY,
  roleList: [],
});
const messages: Partial<Replies> = {
  ...ownRole,
  ...sampleTeam,
  MsgMainPassLvUpdate: { passLv: 127 },
  ...running(ACTIVITY.tyrants, ACTIVITY.wishes),
  MsgCrossBossInfoRsp: {
    bossInfo: [boss(1, 0, 2), boss(2, 27_300_000, 1), boss(3, 76_800_000, 0)],
    fullHp: FULL,
    count: 3,
    inspire: 2,
    buyCount: 5,
    totalAck: 426_000,
    awdStatus: [80, 60, 40, 20, 0].map((cond, place) => ({ key: 2, cond, status: [2, 1, 0, 0, 0][place] })),
  },
  MsgGetRankListRsp: { type: 110, list },
};

const hitter = { rank: 1, name: 'S2 醉卧沙场', damage: 4_860_000, full: FULL };
const items = [{ id: ITEM.recruitOrder, count: 7 }];

export const samples: Samples = {
  monthmid_boss_sys: { messages, hour: 18.5 },
  monthmid_boss_unit: { rows: [hitter, { ...hitter, rank: 4 }] },
  monthmid_bossrwd_sys: {
    messages,
    data: { bossId: 2, rateRwd: [0, 20, 40, 60, 80].map(percent => ({ percent, reward: items })) },
  },
  monthmid_bossrwd_unit: {
    rows: [
      { rank: [1, 1], items },
      { text: '宝箱1\n80%', items },
    ],
  },
};
