/*
 * Tests red packets from using the item to their end: who sees them, who gets a part, and how
 * changes are told. Roles and packets live in one world whose clock the tests push forward by
 * minutes or days, so packets run out without waiting.
 */
import { expect, test } from 'vitest';
import { CURRENCY, ITEM } from '../../../content/names';
import { MINUTE, SECOND } from '../../../content/rules/time';
import { type Role, refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';
import { OUT } from './red_packets';

const { Alliance, Bag, RedPacket } = proto;
const stage = useWorld({ testers: ['鲁肃', '周瑜'] });
const pass = (minutes: number) => stage.world.clock.set(stage.world.clock.now() + minutes * MINUTE * SECOND);

const packetsOf = async (role: Role) => (await role.ask(RedPacket.MsgRedPacketInfoReq)).MsgRedPacketInfoRsp!.list ?? [];

/**
 * Gives the role the items and uses them at once. The result is the answer to the use, so a
 * refusal shows there.
 */
async function send(role: Role, id: number, count = 1) {
  const { MsgItemDataUpdate, MsgMapBagItemDataUpdate } = await role.command(`additem ${id} ${count}`);
  // Which of the two updates comes depends on the bag the item goes to.
  const uid = (MsgMapBagItemDataUpdate ?? MsgItemDataUpdate)!.list![0].item!.uid;
  return role.ask(Bag.MsgUseMapBagItemReq, { list: [{ id: uid, count }] });
}

test('everybody takes one part of a red packet, and the last one who is faster', async () => {
  const racers = [await stage.startRole('鲁肃'), await stage.startRole('周瑜')];
  const [giver, other] = racers;
  expect(await packetsOf(other)).toEqual([]);
  // Counts the packet lines that somebody finds in the world chat on arriving.
  const heardOf = async () => {
    const { msgList = [] } = (await stage.startRole('诸葛瑾')).greeting.MsgLoginWorldChat!;
    // with an end, clients would keep it below all that is said later
    return msgList.filter(({ msg }) => msg.txtId === OUT && !msg.expired).length;
  };
  await send(giver, ITEM.redPacket);
  expect(await heardOf()).toBe(1);
  const [{ uid }] = await packetsOf(other);
  // the world's people have left one of ten parts
  pass(37);
  // Both requests go out before either is answered, and a single part is left for them.
  const answers = await Promise.all(racers.map(role => role.ask(RedPacket.MsgRobRoleRPReq, { uid })));
  // Who wins is open, so the answer without an error is sorted to the front: false counts 0, true
  // counts 1.
  const [won, lost] = answers.toSorted((one, two) => Number(!!one.MsgError) - Number(!!two.MsgError));
  expect(won.MsgRobRoleRPRsp).toMatchObject({ uid, status: 1, count: expect.any(Number) });
  expect(lost).toMatchObject(refused(ErrorId.TooLate));
  // 1 stands for the one who has a part and 2 for the one who came too late; sorting makes it
  // irrelevant who is who.
  const states = await Promise.all(racers.map(async role => (await packetsOf(role))[0].status));
  expect(states.toSorted()).toEqual([1, 2]);
  // Sorting copied the array but not the answers, so the position still leads to the role.
  const winner = racers[answers.indexOf(won)];
  expect(await winner.ask(RedPacket.MsgRobRoleRPReq, { uid })).toMatchObject(refused(ErrorId.NoReward));
  // Together with the 37 minutes before, 61 have passed, and the packet is gone from lists, chat
  // and requests.
  pass(24);
  expect(await packetsOf(other)).toEqual([]);
  expect(await heardOf()).toBe(0);
  expect(await winner.ask(RedPacket.MsgRobRoleRPReq, { uid })).toMatchObject(refused(ErrorId.Missing));
});

test('a packet for a legion is seen by its members only', async () => {
  const [giver, other] = [await stage.startRole('鲁肃'), await stage.startRole('周瑜')];
  expect(await send(giver, ITEM.legionPacket)).toMatchObject(refused(ErrorId.NoLegion));
  for (const line of ['setpass 60', 'roledata gold 5000']) await giver.command(line);
  await giver.ask(Alliance.MsgNewAllianceReq, { name: '江东' });
  await send(giver, ITEM.legionPacket);
  const [{ uid, type }] = await packetsOf(giver);
  expect([type, await packetsOf(other)]).toEqual([2, []]);
  // To somebody outside the legion the packet does not exist, even if he knows its uid.
  expect(await other.ask(RedPacket.MsgRobRoleRPReq, { uid })).toMatchObject(refused(ErrorId.Missing));
});

test('whoever hears of a packet sees an envelope fall, and has a part of it for catching that', async () => {
  const [giver, other] = [await stage.startRole('鲁肃'), await stage.startRole('周瑜')];
  await send(giver, ITEM.redPacket);
  pass(1);
  expect((await other.ask(proto.System.MsgTickReq)).MsgRedPacketRsp!.list).toHaveLength(1);
  const { MsgRewardUpdate, MsgRobRoleRPRsp } = await other.ask(RedPacket.MsgRobRedPacketReq);
  expect(MsgRewardUpdate!.list).toEqual([{ id: CURRENCY.gold, count: MsgRobRoleRPRsp!.count }]);
  // Catching names no packet, so the giver asks once for each one he has no part of; after that
  // nothing is left to catch.
  for (const { status } of await packetsOf(giver)) if (!status) await giver.ask(RedPacket.MsgRobRedPacketReq);
  expect(await giver.ask(RedPacket.MsgRobRedPacketReq)).toMatchObject(refused(ErrorId.TooLate));
});

test("the world's people send one three times a day, also while nobody is there", async () => {
  const role = await stage.startRole('鲁肃');
  const { clock } = stage.world;
  // Half past six in the evening, two days on. One packet is out by then, and the earlier ones
  // have run out.
  clock.set(clock.midnight(clock.day() + 2) + 18.5 * 60 * MINUTE * SECOND);
  const [packet, ...others] = await packetsOf(role);
  expect([packet.status, others]).toEqual([0, []]);
});

test('whoever pays 68 yuan at once has a packet to send', async () => {
  const role = await stage.startRole('周瑜');
  // The whole answer is searched as text, so it does not matter which message brings the item.
  const gains = async (recharge: number) => JSON.stringify(await role.command(`recharge ${recharge}`));
  expect(await gains(2)).not.toContain('"id":1201');
  expect(await gains(3)).toContain('"id":1201');
});

test('a sender has few packets out, and others hear of all that change in a moment at once', async () => {
  const [giver, other] = [await stage.startRole('鲁肃'), await stage.startRole('周瑜')];
  // Lets packets that are still out run out, so that they do not count towards the limit.
  pass(61);
  expect(await send(giver, ITEM.redPacket, 11)).toMatchObject(refused(ErrorId.AtMost));
  // All ten pass, so the refusal of eleven sent none of them.
  await send(giver, ITEM.redPacket, 10);
  // An undefined count means that no such message came with the tick.
  const heard = async (minutes: number) => {
    pass(minutes);
    const { MsgSendRedPacketRsp, MsgRemoveRedPacketRsp } = await other.ask(proto.System.MsgTickReq);
    return [MsgSendRedPacketRsp, MsgRemoveRedPacketRsp].map(news => news?.list?.length);
  };
  // The minutes add up to 1, 21, 41 and 61: ten packets are announced together, nothing is told at
  // 21, the ten are sent again at 41, and at 61 they are removed in one message.
  expect(await heard(1)).toEqual([10, undefined]);
  expect(await heard(20)).toEqual([undefined, undefined]);
  expect(await heard(20)).toEqual([10, undefined]);
  expect(await heard(20)).toEqual([undefined, 10]);
});
