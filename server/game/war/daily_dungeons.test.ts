import { beforeAll, expect, test } from 'vitest';
import { ITEM } from '../../../content/names';
import { type Role, refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const { DailyPass } = proto;
const [TURBANS, BATTLE] = [1, 4];

const stage = useWorld({ testers: ['翼德'] });
let role: Role;

beforeAll(async () => {
  role = await stage.startRole('翼德');
  await role.command('additem 1 1000');
  await role.command('setpass 25');
  await role.command('setrolelv 150');
});

const fight = async () => {
  const { MsgBattleRsp } = await role.ask(DailyPass.MsgDailyPassBattleReq, { type: TURBANS });
  const end = await role.ask(DailyPass.MsgEndDailyPassReq, { type: TURBANS });
  return { type: MsgBattleRsp?.type, gains: end.MsgRewardUpdate, dungeon: end.MsgEndDailyPassRsp?.list?.[0] };
};

test('a victory uses a try up, pays once and opens the next level; levels that were won can be swept', async () => {
  const gains = { type: BATTLE, list: [{ id: ITEM.martialNotes, count: 17 }] };
  expect(await fight()).toEqual({ type: BATTLE, gains, dungeon: { type: TURBANS, lv: 2, count: 1, win: false } });
  expect(await role.ask(DailyPass.MsgEndDailyPassReq, { type: TURBANS })).not.toHaveProperty('MsgRewardUpdate');
  const sweep = () => role.ask(DailyPass.MsgMopUpReq, { type: TURBANS });
  expect(await sweep()).toHaveProperty('MsgError');
  expect(await fight()).toMatchObject({ dungeon: { lv: 2, count: 0, win: true } });
  expect(await role.ask(DailyPass.MsgDailyPassBattleReq, { type: TURBANS })).toEqual(refused(ErrorId.UsedUp));
  await role.command('zerorefresh 1');
  const more = await role.ask(DailyPass.MsgDailyPassBuyCountReq, { type: TURBANS, count: 1 });
  expect(more).toMatchObject({ MsgCountUpdate: { data: { today: 0 } }, MsgDailyPassBuyCountRsp: { count: 1 } });
  expect(await role.ask(DailyPass.MsgDailyPassBuyCountReq, { type: TURBANS, count: 1 })).toHaveProperty('MsgError');
  // what was bought is still there
  await role.command('zerorefresh 1');
  expect(await sweep()).toMatchObject({
    MsgRewardUpdate: { type: BATTLE, list: [{ id: ITEM.martialNotes, count: 54 }] },
    MsgDailyPassRsp: { list: expect.arrayContaining([{ type: TURBANS, lv: 2, count: 0, win: true }]) },
  });
});

test('a dungeon opens with its stage, and sells no tries before', async () => {
  expect(await role.ask(DailyPass.MsgDailyPassBattleReq, { type: 6 })).toHaveProperty('MsgError');
  const closed = await role.ask(DailyPass.MsgDailyPassBuyCountReq, { type: 6, count: 1 });
  expect(closed).toEqual(refused(ErrorId.Unmet));
});
