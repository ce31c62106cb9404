import type { Alliance } from '../../../../content/made/messages';
import { tellAll } from '../../dev/kit/open_view';
import { ownRole, type Samples } from '../../dev/kit/sample';

const NAMES = ['虎豹骑', '龙骧军', '陷阵营', '无当飞军', '先登营', '丹阳军', '青州军'];
const list = NAMES.map(
  (name, place): Alliance.Legion => ({
    ...{ id: place + 1, name, lv: Math.max(1, 8 - place), num: 39 - 3 * place, isreq: place === 2 },
    ...{ declar: '同心戮力，共扶汉室！每晚军团战，莫失期。', contribution: 34_500, accuse: [] },
  }),
);
const MEMBERS: [roleId: number, name: string, pos: number, lv: number, away: number][] = [
  [1, '醉卧沙场', 1, 95, 0],
  [100_001, '白马听风', 2, 36, 0],
  [2, '青萝', 3, 60, 0],
  [3, '李长风', 4, 41, 10_800],
];
const members = MEMBERS.map(
  ([roleId, name, pos, lv, away], place): Alliance.LegionMember => ({
    ...{ roleId, name, pos, lv, power: 1000 - place, totalpay: 128_600 / (place + 1), contribution: 100 - place },
    lastlogout: away && Math.floor(Date.now() / 1000) - away,
  }),
);
const requests = ['韦孤城', '何惊鸿', '小楼听雨'].map((name, place) => ({
  roleId: 50 + place,
  name,
  totallv: 30 + place,
}));

const standing = Object.entries({ aid: 2, aname: '龙骧军', allipos: 2 });
export const inLegion = {
  MsgRoleAttrUpdate: {
    data: [
      ...ownRole.MsgRoleAttrUpdate!.data!,
      ...standing.map(([name, value]) => ({ name, value: String(value) })),
      { name: 'allipay', value: '12800' },
    ],
  },
  MsgAllianceListRsp: { list },
};

function before(): void {
  globalThis.RoleId = 100_001;
}

/** The views ask for these when they open. */
const showMembers = () => tellAll({ MsgAllianceMemberListRsp: { list: members } });
const showRequests = () => tellAll({ MsgRequestListRsp: { list: requests } });

export const samples: Samples = {
  legion_btn_sys: { before, messages: inLegion },
  legion_list_sys: { messages: { ...ownRole, MsgAllianceListRsp: { list } } },
  legion_list_unit: { messages: { MsgAllianceListRsp: { list } }, rows: list.slice(0, 5) },
  legion_create_pop: { messages: ownRole },
  legion_member_sys: { before, messages: inLegion, opened: showMembers },
  legion_member_unit: { before, messages: inLegion, rows: members },
  legion_manage_pop: { messages: inLegion, data: { memData: members[3] } },
  legion_req_sys: { messages: inLegion, opened: showRequests },
  legion_req_unit: { messages: inLegion, rows: requests },
  legion_rank_sys: { messages: inLegion },
  legion_rank_unit: { messages: inLegion, rows: list },
  legion_amount_pop: { messages: inLegion },
};
