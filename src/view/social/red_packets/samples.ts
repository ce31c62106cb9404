import type { RedPacket } from '../../../../content/made/messages';
import { now, ownRole, type Samples } from '../../dev/kit/sample';

const SENDERS: [name: string, status: number, minutes: number][] = [
  ['醉卧沙场', 0, 14],
  ['司马长歌', 0, 41],
  ['青萝', 0, 36],
  ['韦孤城', 1, 8],
  ['何惊鸿', 2, 52],
  ['李长风', 2, 12],
];
const list = (): RedPacket.Packet[] =>
  SENDERS.map(([name, status, minutes], place) => ({
    id: 1,
    uid: place + 1,
    roleId: place + 1,
    name,
    type: 1,
    status,
    drawList: [],
    expired: now + 60 * minutes,
  }));

const messages = { ...ownRole, MsgRedPacketInfoRsp: { list: list() } };

export const samples: Samples = {
  common_redpack_sys: { messages },
  common_redpack_unit: { rows: [list()[0], list()[3], list()[5]] },
  common_redpack_pop: { data: { name: '醉卧沙场', count: 40 } },
  common_redbag_unit: { rows: [0], messages },
};
