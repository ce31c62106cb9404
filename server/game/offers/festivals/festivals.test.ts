/*
 * Plays the tasks, the lantern exchange, the chosen packs and the boxes of a festival through
 * client requests. Each test has a role of its own, started on the same autumn day by `celebrate`,
 * and then moves the shared clock forward where a later day or another festival matters. Payments
 * and items come from commands, so the expected counts follow from the amounts given here.
 */
import { expect, test } from 'vitest';
import type { Replies } from '../../../../content/made/messages';
import { ITEM } from '../../../../content/names';
import { DAY, SECOND } from '../../../../content/rules/time';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';

const { Activity } = proto;
const stage = useWorld({ testers: ['公孙瓒', '卢植', '刘虞', '皇甫嵩'] });
const MID_AUTUMN = Date.parse('2027-09-14T12:00+08:00');

async function celebrate(name: string): Promise<Role> {
  // The clock is set before the role starts, so that its first login falls into the festival
  // whatever an earlier test did to the time.
  stage.world.clock.set(MID_AUTUMN);
  const role = await stage.startRole(name);
  await role.command('setpass 60');
  return role;
}

test('tasks count what was done since the festival began; what was earned is not lost with it', async () => {
  const role = await celebrate('公孙瓒');
  const tasks = async () => (await role.ask(Activity.MsgHolidayTaskInfoReq)).MsgHolidayUpdate!.list!;
  expect((await tasks())[0]).toEqual({ key: 1, status: 0, cond: 1 });
  expect(await role.ask(Activity.MsgHolidayTaskRwdReq, { pos: 1 })).toEqual(refused(ErrorId.NoReward));
  const { clock } = stage.world;
  // Two more days with a login make three, which meets the first goal of 3 but not the second of
  // 7.
  for (let day = 1; day < 3; day++) {
    clock.set(clock.now() + DAY * SECOND);
    await role.letters();
  }
  expect((await tasks())[0]).toEqual({ key: 1, status: 1, cond: 3 });
  clock.set(clock.now() + 30 * DAY * SECOND);
  const gifts = (await role.letters()).filter(({ titleStr }) => ['节庆任务', '佳节花灯'].includes(titleStr));
  // Two greetings of 5 lanterns and one unclaimed task with 10 lanterns and a key. The first day
  // brought no greeting, because that login came before `setpass` opened the function.
  expect(gifts.flatMap(({ attach }) => attach)).toEqual([
    { id: ITEM.lantern, count: 5 },
    { id: ITEM.lantern, count: 5 },
    { id: ITEM.lantern, count: 10 },
    { id: ITEM.bronzeKey, count: 1 },
  ]);
  // nobody is told to celebrate on the days of the dead
  const wishes = async () => (await role.letters('佳节花灯')).map(({ str }) => str?.join('') ?? '');
  expect((await wishes()).filter(text => text.includes('同庆'))).toHaveLength(2);
  // A quiet festival: its greeting has another text, which the filter tells apart by the missing
  // words of celebration.
  clock.set(Date.parse('2028-04-04T12:00+08:00'));
  await role.letters();
  expect((await wishes()).filter(text => !text.includes('同庆'))).toEqual([expect.stringContaining('故人')]);
});

test('lanterns bring the outfit of the festival, which nobody gets twice', async () => {
  const role = await celebrate('卢植');
  // The outfit takes 100 and five recruit orders at 20 take another 100, so no refusal below is
  // for want of lanterns.
  await role.command(`additem ${ITEM.lantern} 300`);
  const exchange = (key: number, count = 1) => role.ask(Activity.MsgGetExcRwdReq, { key, count });
  const { MsgExchangeItemRsp, MsgWardrobeUpdate } = await exchange(1);
  expect(MsgWardrobeUpdate!.wardrobe).toMatchObject({ id: 4 });
  expect(MsgExchangeItemRsp!.list!.slice(0, 2)).toEqual([
    { key: 1, count: 1 },
    { key: 2, count: 0 },
  ]);
  const { clock } = stage.world;
  clock.set(Date.parse('2028-10-03T12:00+08:00'));
  // A new season with fresh counts, but the same outfit: it is refused because the role owns it,
  // while the second offer can be bought up to its limit of 5 again.
  expect((await exchange(1)).MsgError).toEqual({ errorId: ErrorId.SoldOut });
  expect((await exchange(2, 5)).MsgRewardUpdate!.list).toEqual([{ id: ITEM.recruitOrder, count: 5 }]);
  clock.set(clock.now() + 10 * DAY * SECOND);
  expect((await exchange(3)).MsgError).toEqual({ errorId: ErrorId.Over });
});

test('a pack holds what was chosen before it was paid for', async () => {
  const role = await celebrate('刘虞');
  const choose = (pos: number, posList: number[]) => role.ask(Activity.MsgRecLimitBuyReq, { pos, posList });
  // One choice too few, a number beyond the three things of the last slot, and one choice too
  // many.
  for (const wrong of [
    [1, 2],
    [1, 2, 9],
    [1, 2, 3, 1],
  ])
    expect((await choose(1, wrong)).MsgError).toBeDefined();
  await choose(1, [2, 3, 1]);
  const { MsgRecLimitBuyInfoRsp, MsgRewardUpdate } = await role.command('recharge 1721');
  // The gold leads, then come the second, third and first thing of the three slots, as chosen.
  expect(MsgRewardUpdate!.list!.map(({ id }) => id)).toEqual([
    1,
    ITEM.refiningStone,
    ITEM.soulEssence,
    ITEM.recruitOrder,
  ]);
  expect(MsgRecLimitBuyInfoRsp!.list![0]).toEqual({ pos: 1, count: 1 });
  // without a choice it is the first thing of each slot
  const { MsgRewardUpdate: first } = await role.command('recharge 1722');
  expect(first!.list!.map(({ id }) => id)).toEqual([1, ITEM.rankPill, ITEM.starJade, ITEM.recruitOrder]);
  await role.command('recharge 1722');
  // This pack is limited to 2, and both were paid for above.
  expect(await role.command('recharge 1722')).toEqual(refused(ErrorId.SoldOut));
});

test('the great prize of each floor lies in one of its boxes, and leads to the next one', async () => {
  const role = await celebrate('皇甫嵩');
  const open = (pos: number) => role.ask(Activity.MsgOpenBoxRwdReq, { pos });
  const choose = (pos: number) => role.ask(Activity.MsgGetOpenBoxRwdReq, { pos });
  expect((await open(1)).MsgError).toBeDefined();
  // A floor has three great prizes, so there is no fourth.
  expect((await choose(4)).MsgError).toBeDefined();
  await choose(2);
  // The choice was accepted, so now only the key is missing. The failed attempt leaves box 1 shut,
  // and the loop can open it.
  expect(await open(1)).toEqual(refused(ErrorId.TooPoor));
  // Enough for the worst case of five floors with 25 boxes each.
  await role.command(`additem ${ITEM.bronzeKey} 125`);

  const found: number[] = [];
  let state: Replies['MsgOpenBoxInfoRsp'] | undefined;
  for (let floor = 1; floor <= 5; floor++) {
    if (floor > 1) await choose(2);
    // The floor has its choice already, so a second one is refused.
    expect((await choose(1)).MsgError).toBeDefined();
    for (let pos = 1; pos <= 25; pos++) {
      const { MsgOpenBoxInfoRsp, MsgRewardUpdate } = await open(pos);
      state = MsgOpenBoxInfoRsp;
      // Only the great prize is shown as a gain; a reply without it means a plain box, and the
      // search goes on.
      if (!MsgRewardUpdate) continue;
      found.push(MsgRewardUpdate.list![0].id);
      break;
    }
    // The floor just finished and those below it are -1; the next has no choice yet and is 0.
    expect(state!.boxStatus!.map(({ status }) => status)).toEqual([1, 2, 3, 4, 5].map(pos => (pos <= floor ? -1 : 0)));
  }
  expect(found).toEqual([ITEM.soulCasket, ITEM.refiningPack, ITEM.darkIron, ITEM.recruitOrder, ITEM.weaponChoice]);
  // The last floor keeps its boxes, so its great prize is still the latest entry.
  expect(state!.openBox!.at(-1)!.reward![0].id).toBe(ITEM.weaponChoice);
  expect((await open(25)).MsgError).toBeDefined();
});
