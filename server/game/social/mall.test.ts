import { expect, test } from 'vitest';
import { ACTIVITY, CURRENCY, ITEM } from '../../../content/names';
import { HOUR } from '../../../content/rules/time';
import { type Role, refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { season } from '../../world/calendar';
import { table } from '../../world/tables';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const stage = useWorld({ testers: ['糜竺'] });
const [GROCERY, ARENA_SHOP, RARITIES] = [1, 3, 8];
/** Ten stones for 50, eighteen times a day. */
const STONES = 301_005;
/** For the boxes of a festival. */
const KEYS = 101_132;
const SPRING_SALE = 99_001;

season({ actId: SPRING_SALE, every: 'week' });
const offer = { type: ARENA_SHOP, itemModelId: STONES, costtype: CURRENCY.honour, cost: 1 };
const [ONCE, WEEKLY] = [99_001, 99_002];
table('mall')[ONCE] = { ...offer, id: ONCE, countlimit: 2 };
table('mall')[WEEKLY] = { ...offer, id: WEEKLY, countlimit: 2, activity: [SPRING_SALE] };

const buy = (role: Role, id: number, count?: number) => role.ask(proto.Mall.MsgBuyMallItemReq, { id, count });
const shops = async (role: Role) => (await role.ask(proto.Mall.MsgMallBuyInfoReq)).MsgMallBuyInfoRsp!;
const soldOut = refused(ErrorId.SoldOut);

test('what is bought is paid, counted, and limited by day, by week or for ever', async () => {
  const role = await stage.startRole('糜竺');
  expect(await buy(role, STONES, 1)).toEqual(refused(ErrorId.Closed));
  await role.command('setpass 60');
  expect(await buy(role, STONES, 1)).toEqual(refused(ErrorId.TooPoor));

  await role.command(`additem ${CURRENCY.honour} 2000`);
  expect(await buy(role, STONES, 17)).toMatchObject({
    MsgRoleAttrUpdate: { data: [{ name: 'honor', value: '1150' }] },
    MsgBuyMallItemRsp: { mallBuy: [{ id: STONES, count: 17 }], list: [{ id: ITEM.refiningStone, count: 170 }] },
  });
  for (const count of [0, -1]) expect((await buy(role, STONES, count)).MsgError).toBeDefined();
  expect(await buy(role, STONES, 2)).toEqual(soldOut);
  for (const id of [ONCE, WEEKLY]) await buy(role, id, 2);
  for (const id of [ONCE, WEEKLY]) expect(await buy(role, id, 1)).toEqual(soldOut);
  const counts = async () => (await shops(role)).list!.map(({ id, count }) => [id, count]);
  expect(await counts()).toEqual([
    [ONCE, 2],
    [WEEKLY, 2],
    [STONES, 17],
  ]);

  await role.command('zerorefresh 7');
  expect(await counts()).toEqual([
    [ONCE, 2],
    [WEEKLY, 0],
    [STONES, 0],
  ]);
  role.leave();
});

test('a shop of many goods offers others at noon, and says so', async () => {
  const role = await stage.startRole('糜竺');
  await role.command('setpass 161');
  const rarities = async () => (await shops(role)).refresh!.find(({ type }) => type === RARITIES)!;
  await role.command('settime 11:59');
  const before = await rarities();
  expect(before.list).toHaveLength(9);
  await role.command('additem 3 1000');
  expect(await role.command('settime 12:00')).toHaveProperty('MsgMallBuyInfoRsp');
  const after = await rarities();
  expect(after.time! - before.time!).toBe(6 * HOUR);
  const [gone] = before.list!.filter(id => !after.list!.includes(id));
  expect(await buy(role, gone, 1)).toEqual(soldOut);
  expect(await buy(role, after.list![0], 1)).toHaveProperty('MsgBuyMallItemRsp');
  role.leave();
});

test('what only an event sells is there whenever it runs', async () => {
  const role = await stage.startRole('糜竺');
  const isSold = async () => (await shops(role)).refresh!.find(({ type }) => type === GROCERY)!.list!.includes(KEYS);
  await role.command(`activity ${ACTIVITY.festivalBoxes} 0`);
  expect(await isSold()).toBe(false);
  await role.command(`activity ${ACTIVITY.festivalBoxes} 3`);
  expect(await isSold()).toBe(true);
  role.leave();
});
