import type { Alliance } from '../../../../content/made/messages';
import { BUTTON } from '../../../../content/names';
import type { Hub } from '../../dev/kit/hubs';
import { ownRole, type Samples } from '../../dev/kit/sample';

const NAMES = ['虎豹骑', '龙骧军', '陷阵营', '无当飞军', '先登营', '丹阳军', '青州军'];
const list = NAMES.map(
  (name, place): Alliance.Legion => ({
    id: place + 1,
    name,
    lv: Math.max(1, 8 - place),
    num: 39 - 3 * place,
    isreq: place === 2,
    declar: '同心戮力，共扶汉室！每晚军团战，莫失期。',
    contribution: 34_500,
    accuse: [],
  }),
);
const standing = Object.entries({ aid: 2, aname: '龙骧军', allipos: 2, lv: 60 });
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

/** The own legion, at a tab. */
export const legionTab = (typeBtn: number): Hub => ({
  name: 'common_uibase_sys',
  data: { ComBaseId: 'legion_sys', btnId: BUTTON.legion, typeBtn },
});

const messages = { ...ownRole, MsgAllianceListRsp: { list } };

export const samples: Samples = {
  legion_list_sys: { messages },
  legion_list_unit: { messages, rows: list.slice(0, 5) },
  legion_create_pop: { messages: ownRole },
  legion_rank_sys: { messages: inLegion },
  legion_rank_unit: { messages: inLegion, rows: list },
};
