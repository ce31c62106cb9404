/*
 * Keeps the red packets and the latest answers about them. Handlers that bring in packets or
 * change a status sort the list again, while a new `drawList` alone leaves the order as it is.
 * Some handlers return a new slice and others the one they were given.
 */
import type { RedPacket as Messages } from '../../../content/made/messages';
import { isAlike } from '../../helpers/data';
import { minToMaxSort } from '../../helpers/things/sorting';
import type { Reducers } from '../../newReducer';

interface Packets {
  list?: Messages.Packet[];
}

const GRABBED = 1;

/** What can still be grabbed comes first, of that what ends first. */
const packetOrder = minToMaxSort<Messages.Packet>('status', 'expired');

/**
 * One packet is the same as another only if all three fields agree.
 */
const isSame = (a: Messages.PacketRef, b: Messages.PacketRef) =>
  isAlike(a.id, b.id) && isAlike(a.roleId, b.roleId) && isAlike(a.uid, b.uid);

export const RedPacket: Reducers<'RedPacket'> = {
  MsgRedPacketRsp(packets: Packets, message) {
    const list = (packets.list ?? []).sort(minToMaxSort('expired'));
    return { ...packets, list, ...message };
  },

  MsgGetRedPacketRsp(packets: Packets, { list = [] }) {
    packets.list = [...(packets.list ?? []), ...list].sort(packetOrder);
    return packets;
  },

  RobRedPacketRsp(packets: Packets, message) {
    for (const packet of packets.list ?? []) if (isSame(packet, message)) packet.drawList = message.drawList;
    return packets;
  },

  MsgRedPacketInfoRsp(packets: Packets, message) {
    // The list is set after the message is spread, so the sorted one wins; a message without a
    // list empties it.
    return { ...packets, ...message, list: (message.list ?? []).sort(packetOrder) };
  },

  MsgSendRedPacketRsp(packets: Packets, { list: news = [] }) {
    // Packets sent again are taken out first, so the new copy replaces the old one.
    const others = (packets.list ?? []).filter(packet => !news.some(each => isSame(each, packet)));
    return { ...packets, list: [...others, ...news].sort(packetOrder) };
  },

  /** The panel shows whose packet it was: its name goes into the message. */
  MsgRobRoleRPRsp(packets: Packets, message) {
    for (const packet of packets.list ?? []) {
      if (!isSame(packet, message)) continue;
      packet.drawList = message.drawList;
      // A status of 0 or none becomes 1, which moves the packet behind those still at 0.
      packet.status = message.status || GRABBED;
      Object.assign(message, { name: packet.name });
    }
    // Sorting waits until the loop is done, as it would otherwise move packets during the walk.
    packets.list?.sort(packetOrder);
    return packets;
  },

  /** The message stays whole: two slices are cleared by it. */
  MsgRemoveRedPacketRsp(packets: Packets, { list = [] }) {
    packets.list = packets.list?.filter(packet => !list.some(gone => isSame(gone, packet)));
    return packets;
  },
};
