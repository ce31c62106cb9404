import type { Cruise, Replies } from '../../../../content/made/messages';
import { HOUR } from '../../../../content/rules/time';
import { farStage, now, OWN_ID, ownRole, type Samples } from '../../dev/kit/sample';
import { sampleTeam } from '../../heroes/team/sample_team';

const counter = { type: 20, today: 3, todayall: 3, nextcount: 0, buy: 0, toweekall: 0, buyweek: 0, costcount: 3 };

const traveller = (roleId: number, name: string, job: number, sex: number, bossTime = 0): Cruise.PatrolRole => ({
  roleId,
  name,
  homeId: 1,
  job,
  sex,
  title: 0,
  outfit: 0,
  bossTime,
  leaveTime: 0,
  robCount: 0,
  hp: bossTime ? [{ hp: 62, maxHp: 100 }] : [],
});

const list = [
  traveller(OWN_ID, '白马听风', 1, 1),
  traveller(1, '李长风', 2, 1, now + 85),
  traveller(2, '青萝', 3, 2),
  traveller(3, '韦孤城', 4, 1),
  traveller(4, '何惊鸿', 1, 2),
  traveller(5, '千钧', 2, 2),
];

const patrol: Partial<Replies> = {
  ...ownRole,
  ...sampleTeam,
  MsgAllCountRsp: { data: [counter] },
  MsgCruiseInfoRsp: { bossLv: 10, list: list[0] },
  MsgCruiseTaskInfoRsp: { list: [{ id: 1, expired: now + 5076 }], dctask: [1, 3] },
  MsgDrawCardInfoRsp: { lowTimes: 0, drawCD: now, cLowTimes: 12, fLowTimes: 0 },
};

const log: Cruise.PatrolLog[] = [
  { time: now - 7200, type: 1, name: '白马听风', tarName: '韦孤城' },
  { time: now - HOUR, type: 2, name: '青萝', tarName: '白马听风' },
  { time: now - 60, type: 3, name: '李长风', tarName: '白马听风' },
];
const task = {
  id: 2,
  title: '护送粮车',
  model: 'xiliang-horse-saddled',
  limit: 62,
  expired: 7200,
  task: '前线断粮三日，三十辆粮车今夜启程。护着它们穿过山谷，一袋也不能少。',
  reward: [
    { type: 'item', value: '17:60' },
    { type: 'item', value: '38201:10' },
  ],
};
const ladder = { chosen: 11, choose() {} };

export const samples: Samples = {
  world_map_sys: { messages: patrol, data: { homeData: { homeId: 1, list } } },
  global_post_sys: { messages: patrol },
  global_post_unit: { messages: patrol, rows: [task, { ...task, isDone: true }] },
  global_post2_sys: { messages: patrol, data: task },
  global_floor_sys: { messages: patrol },
  global_overlord_sys: { messages: patrol },
  global_overlord_unit: { rows: [10, 11, 12].map(id => ({ id, nowBoss: 11, ladder })) },
  world_shop_sys: { messages: { ...patrol, ...farStage } },
  world_draw_sys: { messages: patrol },
  world_prereward_sys: {},
  world_log_sys: {
    messages: patrol,
    opened: () => kivra.NewStore.triggerDesignListener('MsgCruiseCheckLogRsp', { list: log }),
  },
  world_log_unit: { rows: log.map(({ name, tarName }) => ({ showType: 5, str: `${name}掠夺了${tarName}` })) },
  entity_worldPlayer: { messages: patrol, rows: [0, 1], made: (walker, place) => walker.initRoleData(list[place], []) },
  entity_worldbuild: { rows: [1, 2], made: (building, place) => building.initBuild(place + 1) },
};
