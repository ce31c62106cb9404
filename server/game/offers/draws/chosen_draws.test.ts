/*
 * Plays three kinds of draws through real requests in a test world with a fixed seed: hatching,
 * wishes and the ring of own choice. Each test starts its own role without gold, switches its
 * activity on by command and then follows the replies. Chances are compared with the percentages
 * in the text for players, while guarantees and refusals are checked exactly.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Common } from '../../../../content/made/messages';
import { ACTIVITY, GEAR, ITEM } from '../../../../content/names';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { table } from '../../../world/tables';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';

const { Activity } = proto;
/**
 * Enough draws to make the shares steady: one percent is 40 of them.
 */
const MANY = 4000;
const GOOD = [ITEM.eliteOrder, ITEM.scholarCard, ITEM.awakeningStone];
/** Row of `i18n` with the chances. */
const RULES = 1002291;

/**
 * Each test takes one name from the end, so there must be at least as many names as tests.
 */
const names = ['大乔', '小乔', '步练师'];
const stage = useWorld({ testers: [...names], seed: 11 });
let role: Role;
beforeEach(async () => {
  role = await stage.startRole(names.pop()!);
  await role.command('setpass 110');
  // Without gold the refusals for being too poor do not depend on what a new role owns.
  await role.command('roledata gold 0');
});

test('jade hatches spirits by the odds that players are told, the great one within fifty', async () => {
  await role.command(`activity ${ACTIVITY.hatching} 1`);
  const hatch = () => role.ask(Activity.MsgDrawCardReq, { id: 8 });
  expect(await hatch()).toEqual(refused(ErrorId.TooPoor));
  await role.command(`additem ${ITEM.spiritJade} ${MANY}`);
  // Draws since the great prize last came, carried over from one batch of ten to the next.
  let since = 0;
  const drawn = [0, 0, 0];
  for (let times = 0; times < MANY; times += 10) {
    const { list = [], fLowTimes } = (await hatch()).MsgDrawCardRsp!;
    for (const { id = 0 } of list) {
      since = id === ITEM.zhugeLiangToken ? 0 : since + 1;
      // At most 49 misses in a row may be seen, so the fiftieth draw has to bring the great one.
      expect(since).toBeLessThan(50);
      drawn[id === ITEM.zhugeLiangToken ? 0 : GOOD.includes(id) ? 1 : 2]++;
    }
    // The server's own counter must agree with the one kept here after each batch.
    expect(fLowTimes).toBe(since);
  }
  // Reads the percentages out of the text itself, in the order great, good, plain, so a change of
  // text or odds on one side alone shows up.
  const told = [...table('i18n')[RULES].value!.matchAll(/([\d.]+)%/g)].map(([, percent]) => Number(percent));
  expect(told).toHaveLength(3);
  // what is sure comes on top
  for (const [grade, chance] of told.entries()) {
    expect(Math.abs((100 * drawn[grade]) / MANY - chance)).toBeLessThan(2.5);
  }
  await role.command('zerorefresh 1');
  expect(await hatch()).toEqual(refused(ErrorId.Over));
});

test('only what was wished for is drawn, and the first grade within fifty', async () => {
  await role.command(`activity ${ACTIVITY.wishes} 1`);
  const draw = (times: number) => role.ask(Activity.MsgDrawOptionalRwdReq, { times });
  const { MsgOptionalInfoRsp: first } = await role.ask(Activity.MsgOptionalInfoReq);
  // Before anything is wished for, each of the four grades stands at its first choice.
  expect(first).toEqual({ lucknum: 0, rwdOptional: [1, 2, 3, 4].map(quality => ({ quality, type: 1 })) });
  expect(await draw(10)).toEqual(refused(ErrorId.TooPoor));
  await role.command('roledata gold 5000');
  // There is gold enough by now, so this refusal is about the number of draws.
  expect(await draw(3)).toEqual(refused(ErrorId.Missing));
  const choose = (quality: number, type: number) =>
    role.ask(Activity.MsgGetOptionalRwdReq, { list: [{ quality, type }] });
  // Grades just below and above the four that exist, then a choice beyond those of the first
  // grade.
  for (const [quality, type] of [
    [0, 1],
    [5, 1],
    [1, 5],
  ]) {
    expect(await choose(quality, type)).toEqual(refused(ErrorId.Missing));
  }
  for (const quality of [1, 2, 3, 4]) await choose(quality, 4);
  const drawn = new Set<number | undefined>();
  // Five batches make the fifty draws within which the first grade must come.
  for (let times = 0; times < 5; times++) {
    for (const { id } of (await draw(10)).MsgUpdataOptionalRsp!.rewardList!) drawn.add(id);
  }
  expect(drawn).toContain(GEAR.dragonSoul);
  // The check runs from the drawn things to this list: nothing else may come, but not all six have
  // to.
  expect([
    GEAR.dragonSoul,
    GEAR.tigerSoul,
    ITEM.diviningSticks,
    ITEM.soulSand,
    ITEM.diviningStone,
    ITEM.soulEssence,
  ]).toEqual(expect.arrayContaining([...drawn]));
  // The fifty draws have used up so much of the 5000 gold that not even a single one can be paid.
  expect(await draw(1)).toEqual(refused(ErrorId.TooPoor));
});

test('what is spent turns a ring of own choice; nothing comes twice, and what is left comes by mail', async () => {
  await role.command(`activity ${ACTIVITY.choice} 1`);
  await role.command('roledata gold 9999');
  const spend = (times: number) => role.ask(Activity.MsgLuckRuyiReq, { times });
  const draw = () => role.ask(Activity.MsgDrawChoiceRwdReq);
  // Takes the first so many positions of each tier; `pick(1, 2, 4, 7)` makes a full ring of 14.
  const pick = (...picks: number[]) =>
    role.ask(Activity.MsgGetChoiceRwdReq, {
      list: picks.flatMap((count, tier) =>
        Array.from({ length: count }, (_, place) => ({ quality: tier + 1, pos: place + 1 })),
      ),
    });
  // The abacus is only a means to spend gold, which is what earns turns on the ring.
  await role.command(`activity ${ACTIVITY.abacus} 1`);
  expect(await draw()).toHaveProperty('MsgError');
  // Nothing at all, the last tier left out, one too many in the first, and too many in the last.
  for (const picks of [[], [1, 2, 4], [2, 2, 4, 7], [1, 2, 4, 11]]) {
    expect(await pick(...picks)).toHaveProperty('MsgError');
  }
  expect(await pick(1, 2, 4, 7)).toMatchObject({ MsgChoiceRwdInfoRsp: { status: 1, count: 0 } });
  expect(await draw()).toEqual(refused(ErrorId.UsedUp));
  for (const _ of [1, 2, 3]) await spend(10);
  const { MsgChoiceRwdInfoRsp: ring } = await role.ask(Activity.MsgChoiceRwdInfoReq);
  expect(ring).toMatchObject({ status: 1, count: 18 });
  const drawn: Common.Reward[] = [];
  // Draws once for each slot, so 14 of the 18 turns are used.
  for (const _ of ring!.rewardList!) drawn.push(...(await draw()).MsgUpdataChoiceRsp!.reward!);
  // Sorted texts of id and count compare both lists whatever the order, and still notice a thing
  // that comes twice.
  const sorted = (things: Common.Reward[]) => things.map(({ id, count }) => `${id}:${count}`).sort();
  expect(sorted(drawn)).toEqual(sorted(ring!.rewardList!.flatMap(({ reward }) => reward!)));
  expect(await draw()).toHaveProperty('MsgError');

  const fresh = await role.ask(Activity.MsgRefreshChoiceReq);
  // Of 18 turns 14 are used, and the 100 gold for the reset earns one more: 18 + 1 - 14 = 5.
  expect(fresh).toMatchObject({ MsgChoiceRwdInfoRsp: { status: 0, count: 5 } });
  expect(await role.ask(Activity.MsgRefreshChoiceReq)).toHaveProperty('MsgError');
  await role.command('zerorefresh 2');
  expect(await draw()).toEqual(refused(ErrorId.Over));
  // Nothing was chosen for the new ring, so the five turns left are made on the first things of
  // each tier.
  expect(await role.letters('随心选')).toMatchObject([{ attach: expect.any(Array) }]);
});
