import { beforeAll, expect, test } from 'vitest';
import type { Replies } from '../../../content/made/messages';
import { CURRENCY, GEAR, HERO, ITEM } from '../../../content/names';
import type { Role } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const stage = useWorld({ testers: ['华佗'] });
let tester: Role;

beforeAll(async () => {
  tester = await stage.startRole('华佗');
});

/** What a command brings the player, without the tasks that follow each of them. */
async function command(line: string): Promise<Partial<Replies>> {
  const { MsgTaskListRsp: _tasks, ...heard } = await tester.command(line);
  return heard;
}

const refused = (errorId: ErrorId, ...args: string[]) => ({ MsgError: args.length ? { errorId, args } : { errorId } });
const attributes = (values: object) => ({
  MsgRoleAttrUpdate: { data: Object.entries(values).map(([name, value]) => ({ name, value })) },
});

test.each([
  ['setpass 30', { MsgMainPassLvUpdate: { passLv: 30 } }],
  ['roledata coin 10000000000', attributes({ coin: '10000000000' })],
  [
    ` additem ${ITEM.quarterClock} 3`,
    { MsgMapBagItemDataUpdate: { list: [{ opt: 2, item: { id: ITEM.quarterClock, count: 3 } }] } },
  ],
  [
    `addcard ${HERO.zhaoYun}`,
    { MsgUpdateCardBagRsp: { opt: 1, list: [{ id: HERO.zhaoYun }] }, MsgUpdateBookletRsp: {} },
  ],
  ['mail1 1041001 1041002 1', { MsgMailUpdate: { list: [{ opt: 1, mail: { mailId: 3, titleId: 1041001 } }] } }],
  ['cleanmail 1', { MsgMailUpdate: { list: [{ opt: 3 }, { opt: 3 }, { opt: 3 }] } }],
  ['setpass ', refused(ErrorId.WrongArguments, 'setpass')],
  ['roledata constructor 1', refused(ErrorId.WrongArguments, 'roledata')],
  [`additem ${ITEM.quarterClock} -3`, refused(ErrorId.WrongArguments, 'additem')],
  [`additem ${ITEM.quarterClock} 9007199254740991`, refused(ErrorId.WrongArguments, 'additem')],
  ['zerorefresh 1000000', refused(ErrorId.WrongArguments, 'zerorefresh')],
  [`addcard ${HERO.ownSpear}`, refused(ErrorId.WrongArguments, 'addcard')],
  ['ownerreward 1', refused(ErrorId.UnknownCommand, 'ownerreward')],
  ['cleanbag 3', refused(ErrorId.UnknownCommand, 'cleanbag 3')],
])('"%s" reaches the client by the usual messages', async (line, heard) => {
  const told = await command(line);
  expect(told).toMatchObject(heard);
  expect(Object.keys(told)).toEqual(Object.keys(heard));
});

test('the role is as strong as its own hero, and its tasks move on', async () => {
  expect(await tester.command('setrolelv 30')).toMatchObject({
    MsgUpdateOneCardDataRsp: { list: { pos: 1, level: 30 } },
    MsgRoleAttrUpdate: { data: [{ name: 'lv', value: '30' }, { name: 'power' }] },
    MsgTaskListRsp: { list: expect.arrayContaining([{ id: 200101, value: 30 }]) },
  });
});

test('an emptied bag can be filled with everything at once', async () => {
  const { MsgMapBagItemDataUpdate: gone } = await command('cleanbag 1');
  expect(gone?.list?.length).toBeGreaterThan(0);
  await command('addallitem 2');
  const { MsgBagDataRsp: bag } = await tester.ask(proto.Bag.MsgBagDataReq);
  expect(bag?.mapBag?.every(({ count }) => count === 2)).toBe(true);
  await command(`additem ${GEAR.ironSpear} 2`);
  const { MsgUpdateWeaponBagRsp: swords } = await command('cleanbag 2');
  expect([swords?.opt, swords?.list?.length]).toEqual([3, 2]);
});

test('the clock moves on to a time of day in China, and to the next day', async () => {
  // no building brings anything yet
  await command('setpass 1');
  stage.world.clock.set(Date.UTC(2030, 0, 1, 4));
  const time = (...parts: [number, number]) => Date.UTC(2030, 0, ...parts) / 1000;
  const dayOf = async (line: string) => {
    const { MsgTickRsp, MsgRoleAttrUpdate } = await command(line);
    return [MsgTickRsp?.servtime, Number(MsgRoleAttrUpdate?.data?.[0].value)] as const;
  };
  const [evening, today] = await dayOf('settime 20:00');
  const [noon, tomorrow] = await dayOf('settime 12:00');
  const [midnight, dayAfter] = await dayOf('zerorefresh 1');
  expect([evening, noon, midnight]).toEqual([time(1, 12), time(2, 4), time(2, 16)]);
  expect([tomorrow, dayAfter]).toEqual([today + 1, today + 2]);
  expect(await command('settime 24:00')).toEqual(refused(ErrorId.WrongArguments, 'settime'));
});

test('nobody else may give commands', async () => {
  const other = await stage.startRole('张角');
  expect(await other.command('setpass 350')).toEqual(refused(ErrorId.NoTester));
});

test('a gift code is good once for each role, however it is written', async () => {
  const redeem = (key: string) => tester.ask(proto.Gift.MsgCDKReq, { key });
  expect(await redeem('SHUHAN')).toEqual(refused(ErrorId.WrongGiftCode));
  const gains = { list: expect.arrayContaining([{ id: CURRENCY.gold, count: 100 }]) };
  expect(await redeem(' san guo')).toMatchObject({ MsgCDKRsp: {}, MsgRewardUpdate: gains });
  expect(await redeem('SanGuo')).toEqual(refused(ErrorId.GiftCodeUsed));
});
