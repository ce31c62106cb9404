/*
 * Runs a test world on a mocked clock and checks what passing time earns a role: pay for the
 * march, boxes for time in the game, and a reward for absence. Those tests start roles in the
 * shared stage, move the clock with pass, and compare the answers to their requests. Amounts
 * depend on the seconds gone by, so the order of pass, ask and leave matters. The last test reads
 * the box conditions through the login server's HTTP address instead.
 */
import { expect, test, vi } from 'vitest';
import { CURRENCY } from '../../../content/names';
import { DAY, HOUR } from '../../../content/rules/time';
import { refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const stage = useWorld();

/**
 * Starts from the mocked Date.now(), so successive calls add up.
 */
const pass = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);
const noReward = refused(ErrorId.NoReward);

test('the march is paid by the time it took, however often a client asks', async () => {
  const role = await stage.startRole('liao');
  const march = () => role.ask(proto.MainPass.MsgHangRewardReq);
  const paid = (exp: number, coin: number) => {
    const list = [
      { id: CURRENCY.experience, count: exp },
      { id: CURRENCY.coin, count: coin },
    ];
    return { MsgRoleAttrUpdate: expect.anything(), MsgRewardUpdate: { type: -1, list } };
  };
  pass(60);
  expect(await march()).toMatchObject(paid(22, 25));
  // No time has passed since the first request, so the answer has neither a list nor a change of
  // attributes.
  expect(await march()).toEqual({ MsgRewardUpdate: { type: -1 } });
  pass(DAY);
  // A whole day pays ten times the minute above, not 1440 times, so the pay for one wait has a
  // ceiling.
  expect(await march()).toMatchObject(paid(220, 250));
});

test('the boxes of the stage open one by one, by the time in the game', async () => {
  const first = await stage.startRole('zhao');
  pass(50);
  // the time counts up to the last message
  await first.ask(proto.System.MsgTickReq);
  // These 20 seconds follow the last message and are lost, as is the hour below: the time is still
  // 50 after the restart.
  pass(20);
  first.leave();
  await stage.restart();
  pass(HOUR);
  const role = await stage.startRole('zhao');
  const boxes = async () => (await role.ask(proto.Activity.MsgOnceOnLineInfoReq)).MsgOnceOnLineInfoRsp;
  const open = (pos: number) => role.ask(proto.Activity.MsgOnceOnLineRwdReq, { pos });
  expect(await boxes()).toMatchObject({ time: 50, awdStatus: expect.arrayContaining([{ pos: 1, status: 0 }]) });
  expect(await open(1)).toEqual(noReward);
  // 50 + 10 seconds reach the 60 that the first box needs.
  pass(10);
  expect(await open(1)).toMatchObject({
    MsgOnceOnLineRwdRsp: { awdStatus: expect.arrayContaining([{ pos: 1, status: 2 }]) },
    MsgRewardUpdate: { list: [{ id: CURRENCY.coin }] },
  });
  // Opening a box sets the time back to 0.
  expect(await boxes()).toMatchObject({ time: 0 });
  expect(await open(1)).toEqual(noReward);
});

test('whoever was away is paid for it once, and more for gold', async () => {
  await stage.startRole('huang');
  const comeBack = async (seconds: number) => {
    // a page that sleeps keeps its link, but says nothing
    pass(seconds);
    stage.world.dropLinks();
    return stage.startRole('huang');
  };
  const first = await comeBack(2 * HOUR);
  expect(first.greeting.MsgLogoutInfoRsp).toEqual({ allLogout: 0, curOut: 7200 });
  // a moment is no absence
  const back = await comeBack(30);
  // The 7200 seconds not yet claimed have moved to allLogout, and the 30 new ones count as 0.
  expect(back.greeting.MsgLogoutInfoRsp).toEqual({ allLogout: 7200, curOut: 0 });
  const claim = (id: number) => back.ask(proto.LogoutRwd.MsgGetLogoutRwdReq, { id });
  // Claim 2 doubles the pay: 120 minutes at 22 experience make 2640, twice that is 5280. It costs
  // 20 gold.
  expect(await claim(2)).toMatchObject({
    MsgRewardUpdate: { list: [{ id: CURRENCY.experience, count: 2 * 120 * 22 }, { id: CURRENCY.coin }] },
  });
  // One claim uses up the absence, whichever id it was made with.
  expect(await claim(1)).toEqual(noReward);
  expect((await back.ask(proto.Role.MsgRoleDataReq)).MsgRoleDataRsp).toMatchObject({ gold: 200 - 2 * 10 });
});

test('the login server tells when the boxes open', async () => {
  const address = `${stage.world.url}/login/?module=Activity&func=GetActivityInfo&uid=10142-1,10999-1`;
  const { data } = await (await fetch(address)).json();
  // Both ids are asked for, but toEqual allows no further key, so 10999-1 must be left out of the
  // answer.
  expect(data).toEqual({ '10142-1': expect.arrayContaining([{ cond: ['60'], reward: [[CURRENCY.coin, 10_000]] }]) });
});
