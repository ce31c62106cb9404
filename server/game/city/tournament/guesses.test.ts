/*
 * Takes two testers through tournaments by commands and by the time of day. One of them is
 * strengthened so that he wins, which makes the results known beforehand. The tests share one
 * world and go on from the hour at which the last one stopped, so their order matters: stakes are
 * placed, paid and listed in the same tournament, and a later one leaves a stake open.
 */
import { beforeAll, expect, test } from 'vitest';
import { CURRENCY, ITEM } from '../../../../content/names';
import { MIGHT } from '../../../../test/might';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { strengthen } from '../../heroes/strength';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';

const { FightParty } = proto;
strengthen(({ name }) => (name === '司马徽' ? MIGHT : []));

const stage = useWorld({ testers: ['司马徽', '路人'] });
let role: Role;
let other: Role;
let ownId: number;

beforeAll(async () => {
  [role, other] = [await stage.startRole('司马徽'), await stage.startRole('路人')];
  for (const each of [role, other]) {
    for (const line of ['setpass 120', `additem ${ITEM.guessTicket} 9`]) await each.command(line);
  }
  await role.command('zerorefresh 1');
  ownId = (await role.ask(proto.Role.MsgRoleDataReq)).MsgRoleDataRsp!.roleId;
});

/**
 * `pos` is the index of an option or the id of a role, depending on the kind of question.
 */
const guess = (id: number, pos: number, by = role) => by.ask(FightParty.MsgPartyGuessReq, { id, pos });
const guesses = async (by = role) => (await by.ask(FightParty.MsgCheckGuessReq)).MsgCheckGuessRsp!.list ?? [];

test('a cheer a day is thanked for', async () => {
  expect(await role.ask(FightParty.MsgSupportFightReq)).toMatchObject({
    MsgCountUpdate: { data: { type: 25, today: 0 } },
    MsgRewardUpdate: { list: [{ id: CURRENCY.ladderCoin }, { id: ITEM.guessTicket }] },
  });
  expect(await role.ask(FightParty.MsgSupportFightReq)).toEqual(refused(ErrorId.UsedUp));
});

test('stakes are taken once, and paid out once by what has come out', async () => {
  // The hour is checked before the answer itself, so even a valid answer is refused as Over
  // outside of it.
  expect(await guess(1, 0)).toEqual(refused(ErrorId.Over));
  await role.command('tournament');
  // Question 4 asks for a winner and opens later than those about length, question 1 has no option
  // 2, and there is no row 9.
  for (const [id, pos, reason] of [
    [4, ownId, ErrorId.Over],
    [1, 2, ErrorId.Unmet],
    [9, 0, ErrorId.Missing],
  ]) {
    expect(await guess(id, pos)).toEqual(refused(reason));
  }
  // whoever is so strong needs two battles
  expect(await guess(1, 0)).toMatchObject({
    MsgMapBagItemDataUpdate: {},
    MsgCheckGuessRsp: { list: [{ id: 1, pos: 0 }] },
  });
  // One answer to each question is all a player gets, even if the second would differ.
  expect(await guess(1, 1)).toEqual(refused(ErrorId.UsedUp));
  await guess(1, 1, other);

  await role.command('settime 19:00');
  // The hours have changed: questions about length are closed now and those about winners are
  // open. Question 5 is refused because the player is not among the finalists of its group.
  expect(await guess(2, 0)).toEqual(refused(ErrorId.Over));
  expect(await guess(5, ownId)).toEqual(refused(ErrorId.Unmet));
  await guess(4, ownId);

  await role.command('settime 21:31');
  // Answers, results and letters have to come through a restart, so they are checked after one.
  await stage.restart();
  [role, other] = [await stage.startRole('司马徽'), await stage.startRole('路人')];
  expect((await guesses()).map(({ id, result }) => [id, result])).toEqual([
    [1, 1],
    [4, 1],
  ]);
  // A wrong answer keeps the result 0 and brings no letter; each right one below brings a letter
  // of its own with the question's id.
  expect([await guesses(other), await other.letters('大会竞猜')]).toEqual([[{ id: 1, pos: 1, result: 0 }], []]);
  expect((await role.letters('大会竞猜')).map(({ str, attach }) => [str, attach])).toEqual([
    [['1'], [{ id: CURRENCY.ladderCoin, count: 35 }]],
    [['4'], [{ id: CURRENCY.ladderCoin, count: 150 }]],
  ]);
});

test('lists tell how the stages went: the best of the first one, and the player', async () => {
  const { MsgGetServRankRsp: first } = await other.ask(FightParty.MsgGetServRankReq);
  const { MsgSecRankRsp: second } = await role.ask(FightParty.MsgSecRankReq);
  // The list is cut off after the best, while `total` counts everybody. Its last entry is the
  // player who asks, wherever they stand.
  expect(first!.total).toBeGreaterThan(first!.list!.length);
  expect([first!.list![99].rank, first!.list!.at(-1)!.name, second!.list!.length]).toEqual([100, '路人', 48]);
  expect(second!.list![0]).toMatchObject({ name: '司马徽', falseCount: 0 });
});

test('the evening pays for all stages in one letter, and each tournament once', async () => {
  await role.command('settime 22:01');
  const [prize, ...others] = await role.letters('比武大会奖励');
  expect(others).toEqual([]);
  expect(prize.str![0]).toContain('天组第1名');
  expect(prize.attach!.find(({ id }) => id === ITEM.recruitOrder)).toEqual({ id: ITEM.recruitOrder, count: 3 });
});

test('who is away for a month gets stakes back that nobody could win', async () => {
  await role.command('tournament');
  expect(await guesses()).toEqual([]);
  await guess(3, 1);
  await role.command('zerorefresh 30');
  expect(await guesses()).toEqual([]);
  // No final was fought for question 3, so the tickets come back instead of a prize.
  expect((await role.letters('大会竞猜')).at(-1)!.attach).toEqual([{ id: ITEM.guessTicket, count: 3 }]);
  // One letter is from the evening before; of the thirty days passed, the prizes of distant ones
  // are not made up for.
  expect(await role.letters('比武大会奖励')).toHaveLength(3);
});
