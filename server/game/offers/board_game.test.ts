/*
 * Plays one season of the board game from start to end as a tester: refusals first, then throws,
 * choices of prizes, a claim and the letter for what was left. The steps build on each other, so
 * their order matters.
 */
import { expect, test } from 'vitest';
import { ACTIVITY, ITEM } from '../../../content/names';
import { refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const { Activity } = proto;
/**
 * The seed fixes the dice, on which the number of laps below depends.
 */
const stage = useWorld({ testers: ['刘备'], seed: 7 });

test('dice lead over the board; laps bring what was chosen, at last by mail', async () => {
  const role = await stage.startRole('刘备');
  const roll = (num: number) => role.ask(Activity.MsgDiceDiceRwdReq, { num });
  await role.command('setpass 90');
  // The activity does not run yet.
  expect(await roll(1)).toEqual(refused(ErrorId.Over));
  await role.command(`activity ${ACTIVITY.boardGame} 3`);
  expect(await role.ask(Activity.MsgFujiaWordInfoReq)).toMatchObject({ MsgFujiaWordInfoRsp: { pos: 1, circle: 0 } });
  // The third button throws ten dice, and only the five free ones are there.
  expect(await roll(3)).toEqual(refused(ErrorId.TooPoor));
  expect(await roll(4)).toEqual(refused(ErrorId.Missing));
  const { MsgUpdataFujiaRsp: first } = await roll(1);
  expect(first).toMatchObject({ pos: 1 + first!.stepsNum!, rewardList: [{ count: expect.any(Number) }] });

  const choose = (key: number, pos: number) => role.ask(Activity.MsgGetInitFujiaWordReq, { key, pos });
  await choose(1, 2);
  await choose(2, 3);
  for (const [key, pos] of [
    [1, 4],
    [7, 1],
    [0, 0],
  ]) {
    // There is no fourth prize, no seventh goal, and numbers begin with 1.
    expect(await choose(key, pos)).toEqual(refused(ErrorId.Missing));
  }
  await role.command(`additem ${ITEM.die} 30`);
  let [steps, last] = [first!.stepsNum!, first!];
  for (let time = 0; time < 3; time++) {
    last = (await roll(3)).MsgUpdataFujiaRsp!;
    steps += last.stepsNum!;
  }
  // The walk began on cell 1, so 50 steps would mean two laps and cell 3.
  expect(last).toMatchObject({ pos: 1 + (steps % 24), circle: Math.floor(steps / 24) });
  expect(last.circle).toBeGreaterThanOrEqual(3);

  const claim = () => role.ask(Activity.MsgGetFujiaWordRwdReq, { key: 1 });
  const { MsgUpdataFujiaRsp: claimed } = await claim();
  // Prize 2 was chosen for the first goal, so `key` is 2.
  expect(claimed).toMatchObject({
    stepsNum: 0,
    rewardList: [{ id: ITEM.refiningStone, count: 30 }],
    totalCircle: [{ cond: 1, key: 2, status: 2 }, {}, {}, {}, {}, {}],
  });
  expect(await claim()).toEqual(refused(ErrorId.NoReward));
  await role.command('zerorefresh 3');
  // The goal of three laps was reached but not claimed, so its chosen prize, number 3, comes by
  // letter.
  expect(await role.letters('棋局漫步')).toMatchObject([{ attach: [{ id: ITEM.whettingSand, count: 25 }] }]);
});
