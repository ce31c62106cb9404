/*
 * Supplies messages and rows with which the panel and its flag row can be shown without a server.
 * `farRole` builds on the sample team and adds a high level, gear of further kinds, flags and
 * troops.
 */
import type { Common } from '../../../../content/made/messages';
import { GEAR } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';
import { pieceOf } from '../../dev/kit/things';
import { sampleTeam } from '../../heroes/team/sample_team';

const LEVEL = 98;
/**
 * Only id, place and level differ between the sample flags; the rest is fixed.
 */
const flag = (id: number, groupPos: number, flagLv: number) =>
  ({ id, groupPos, flagLv, strengLv: 3, skillLv: 1, strengExp: 0, skill: [] }) as Common.Flag;
const line = (type: number, value: number) => ({ id: 1, type, value, percent: 0 });

/**
 * Keys written here replace those of `sampleTeam` whole. The role's attributes are therefore
 * spread in again before the new ones, or the team's own would be lost.
 */
const farRole: typeof sampleTeam = {
  ...sampleTeam,
  MsgRoleAttrUpdate: {
    data: [
      ...(sampleTeam.MsgRoleAttrUpdate?.data ?? []),
      { name: 'lv', value: String(LEVEL) },
      { name: 'aname', value: '龙骧营' },
      { name: 'allipos', value: '2' },
      { name: 'riselv', value: '86' },
    ],
  },
  MsgOfficialRankInfoRsp: { recharge: 30, awdStatus: [1, 2].map(id => ({ id, status: 2 })) },
  MsgFightGroupRsp: { list: [101, 102, 103, 104, 105].map((uid, place) => ({ pos: place + 1, uid })) },
  MsgSoulInfoRsp: { list: [{ cardPos: 1, equipPos: [pieceOf(441, GEAR.tigerSoul, 1, 1, { lv: 8 })] }] },
  MsgArrangeInfoRsp: { list: [{ cardPos: 1, equipPos: [pieceOf(451, 50113, 1, 2)] }] },
  MsgCounsellorInfoRsp: {
    list: [{ cardPos: 1, equipPos: [pieceOf(461, 41602, 1, 1, { randomAttr: [line(2, 300), line(7, 450)] })] }],
  },
  MsgFlagInfoRsp: { list: [flag(1, 1, 4), flag(3, 4, 3)] },
  MsgCorpsInfoRsp: {
    corpsLv: 7,
    list: [pieceOf(471, GEAR.tigerLeopardRiders, 0, 1, { lv: 3 }), pieceOf(472, GEAR.jiefanTroops, 0, 2)],
  },
};

/**
 * The second row is `{}`, so the sample also shows an empty place.
 */
export const samples: Samples = {
  role_detail_sys: { messages: farRole },
  role_flag_unit: { rows: [flag(1, 1, 4), {}] },
};
