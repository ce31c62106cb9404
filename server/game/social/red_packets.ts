import type { Common, RedPacket as Messages } from '../../../content/made/messages';
import { CURRENCY, ITEM } from '../../../content/names';
import { HOUR, MINUTE } from '../../../content/rules/time';
import { newId } from '../../world/disk/ids';
import type { Person } from '../../world/people/person';
import { oneOf } from '../../world/random';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { appointment } from '../appointments';
import { happens, type Server } from '../diary';
import { effect } from '../goods/effects';
import { showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { onPurchase } from '../offers/purchases';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { quote, WORLD } from './chat';
import { membership } from './legion/membership';

gives(null, ITEM.redPacket, CURRENCY.gold);

const { RedPacket } = proto;

interface Packet {
  /** The row of `redpacket` that fills it. */
  id: number;
  roleId: number;
  name: string;
  /** The legion that it is meant for; 0 for everybody. */
  aid: number;
  expired: number;
  /** What is still inside. */
  parts: number[];
  /** Who has taken a part. */
  takers: number[];
  /** It is new, or empty now, and nobody has heard of it. */
  isNews: boolean;
}

/** `status` of a packet. */
const [OPEN, TAKEN, EMPTY] = [0, 1, 2];
/** `type` of a packet, and the first value of the item that is sent. */
const [FOR_ALL, FOR_LEGION] = [1, 2];
/** Rows of `redpacket`. */
const [OF_PLAYERS, OF_WORLD] = [1, 2];

const LASTS = HOUR;
/** So often one of the world's people takes a part: who comes half an hour later still finds one. */
const PAUSE = 4 * MINUTE;
/** A sender may have so many with something inside. */
const MOST_OPEN = 10;
/** Row of `i18n`: somebody has sent a packet to everybody. */
export const OUT = 1007192;

const fileOf = ({ serverId }: Pick<Server, 'serverId'>) => `redPackets/${serverId}`;
const packetsOn = (server: Server) => server.realm.disk.pieces<Packet>(fileOf(server));
/** The packet itself, to be changed. */
const packetOf = (server: Server, uid: number): Packet | undefined => {
  const known = packetsOn(server)[uid];
  return known && server.realm.disk.openPiece<Packet>(fileOf(server), String(uid), () => known);
};

// ---- who sees what

/** Whether what is meant for a legion, or without one for everybody, is for a member of another. */
const isFor = (aid: number, own: number) => !aid || aid === own;
const mayTake = ({ role }: Player, aid: number) => isFor(aid, membership(role).aid);

const statusFor = ({ parts, takers }: Packet, roleId: number) =>
  takers.includes(roleId) ? TAKEN : parts.length ? OPEN : EMPTY;

/** The packets that a player may take from, of these or of all. */
function seenBy(player: Player, packets = Object.entries(packetsOn(player))): Messages.Packet[] {
  const { roleId } = player.role;
  const { aid: own } = membership(player.role);
  return packets
    .filter(([, { aid }]) => isFor(aid, own))
    .map(([uid, packet]) => ({
      id: packet.id,
      uid: Number(uid),
      roleId: packet.roleId,
      name: packet.name,
      expired: packet.expired,
      type: packet.aid ? FOR_LEGION : FOR_ALL,
      status: statusFor(packet, roleId),
      drawList: packet.takers.map(taker => ({ roleId: taker })),
    }));
}

answer(RedPacket.MsgRedPacketInfoReq, player => {
  player.send(RedPacket.MsgRedPacketInfoRsp, { list: seenBy(player) });
});

/** Hundreds may be sent, emptied or over in the same second: everybody hears of them at once. */
const news = appointment('redPacketNews', server => {
  const { game, realm, serverId } = server;
  const now = realm.clock.seconds();
  const all = Object.entries(packetsOn(server));
  const gone = all.filter(([, { expired }]) => expired <= now);
  const changed = all.filter(([, { isNews, expired }]) => isNews && expired > now);
  for (const player of game.playersOn(serverId)) {
    const [list, former] = [changed, gone].map(packets => seenBy(player, packets));
    if (list.length) player.send(RedPacket.MsgSendRedPacketRsp, { list });
    // one envelope falls, however many were sent
    const open = list.filter(({ status }) => status === OPEN);
    if (open.length) player.send(RedPacket.MsgRedPacketRsp, { list: open });
    if (former.length) {
      const refs = former.map(({ id, roleId, uid }) => ({ id, roleId, uid }));
      player.send(RedPacket.MsgRemoveRedPacketRsp, { list: refs });
    }
  }
  for (const [uid] of gone) realm.disk.dropPiece(fileOf(server), uid);
  for (const [uid] of changed) packetOf(server, Number(uid))!.isNews = false;
});
const tellSoon = (server: Server) => news.set(server, 0, server.realm.clock.seconds() + 1);

// ---- sending

type Sender = Pick<Person, 'roleId' | 'name' | 'lv'>;
type Sending = Pick<Packet, 'id'> & { count?: number; aid?: number };

/** So many at once, for a legion or for everybody. */
function sendOut(server: Server, { roleId, name, lv }: Sender, { id, count = 1, aid = 0 }: Sending): void {
  const { realm, serverId } = server;
  const now = realm.clock.seconds();
  for (let sent = 0; sent < count; sent++) {
    const uid = newId(realm.disk, `redPacket ${serverId}`, 0);
    realm.disk.openPiece<Packet>(fileOf(server), String(uid), () => ({
      id,
      roleId,
      name,
      aid,
      expired: now + LASTS,
      parts: [...table('redpacket')[id].redlist],
      takers: [],
      isNews: true,
    }));
    goesOn.set(server, uid, now + PAUSE);
  }
  tellSoon(server);
  if (!aid) quote(server, WORLD, { roleId, name, lv, servId: serverId }, { txtId: OUT, expired: now + LASTS });
}

effect('REDBAG', (player, { id, count }) => {
  const { role, realm } = player;
  const isForLegion = table('item')[id].effectvalue?.[0] === FOR_LEGION;
  const { aid } = membership(role);
  if (isForLegion && !aid) throw new Refusal(ErrorId.NoLegion);
  if (count < 1) throw new Refusal(ErrorId.NothingChosen);
  const open = Object.values(packetsOn(player)).filter(({ roleId, parts }) => roleId === role.roleId && parts.length);
  if (open.length + count > MOST_OPEN) throw new Refusal(ErrorId.AtMost);
  trade(player, { take: [{ id, count }] });
  const sender = realm.people.who(role);
  sendOut(player, sender, { id: OF_PLAYERS, count, aid: isForLegion ? aid : 0 });
});

/** Whoever pays so many yuan at once has one to send. */
const GENEROUS = 68;
const GIFT = { id: ITEM.redPacket, count: 1 };
onPurchase((player, { price }) => {
  if (price < GENEROUS) return;
  trade(player, { give: [GIFT] });
  showGains(player, [GIFT]);
});

happens({
  at: [12 * HOUR, 18 * HOUR, 21 * HOUR],
  act(server) {
    const sender = oneOf(server.realm.people.ofWorld(server.serverId), server.realm.random);
    if (sender) sendOut(server, sender, { id: OF_WORLD });
  },
});

// ---- taking

/** Somebody draws one of the parts that are left. */
function take(server: Server, packet: Packet, roleId: number): number {
  const { parts, takers } = packet;
  const [count] = parts.splice(Math.floor(server.realm.random() * parts.length), 1);
  takers.push(roleId);
  packet.isNews ||= !parts.length;
  if (packet.isNews) tellSoon(server);
  return count;
}

/** A player takes a part of a packet. Gives back what was inside. */
function rob(player: Player, uid: number): Common.Reward[] {
  const { roleId } = player.role;
  const packet = packetOf(player, uid);
  if (!packet || !mayTake(player, packet.aid)) throw new Refusal(ErrorId.Missing);
  const { id, roleId: sender, parts, takers } = packet;
  if (takers.includes(roleId)) throw new Refusal(ErrorId.NoReward);
  if (!parts.length) throw new Refusal(ErrorId.TooLate);
  const count = take(player, packet, roleId);
  const give = [{ id: CURRENCY.gold, count }];
  trade(player, { give });
  const drawList = takers.map(taker => ({ roleId: taker }));
  player.send(RedPacket.MsgRobRoleRPRsp, { id, roleId: sender, uid, status: TAKEN, drawList, count });
  return give;
}

answer(RedPacket.MsgRobRoleRPReq, (player, { uid = 0 }) => void rob(player, uid));

/** Whoever catches a falling envelope has a part of the latest packet that is still open. */
answer(RedPacket.MsgRobRedPacketReq, player => {
  const caught = seenBy(player).findLast(({ status }) => status === OPEN);
  if (!caught) throw new Refusal(ErrorId.TooLate);
  showGains(player, rob(player, caught.uid));
});

/** The world's people help themselves, until the packet is gone. */
const goesOn = appointment('redPacket', (server, uid) => {
  const { realm } = server;
  const packet = packetOf(server, uid);
  if (!packet) return;
  const { aid, expired, parts, takers } = packet;
  const now = realm.clock.seconds();
  if (now >= expired) {
    tellSoon(server);
    return;
  }
  const others = realm.people.ofWorld(server.serverId);
  const guests = others.filter(person => isFor(aid, person.aid) && !takers.includes(person.roleId));
  const guest = parts.length ? oneOf(guests, realm.random) : undefined;
  if (guest) take(server, packet, guest.roleId);
  goesOn.set(server, uid, parts.length ? Math.min(expired, now + PAUSE) : expired);
});
