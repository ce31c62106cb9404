/*
 * Supplies made-up data with which the views of the legion war can be opened during development.
 * People, legions and players are built first and shared, so that the views agree with one
 * another. `messages` holds replies by their names, `war` adds the ranking of the last war, and
 * `samples` gives each view its rows, data or preparation.
 */
import type { Replies } from '../../../../content/made/messages';
import { HERO } from '../../../../content/names';
import { tellAll } from '../../dev/kit/open_view';
import { OWN_ID, type Samples } from '../../dev/kit/sample';
import { inLegion, legionTab } from '../legions/samples';

/**
 * The second field is the legion's place in `legions`, counted from 1. Statuses 0, 1 and 2 all
 * occur, so each state of a seat can be seen.
 */
const PEOPLE: [name: string, aid: number, aname: string, status: number][] = [
  ['醉卧沙场', 1, '虎豹骑', 0],
  ['司马长歌', 3, '陷阵营', 1],
  ['青萝', 2, '龙骧军', 0],
  ['何惊鸿', 1, '虎豹骑', 0],
  ['江山如画', 4, '无当飞军', 2],
  ['千钧', 5, '先登营', 0],
  ['映雪', 3, '陷阵营', 0],
  ['云中鹤', 6, '丹阳军', 0],
  ['老卒温酒', 4, '无当飞军', 1],
  ['韦孤城', 7, '青州军', 0],
];
const HEROES = [HERO.ownSpear, HERO.ownArcher, HERO.ownSage, HERO.ownGuard];
/**
 * Four heroes go round, so the fifth person looks like the first, and outfits alternate between 0
 * and 1.
 */
const sceneData = PEOPLE.map(([name, aid, aname, status], place) => {
  return { roleId: place + 1, name, aid, aname, status, head: HEROES[place % HEROES.length], outfit: place % 2 };
});
const legions = ['虎豹骑', '龙骧军', '陷阵营', '无当飞军', '先登营', '丹阳军', '青州军'];
/**
 * Points fall from 3860 to 3860 - 430 * 6 = 1280, which keeps the best legion first as the views
 * expect.
 */
const aidList = legions.map((aname, place) => ({ aname, point: 3860 - 430 * place }));
const players = sceneData.map(({ roleId, name }, place) => {
  return { roleId, name, point: 286 - 17 * place, killCount: 21 - place, winCount: 3 };
});
/**
 * The player goes in third, with 260 points between 269 and 252, so the list stays sorted.
 * `toSpliced` returns a new list and leaves `players` alone.
 */
const roleList = players.toSpliced(2, 0, { roleId: OWN_ID, name: '白马听风', point: 260, killCount: 19, winCount: 3 });
const messages: Partial<Replies> = {
  ...inLegion,
  MsgGetPointRwdInfoRsp: { list: [1] },
  AlliWarInfoUpdate: {
    endGame: false,
    aidList,
    roleList,
    sceneList: [26, 12, 0].map((count, place) => ({ sceneId: place + 1, count })),
    activeList: [1, 2],
  },
};
/** The tournament has a message of the same name. */
const tellLastWar = () => kivra.NewStore.dispatchData(Proto_MAP.AllianceWar.MsgLastRankRsp.id, { aidList, roleList });
const war = { messages, before: tellLastWar };

/**
 * The two rows of `legion_battle_unit` show an open and a closed field: without a `countlimit`,
 * `batIn` alone decides. `legion_reward_sys` is told the claimed list once it is open, because it
 * draws no points before that message reaches it.
 */
export const samples: Samples = {
  legion_battle_sys: { ...war, hub: legionTab(5), hour: 20 },
  legion_battle_unit: {
    rows: [true, false].map((batIn, place) => ({
      id: place + 1,
      cfgScene: { name: '前营', lv: 1 },
      batIn,
      sceneData: { allCount: 38, sceneCount: 38, sceneAct: batIn },
    })),
  },
  legion_battlelist_sys: {
    messages,
    before() {
      // The view looks up its title and score by this id while it is being set up, so the id has
      // to be there first.
      globalThis.EnterSceneId = 1;
    },
    data: { sceneData: { sceneData, point: 260, killCount: 19, winCount: 3, cd: 0, status: 0 } },
  },
  legion_battlelist_unit: { messages, rows: sceneData.map((seat, place) => ({ sceneData: seat, pos: place + 1 })) },
  legion_batrank_sys: war,
  legion_batrank_unit: { messages, rows: [aidList[0], aidList[1], roleList[2], roleList[3]] },
  legion_result_sys: war,
  legion_reward_sys: { ...war, opened: () => tellAll({ MsgGetPointRwdInfoRsp: { list: [1] } }) },
  legion_reward_unit: {
    rows: [true, false, false].map((rwdGet, place) => {
      // Conditions are 20, 50 and 80 against 60 points, which gives one row each that is claimed,
      // ready and waiting.
      return { cfgInfo: { condition: 20 + 30 * place, reward: 57_200 + place }, pointMy: 60, rwdGet };
    }),
  },
  legion_rewardPeo_unit: {
    rows: [
      { rank: [1, 1], reward: 57_205 },
      { rank: [4, 10], reward: 57_207 },
    ],
  },
};
