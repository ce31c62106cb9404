import { beforeAll, expect, test, vi } from 'vitest';
import { DAY, HOUR, SECOND } from '../../../content/rules/time';
import { type Role, refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { command } from '../obey';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';
import { spend } from './counts';

/** Monday noon in China. */
const NOON = Date.UTC(2030, 0, 7, 4);
const [PLUNDER, ARREST, SUPPLY, TROOPS] = [12, 23, 26, 28];

command('spend', (player, words) => spend(player, words.number(), words.number()));

const stage = useWorld({ testers: ['云长'] });
let role: Role;

beforeAll(async () => {
  vi.setSystemTime(NOON);
  role = await stage.startRole('云长');
  await role.command('additem 1 1000');
});

const use = async (type: number, amount = 1) => (await role.command(`spend ${type} ${amount}`)).MsgCountUpdate?.data;
const buy = (groupId: number, count: number) => role.ask(proto.Count.MsgCountBuyReq, { groupId, count });
const seen = async (type: number) => {
  const { MsgAllCountRsp } = await role.ask(proto.Count.MsgAllCountReq);
  return MsgAllCountRsp?.data?.find(counter => counter.type === type);
};

test('tries are used and bought, and are there again the next morning', async () => {
  expect(await use(PLUNDER, 3)).toMatchObject({ type: PLUNDER, today: 0, todayall: 3, nextcount: 0 });
  expect(await role.command(`spend ${PLUNDER} 1`)).toMatchObject(refused(ErrorId.UsedUp));
  const { MsgCountUpdate, MsgRoleAttrUpdate } = await buy(PLUNDER, 3);
  expect(MsgCountUpdate?.data).toMatchObject({ today: 3, buy: 3, costcount: 3, buyweek: 3 });
  expect(MsgRoleAttrUpdate?.data).toEqual([{ name: 'gold', value: expect.any(String) }]);
  expect(await buy(PLUNDER, 1)).toEqual(refused(ErrorId.UsedUp));

  await use(PLUNDER, 3);
  vi.setSystemTime(NOON + 13 * HOUR * SECOND);
  // who is there over midnight hears of it
  const { MsgAllCountRsp } = await role.ask(proto.System.MsgTickReq);
  const next = { today: 3, buy: 0, buyweek: 3 };
  expect(MsgAllCountRsp?.data?.find(({ type }) => type === PLUNDER)).toMatchObject(next);
  vi.setSystemTime(NOON + 7 * DAY * SECOND);
  expect(await seen(PLUNDER)).toMatchObject({ ...next, buyweek: 0 });
});

test('some tries come back one by one', async () => {
  const now = Date.now();
  const next = (now + 4 * HOUR * SECOND) / 1000;
  expect(await use(ARREST, 2)).toMatchObject({ today: 1, nextcount: next });
  vi.setSystemTime(now + 5 * HOUR * SECOND);
  expect(await seen(ARREST)).toMatchObject({ today: 2, nextcount: next + 4 * HOUR });
  vi.setSystemTime(now + 9 * HOUR * SECOND);
  expect(await seen(ARREST)).toMatchObject({ today: 3, nextcount: 0 });
});

test('troops are paid with supply', async () => {
  await use(TROOPS, 60);
  await buy(TROOPS, 50);
  expect(await seen(TROOPS)).toMatchObject({ today: 90 });
  expect(await seen(SUPPLY)).toMatchObject({ today: 0 });
  expect(await buy(TROOPS, 1)).toEqual(refused(ErrorId.UsedUp));
});
