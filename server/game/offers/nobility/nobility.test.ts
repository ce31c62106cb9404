/*
 * Checks the order of nobility through the messages a client would send: its tasks, its two tracks
 * of fifty levels, the level packs and the mail for what was left unclaimed. The helpers start a
 * role, read the order, claim a level and finish a weekly task. Each test uses a tester of its
 * own, so no progress carries over from one to another. The clock is set back to the same Tuesday
 * before each, and the last test moves it on to cross the end of a week and of a month.
 */
import { beforeEach, expect, test } from 'vitest';
import { ITEM } from '../../../../content/names';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';

const { Activity } = proto;
const stage = useWorld({ testers: ['荀攸', '程昱', '贾诩'] });
const [UNLOCK, FIVE_LEVELS, TWENTY_LEVELS] = [1441, 1442, 1444];
const NO_REWARD = refused(ErrorId.NoReward);
/** Numbers of the terms. */
const [DAY, WEEK] = [1, 2];

/** A Tuesday. */
beforeEach(() => stage.world.clock.set(Date.parse('2030-01-15T12:00+08:00')));

async function start(name: string): Promise<Role> {
  const role = await stage.startRole(name);
  await role.command('setpass 70');
  return role;
}
const order = async (role: Role) => (await role.ask(Activity.MsgGeneralInfoReq)).MsgGeneralUpdate!;
const claimLevel = (role: Role, lv: number) => role.ask(Activity.MsgGenLvRwdReq, { lv });
/**
 * Keeps only the attachments of letters with this title, so other mail does not disturb the
 * comparisons.
 */
const letters = async (role: Role) => (await role.letters('王侯晋升')).map(({ attach }) => attach);

/** Brings the experience of a weekly task. */
async function recruit(role: Role) {
  // The orders are handed out first so that the draw can be paid for.
  await role.command(`additem ${ITEM.recruitOrder} 10`);
  return role.ask(Activity.MsgDrawCardReq, { id: 2 });
}

test('tasks bring experience at once, and rewards when they are claimed; levels bring theirs on both tracks', async () => {
  const role = await start('荀攸');
  const before = await order(role);
  expect(before).toMatchObject({ exp: 0, buy: 0, lvBuy: [0, 0, 0] });
  expect([before.rwdStatus, before.buyStatus].map(track => track!.length)).toEqual([50, 50]);
  // what is still closed waits
  expect(before.weekTask!.map(({ type }) => type)).toEqual([6, 7, 9, 10]);
  // Without experience not even the first level is reached.
  expect(await claimLevel(role, 1)).toEqual(NO_REWARD);

  const { MsgGeneralUpdate: after } = await recruit(role);
  // Finishing the task gives its 100 experience before anything is claimed, and that is enough for
  // level 1. Status 1 means ready to claim, and 2 claimed.
  expect(after).toMatchObject({ exp: 100, weekTask: [{ cond: 7, speed: 7, status: 1 }, {}, {}, {}] });
  const { key } = after!.weekTask![0];
  const claimTask = (type: number) => role.ask(Activity.MsgGenTaskRwdReq, { type, key });
  // The key belongs to a weekly task, so asking for it under the daily term finds no reward.
  expect(await claimTask(DAY)).toEqual(NO_REWARD);
  // Experience stays at 100, since claiming brings only the goods.
  expect(await claimTask(WEEK)).toMatchObject({
    MsgRewardUpdate: { list: [{ id: ITEM.eliteOrder, count: 1 }] },
    GeneralUpdateByType: { list: [{ type: 'weekTask', value: [{ key, status: 2 }] }], exp: 100 },
  });
  expect(await claimTask(WEEK)).toEqual(NO_REWARD);

  // The second track is not bought yet, so its level 1 stays at 0 while the first track pays.
  expect(await claimLevel(role, 1)).toMatchObject({
    MsgRewardUpdate: { list: [{ id: ITEM.rankPill }, { id: ITEM.martialNotes }] },
    GeneralRwdUpdate: { list: [{ value: [{ lv: 1, status: 2 }] }, { value: [{ lv: 1, status: 0 }] }] },
  });
  expect((await role.command(`recharge ${UNLOCK}`)).MsgGeneralUpdate).toMatchObject({ buy: 1 });
  expect(await role.command(`recharge ${UNLOCK}`)).toEqual(refused(ErrorId.Owned));
  // The same level can be claimed again after the purchase, and now gives only what the second
  // track holds.
  expect(await claimLevel(role, 1)).toMatchObject({ MsgRewardUpdate: { list: [{ id: ITEM.recruitOrder, count: 1 }] } });
  // Levels 0 and 51 lie outside the track, 1 is taken on both tracks, and 2 is not reached.
  for (const lv of [0, 1, 2, 51]) expect(await claimLevel(role, lv)).toEqual(NO_REWARD);
});

test('levels are sold twice in each pack, up to the last one', async () => {
  const role = await start('程昱');
  const buy = (id: number) => role.command(`recharge ${id}`);
  // Five levels are worth 500 experience, 100 for each. `lvBuy` counts the purchases of each pack.
  expect((await buy(FIVE_LEVELS)).MsgGeneralUpdate).toMatchObject({ exp: 500, lvBuy: [1, 0, 0] });
  await buy(FIVE_LEVELS);
  expect(await buy(FIVE_LEVELS)).toEqual(refused(ErrorId.SoldOut));
  await buy(TWENTY_LEVELS);
  await buy(TWENTY_LEVELS);
  const { MsgGeneralUpdate: full } = await recruit(role);
  // Twice 500 and twice 2000 make 5000, which is level 50. The 100 from recruiting is not added on
  // top.
  expect(full).toMatchObject({ exp: 5000, lvBuy: [2, 0, 2] });
  // This pack has not been bought at all, so it is refused because of the level and not because of
  // its limit.
  expect(await buy(1443)).toEqual(refused(ErrorId.AtMost));
});

test('all begins anew in its time, and what was earned and not claimed comes by mail', async () => {
  // a Saturday
  stage.world.clock.set(Date.parse('2030-01-26T12:00+08:00'));
  const role = await start('贾诩');
  await role.command(`recharge ${UNLOCK}`);
  await recruit(role);
  await role.command('zerorefresh 1');
  // It is Sunday now and the week still runs, so nothing is mailed. The next step reaches Monday.
  expect(await letters(role)).toEqual([]);
  await role.command('zerorefresh 1');
  expect(await letters(role), 'of the week').toEqual([[{ id: ITEM.eliteOrder, count: 1 }]]);
  expect((await order(role)).weekTask![0]).toMatchObject({ speed: 0, status: 0 });

  await recruit(role);
  // The new week has reset the task, so it brings another 100, while the experience and the
  // unlocked track last through the month.
  expect(await order(role)).toMatchObject({ exp: 200, buy: 1 });
  await claimLevel(role, 1);
  // Four days lead from Monday 28 January to Friday 1 February, so the month ends in the middle of
  // a week. The letter skipped by `slice(1)` is the one from the first week.
  await role.command('zerorefresh 4');
  const [week, month, ...others] = (await letters(role)).slice(1);
  expect(others).toEqual([]);
  // The weekly task was finished again and not claimed. Of the two levels reached only the first
  // was claimed, so the month's letter brings level 2 of both tracks.
  expect([week, month!.map(({ id }) => id)]).toEqual([
    [{ id: ITEM.eliteOrder, count: 1 }],
    [ITEM.refiningStone, ITEM.quenchingOil, ITEM.goldThread, ITEM.jadeSand],
  ]);
  const next = await order(role);
  expect(next).toMatchObject({ exp: 0, buy: 0 });
  // No level on either track may keep a status from the month before.
  expect([...next.rwdStatus!, ...next.buyStatus!].some(({ status }) => status)).toBe(false);
});
