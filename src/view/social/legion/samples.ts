/*
 * Sample data for looking at the legion views without a real legion: four members, three requests,
 * and the messages that bring them to the views.
 */
import type { Alliance } from '../../../../content/made/messages';
import { tellAll } from '../../dev/kit/open_view';
import { now, OWN_ID, type Samples } from '../../dev/kit/sample';
import { inLegion, legionTab } from '../legions/samples';

/**
 * The last number is how long ago the member left, 0 for somebody online. The rows already stand
 * in the order of orderedMembers(): online first, then by post.
 */
const MEMBERS: [roleId: number, name: string, pos: number, lv: number, away: number][] = [
  [1, '醉卧沙场', 1, 95, 0],
  [OWN_ID, '白马听风', 2, 36, 0],
  [2, '青萝', 3, 60, 0],
  [3, '李长风', 4, 41, 10_800],
];
/**
 * Power and contribution fall with the place, so they agree with that order too. An away of 0
 * stays 0 instead of becoming the current time, which would read as offline.
 */
const members = MEMBERS.map(
  ([roleId, name, pos, lv, away], place): Alliance.LegionMember => ({
    roleId,
    name,
    pos,
    lv,
    power: 1000 - place,
    totalpay: 128_600 / (place + 1),
    contribution: 100 - place,
    lastlogout: away && now - away,
  }),
);
const requests = ['韦孤城', '何惊鸿', '小楼听雨'].map((name, place) => ({
  roleId: 50 + place,
  name,
  totallv: 30 + place,
}));

/** The views ask for these when they open. */
const showMembers = () => tellAll({ MsgAllianceMemberListRsp: { list: members } });
const showRequests = () => tellAll({ MsgRequestListRsp: { list: requests } });

export const samples: Samples = {
  legion_btn_sys: { messages: inLegion },
  legion_member_sys: { messages: inLegion, hub: legionTab(1), opened: showMembers },
  legion_member_unit: { messages: inLegion, rows: members },
  legion_manage_pop: { messages: inLegion, data: { memData: members[3] } },
  legion_req_sys: { messages: inLegion, opened: showRequests },
  legion_req_unit: { messages: inLegion, rows: requests },
  legion_amount_pop: { messages: inLegion },
};
