/*
 * Plays the free rewards through the requests of a tester's role and compares whole answers and
 * refusals. Commands set up the role and move the clock, so a test can pass days or hours at once.
 * The usual pattern is to claim too early, claim in time, and claim again, where the first and the
 * last must be refused.
 */
import { beforeEach, expect, test } from 'vitest';
import { CURRENCY, GEAR, ITEM } from '../../../content/names';
import { type Role, refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const { Activity } = proto;
const stage = useWorld({ testers: ['孙乾', '简雍'] });
let role: Role;

beforeEach(async () => {
  role = await stage.startRole('孙乾');
  await role.command('setpass 20');
});

/** To this day of the month, or of the next one. */
async function goTo(day: number): Promise<void> {
  const { MsgSignInfoRsp: days } = await role.ask(Activity.MsgSignInfoReq);
  // The first status above 0 is today only as long as nothing is signed this month, because signed
  // days have one as well. Call this before signing.
  const today = days!.awdStatus!.findIndex(status => status > 0) + 1;
  // Goes one day at a time and asks again, so from the 12th the way to the 9th leads over the end
  // of the month.
  if (today !== day) await role.command('zerorefresh 1').then(() => goTo(day));
}

test('every day is signed once, and missed ones for gold while there are make-ups', async () => {
  const { MsgSignInfoRsp: atFirst } = await role.ask(Activity.MsgSignInfoReq);
  // A role made today has no earlier day that it could have missed.
  expect(atFirst!.supSign).toBe(0);
  // Makes the role older than the part of the month that has passed, so that days 1 to 8 count as
  // missed on the 9th.
  await role.command('zerorefresh 31');
  await goTo(9);
  // Eight days are missed, but no more than five can be made up for, hence `supSign` 5. Today
  // costs none of them.
  expect(await role.ask(Activity.MsgSignRwdReq, { signList: [9] })).toMatchObject({
    MsgSignRwdRsp: { count: 1, supSign: 5, awdStatus: [{ pos: 9, status: 2 }] },
    MsgRewardUpdate: { list: [{ count: expect.any(Number) }] },
  });
  expect(await role.ask(Activity.MsgSignRwdReq, { signList: [9] })).toEqual(refused(ErrorId.NoReward));
  // The 10th is still to come.
  expect(await role.ask(Activity.MsgSignRwdReq, { signList: [10] })).toEqual(refused(ErrorId.NoReward));
  await role.command('roledata gold 110');
  // Six missed days are one too many. Nothing may be signed by this, or the next request for five
  // of them would fail.
  expect(await role.ask(Activity.MsgSignRwdReq, { signList: [1, 2, 3, 4, 5, 6] })).toEqual(refused(ErrorId.UsedUp));
  // One day was signed before, and five more make 6; all make-ups are gone.
  expect(await role.ask(Activity.MsgSignRwdReq, { signList: [2, 3, 4, 5, 6] })).toMatchObject({
    MsgSignRwdRsp: { count: 6, supSign: 0 },
  });
  // Day 1 is still missed, so the refusal is for the used up make-ups and not for the day.
  expect(await role.ask(Activity.MsgSignRwdReq, { signList: [1] })).toEqual(refused(ErrorId.UsedUp));
});

test('days in the game bring a reward each, also in a second week', async () => {
  const { MsgSevenLoginInfoUpdate: before } = await role.ask(Activity.MsgSevenLoginInfoReq);
  // Each status other than 0 is counted, and the number serves as the position of the latest day
  // reached.
  const reached = before!.awdStatus!.filter(status => status).length;
  expect(await role.ask(Activity.MsgSevenLoginRwdReq, { pos: reached })).toMatchObject({ MsgSevenLoginRwdRsp: {} });
  expect(await role.ask(Activity.MsgSevenLoginRwdReq, { pos: reached })).toEqual(refused(ErrorId.NoReward));
  expect(await role.ask(Activity.MsgSevenSignRwdReq, { pos: 8 })).toEqual(refused(ErrorId.Over));
  // nobody had claimed what the first days brought
  expect(await role.letters('七日签到')).toMatchObject([{ attach: [{ id: ITEM.martialNotes, count: 100 }] }]);
});

test('supply comes at its hours, is found once, and the last box brings the great reward', async () => {
  await role.command('setpass 30');
  await role.command('zerorefresh 1');
  // The first box comes at 8, and the new day has not got that far.
  expect(await role.ask(Activity.MsgSpiritBoxGetRwdReq, { pos: 1 })).toEqual(refused(ErrorId.NoReward));
  // Past the last hour, 18, so that the three boxes are ready together.
  await role.command('settime 19:00');
  // The hours alone do not bring the great box: none of the three is opened yet.
  expect(await role.ask(Activity.MsgSpiritBoxRwdReq, { pos: 4 })).toEqual(refused(ErrorId.NoReward));
  for (const pos of [1, 2, 3]) {
    const { MsgSpiritBoxGetRwdRsp: found } = await role.ask(Activity.MsgSpiritBoxGetRwdReq, { pos });
    // Looking twice must not draw again, or a player could repeat it until something better came.
    expect(await role.ask(Activity.MsgSpiritBoxGetRwdReq, { pos })).toEqual({ MsgSpiritBoxGetRwdRsp: found });
    const { id, count } = found!;
    // Only the second box is opened with a video, so only its count doubles. The status turns to 1
    // with the third, when the great box is ready.
    expect(await role.ask(Activity.MsgSpiritBoxRwdReq, { pos, result: pos === 2 })).toMatchObject({
      MsgSpiritBoxInfoRsp: { total: 3, count: pos, status: pos === 3 ? 1 : 0 },
      MsgRewardUpdate: { list: [{ id, count: pos === 2 ? 2 * count! : count }] },
    });
    expect(await role.ask(Activity.MsgSpiritBoxRwdReq, { pos })).toEqual(refused(ErrorId.NoReward));
  }
  // Type -3 is the source under which this page shows its gains.
  expect(await role.ask(Activity.MsgSpiritBoxRwdReq, { pos: 4 })).toMatchObject({ MsgRewardUpdate: { type: -3 } });
  expect(await role.ask(Activity.MsgSpiritBoxRwdReq, { pos: 4 })).toEqual(refused(ErrorId.NoReward));
});

test('an achievement pays once, and the next of its kind is told', async () => {
  // The second of the kind cannot be claimed while the first is unpaid.
  expect(await role.ask(proto.Task.MsgFinishTaskReq, { id: 200202 })).toEqual(refused(ErrorId.NoReward));
  expect(await role.ask(proto.Task.MsgFinishTaskReq, { id: 200201 })).toMatchObject({
    MsgGetTaskCompletedRsp: { taskId: [200201] },
    MsgFinishTaskRsp: { id: 200201 },
  });
  expect(await role.ask(proto.Task.MsgFinishTaskReq, { id: 200201 })).toEqual(refused(ErrorId.NoReward));
});

test('telling others of the game pays once', async () => {
  const share = () => role.ask(proto.System.MsgShareReq);
  const claim = () => role.ask(proto.Task.MsgFinishTaskReq, { id: 600_001 });
  expect(await claim()).toEqual(refused(ErrorId.NoReward));
  expect(await share()).toMatchObject({ MsgShareRsp: { result: true } });
  expect(await claim()).toMatchObject({ MsgFinishTaskRsp: { id: 600_001 } });
  // Passes whether the answer leaves `result` out or sends false; it just must not be true again.
  expect((await share()).MsgShareRsp).not.toHaveProperty('result', true);
  expect(await claim()).toEqual(refused(ErrorId.NoReward));
});

test('each favour to the game is paid once, by mail', async () => {
  const { MsgFollowReq, MsgCareReq, MsgLoadReq } = proto.System;
  expect(await role.ask(MsgFollowReq)).toMatchObject({ MsgFollowRsp: { result: true } });
  expect((await role.ask(MsgFollowReq)).MsgFollowRsp).not.toHaveProperty('result', true);
  expect(await role.ask(MsgCareReq)).toMatchObject({ MsgCareRsp: { result: true } });
  expect(await role.ask(MsgLoadReq)).toMatchObject({ MsgLoadRsp: { result: true } });
  expect(await role.letters('收藏有礼')).toHaveLength(1);
  expect(await role.letters('下载有礼')).toMatchObject([{ attach: [{ id: CURRENCY.gold }] }]);
});

test('a hermit has one offer a day, which stands until it is bought, and is claimed once', async () => {
  const { MsgAdventrueUpdate: met } = await role.command('setpass 60');
  expect(met).toMatchObject({ list: [{ key: 1, status: 0, count: 0, limitBuy: 1 }] });
  // The offer that stands is bought with 1601; another one of the same kind of purchase is
  // refused.
  expect(await role.command('recharge 1602')).toEqual(refused(ErrorId.SoldOut));
  expect(await role.ask(Activity.MsgAdvTaskRwdReq, { key: 1 })).toEqual(refused(ErrorId.NoReward));
  const { MsgAdventrueUpdate: bought } = await role.command('recharge 1601');
  expect(bought).toMatchObject({ list: [{ key: 1, status: 1, count: 1 }] });
  const { MsgAdventrueUpdate: later } = await role.command('zerorefresh 3');
  // Offer 1 is bought but not claimed, so it is still listed, and the three days have added a
  // single new one.
  expect(later?.list?.map(({ key }) => key)).toEqual([1, 2]);
  // Claiming takes the offer off the list, and only the second is left.
  expect(await role.ask(Activity.MsgAdvTaskRwdReq, { key: 1 })).toMatchObject({
    MsgAdventrueUpdate: { list: [{ key: 2 }] },
    MsgRewardUpdate: {},
  });
});

test('time in the game counts for its day, and not while nobody was there', async () => {
  const states = async () =>
    (await role.ask(Activity.MsgOnLineInfoReq)).MsgOnLineInfoRsp!.awdStatus!.map(row => row.status);
  await role.command('zerorefresh 1');
  await role.command('settime 0:10');
  // Ten minutes after midnight the first reward is ready (1); it becomes 2 once taken.
  expect(await states()).toEqual([1, 0, 0, 0, 0]);
  expect(await role.ask(Activity.MsgOnLineRwdReq, { pos: 1 })).toMatchObject({
    MsgOnLineRwdRsp: {},
    MsgRewardUpdate: {},
  });
  expect(await role.ask(Activity.MsgOnLineRwdReq, { pos: 1 })).toEqual(refused(ErrorId.NoReward));
  role.leave();
  // Somebody else has to move the clock while the first role is away.
  const other = await stage.startRole('简雍');
  await other.command('settime 5:00');
  role = await stage.startRole('孙乾');
  // Nearly five hours have passed, but without the player: no further reward may be ready.
  expect(await states()).toEqual([2, 0, 0, 0, 0]);
  await role.command('settime 23:59');
  // Sets the clock past midnight without a command, so the claim below is the first message of the
  // new day. The time of the day before must not count for it.
  stage.world.clock.set(stage.world.clock.now() + 60_000);
  expect(await role.ask(Activity.MsgOnLineRwdReq, { pos: 1 })).toMatchObject(refused(ErrorId.NoReward));
  await role.command('zerorefresh 1');
  expect(await states()).toEqual([0, 0, 0, 0, 0]);
});

test('the first piece of equipment that a hero wears is told once, and pays', async () => {
  await role.command('setrolelv 3');
  const claim = () => role.ask(proto.Task.MsgFinishTaskReq, { id: 203_001 });
  expect(await claim()).toEqual(refused(ErrorId.NoReward));
  const { MsgUpdateEquipBagRsp: bag } = await role.command(`additem ${GEAR.woodenSpear} 1`);
  // Puts the new piece on the hero at `cardPos`; its `uid` comes from the bag update above.
  const wear = (cardPos: number) =>
    role.ask(proto.Equip.MsgEquipCardReq, { uid: bag!.list![0].uid, cardPos, equipPos: 1 });
  expect(await wear(1)).toMatchObject({ MsgTaskUpdate: { list: [{ opt: 2, data: { id: 203_001, value: 1 } }] } });
  await wear(0);
  // The piece is worn again after the call with position 0, but the task has reached its value and
  // must not be told twice.
  expect(await wear(1)).not.toHaveProperty('MsgTaskUpdate');
  expect(await claim()).toMatchObject({ MsgFinishTaskRsp: { id: 203_001 } });
});
