import type { AllianceOreWar } from '../../../../content/made/messages';
import { COUNTER } from '../../../../content/names';
import { tellAll } from '../../dev/kit/open_view';
import { now, OWN_ID, type Samples } from '../../dev/kit/sample';
import { inLegion, legionTab } from '../legions/samples';

const CITIES: [power: number, members: number, holder: string, production?: number][] = [
  [1, 9, '无当飞军'],
  [3, 6, ''],
  [0, 0, ''],
  [1, 12, '先登营'],
  [2, 5, '龙骧军', 2],
  [1, 8, '陷阵营'],
  [1, 4, '丹阳军'],
  [1, 5, '虎豹骑', 3],
  [1, 3, '青州军'],
];
const FULL = [12, 12, 12, 12, 8, 8, 8, 5, 5];
const list = CITIES.map(([powerStatus, roleNum, aname, proStatus = 0], place) => {
  const peoStatus = Number(roleNum === FULL[place]);
  return { id: place + 1, proStatus, peoStatus, powerStatus, roleNum, aname };
});
const counters = [
  [COUNTER.supply, 46, 100],
  [COUNTER.attacks, 8, 10],
  [COUNTER.troops, 80, 100],
].map(([type, today, todayall]) => ({
  type,
  today,
  todayall,
  nextcount: 0,
  buy: 0,
  toweekall: 0,
  buyweek: 0,
  costcount: 100,
}));
const messages = {
  ...inLegion,
  MsgMainPassLvUpdate: { passLv: 212 },
  MsgAllCountRsp: { data: counters },
  MsgOreCityInfoRsp: { times: now + 29_560, cityId: 5, roleData: [{ getGlod: 6 }], list },
};
const MINE = { id: 5, name: '严道', quality: 2, show: 17, fullnum: 8 };

const members = [
  { roleId: 1, roleName: '醉卧沙场', aid: 1, aname: '虎豹骑', troops: 64 },
  { roleId: 2, roleName: '青萝', aid: 2, aname: '龙骧军', troops: 100 },
  { roleId: 3, roleName: '何惊鸿', aid: 1, aname: '虎豹骑', troops: 35 },
  { roleId: OWN_ID, roleName: '白马听风', aid: 2, aname: '龙骧军', troops: 80 },
  { roleId: 4, roleName: '千山暮雪客东来', aid: 5, aname: '无当飞军精锐营', troops: 18 },
];
const fights = [
  [1, 18, 2, 64, 1],
  [4, 52, 2, 24, 0],
  [OWN_ID, 68, 3, 30, 0],
  [3, 20, OWN_ID, 74, 1],
  [1, 36, OWN_ID, 80, 1],
].map(([tarId, tarTroops, otherId, otherTroops, result], place): AllianceOreWar.OreWarLog => {
  const nameOf = (id: number) => members.find(({ roleId }) => roleId === id)!.roleName;
  return {
    times: now - 1200 * (5 - place),
    result,
    tarId,
    tarName: nameOf(tarId),
    tarTroops,
    otherId,
    otherName: nameOf(otherId),
    otherTroops,
  };
});

const row = { ...MINE, cityData: list[4], reward: { getGlod: 6 } };

export const samples: Samples = {
  legion_mining_sys: { messages, hub: legionTab(7) },
  legion_mining_unit: { messages, rows: [{ id: 1, name: '临邛', quality: 1, show: 1, cityData: list[0] }] },
  legion_mining2_unit: { messages, rows: [row] },
  legion_mining3_unit: { messages, rows: [{ id: 8, name: '朱提', quality: 3, show: 16, cityData: list[7] }] },
  legion_mindetail_sys: {
    messages,
    data: row,
    opened: () => tellAll({ MsgUpRoledataRsp: { getGlod: 126, list: members } }),
  },
  legion_mindetail_unit: {
    messages,
    rows: members.map(member => ({ ...member, cityId: 5, powerStatus: 2, isOwn: member.aid === 2 })),
  },
  legion_minlog_sys: { messages, opened: () => tellAll({ MsgLogDataRsp: { list: fights } }) },
  legion_minlog_unit: { messages, rows: fights },
};
