/*
 * Tests the shared parts of the draws first on their own and then through the activities built on
 * them. The tests of `luck` and the jackpot use fake players, whose dice or disk are set by hand,
 * so that results can be reckoned exactly. Those in the game start one tester anew before each
 * test, switch an activity on and check replies, refusals and letters. Where a value may carry
 * over, such as letters or the jackpot, it is read beforehand and only the difference is checked.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { ACTIVITY } from '../../../../content/names';
import { fakePlayer } from '../../../../test/fake_player';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { dice } from '../../../world/random';
import { table } from '../../../world/tables';
import { totals } from '../../goods/trade';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';
import { feed, win } from './jackpot';
import { graded, luck } from './luck';

const { Activity } = proto;
const MANY = 10_000;
/** Rows of `i18n` that tell the chances. */
const TOLD = [1002549, 1003032, 1002597];

describe('luck', () => {
  // Place 0 is great, places 1 to 3 are good and the other ten plain.
  const ring = Array.from({ length: 14 }, (_, place) => ({ place, grade: place ? (place < 4 ? 1 : 2) : 0 }));

  test('follows the odds that players are told', () => {
    // `graded` sets no `sure`, so this measures the plain chances without any guarantee.
    const { draw } = luck('OfTests');
    const player = fakePlayer({ random: dice(7) });
    const drawn = Array.from(
      { length: MANY },
      () =>
        draw(
          player,
          graded(ring, ({ grade }) => grade),
        ).grade,
    );
    // Percent of the 10,000 draws that fell to each grade.
    const shares = [0, 1, 2].map(grade => (100 * drawn.filter(each => each === grade).length) / MANY);
    // Three texts tell the same odds, and each has to stay within one point of what was drawn.
    for (const id of TOLD) {
      const told = [...table('i18n')[id].value!.matchAll(/([\d.]+)%/g)].map(([, percent]) => Number(percent));
      expect(told).toHaveLength(3);
      for (const [grade, chance] of told.entries()) expect(Math.abs(shares[grade] - chance)).toBeLessThan(1);
    }
  });

  test('a share of the jackpot is paid out of it, and remembered', () => {
    // The fake disk hands out this very object, so what `feed` and `win` change can be read from
    // it afterwards.
    const own = { gold: 1000, log: [] };
    const place = { ...fakePlayer({ disk: { open: () => own } as never }), serverId: 1 };
    // A tenth flows in: 60 spent makes 1006.
    feed(place, 60);
    // 2000 in 10,000 of 1006 is 201.2, rounded down to 201, which leaves 805.
    expect(win(place, '子敬', 2000)).toBe(201);
    expect(own).toMatchObject({ gold: 805, log: [{ name: '子敬', reward: [{ count: 201 }] }] });
  });

  test('what is sure comes in time, counts on, and begins anew with anything rarer', () => {
    const { draw, missed } = luck('ToBeSure');
    // So high a roll lands in the last grade by chance, so whatever is not blue has come by its
    // guarantee.
    const player = fakePlayer({ random: () => 0.99 });
    const grades = [
      { chance: 1, prizes: ['gold'], sure: 6 },
      { chance: 4, prizes: ['red'], sure: 3 },
      { chance: 95, prizes: ['blue'] },
    ];
    const drawn = () => draw(player, grades);
    // Red is due at the third draw and does not reset the count for gold, which comes at the
    // sixth. Gold is rarer than red, so it clears both counts.
    expect(Array.from({ length: 8 }, drawn).join(' ')).toBe('blue blue red blue blue gold blue blue');
    // The two blue draws after the gold one; a third draw makes red due again.
    expect(missed(player, 1)).toBe(2);
    expect(drawn()).toBe('red');
  });
});

describe('in the game', () => {
  const stage = useWorld({ testers: ['董卓'], seed: 7 });
  let role: Role;
  beforeEach(async () => {
    role = await stage.startRole('董卓');
    await role.command('setpass 90');
  });

  test('payments turn the wheel, and what is not drawn in time comes by mail', async () => {
    await role.command(`activity ${ACTIVITY.payWheel} 2`);
    expect(await role.ask(Activity.MsgWeekendRwdReq, { times: 1 })).toEqual(refused(ErrorId.UsedUp));
    await role.command('recharge 3');
    await role.command('recharge 1');
    // The payments brought two turns, of which one is left after this draw.
    expect(await role.ask(Activity.MsgWeekendRwdReq, { times: 1 })).toMatchObject({
      MsgWeekendLuckDrawRsp: { recharge: 74, count: 1, rewardList: [expect.any(Number)] },
    });
    await role.command('zerorefresh 3');
    expect(await role.ask(Activity.MsgWeekendRwdReq, { times: 1 })).toEqual(refused(ErrorId.Over));
    // The turn that was not made comes as a single prize in one letter.
    expect(await role.letters('充值轮')).toMatchObject([{ attach: [{ count: expect.any(Number) }] }]);
  });

  test('the lucky ring begins with a free draw and pays its milestones once', async () => {
    // Letters are counted beforehand, so that only the one which this test causes matters at the
    // end.
    const before = await role.letters('幸运转盘');
    await role.command(`activity ${ACTIVITY.luckyDraw} 3`);
    // Only the free draw is there yet, and it does not help towards five at once.
    expect(await role.ask(Activity.MsgGetNewLuckAwdReq, { times: 5 })).toEqual(refused(ErrorId.UsedUp));
    expect(await role.ask(Activity.MsgGetNewLuckAwdReq, { times: 1 })).toMatchObject({
      MsgNewLuckRwdRsp: { times: 1, costCount: 0, free: 0 },
    });
    await role.command('recharge 5');
    const { MsgNewLuckRwdRsp: drawn } = await role.ask(Activity.MsgGetNewLuckAwdReq, { times: 5 });
    // The free draw counts towards the milestones but not towards the paid ones: six made, five
    // paid.
    expect(drawn).toMatchObject({ times: 6, costCount: 5, rwdStatus: [{ cond: 5, status: 1 }, {}, {}, {}] });
    expect(drawn!.rewardList).toHaveLength(5);
    expect(await role.ask(Activity.MsgUpdateLuckRwdReq, { pos: 1 })).toMatchObject({
      MsgUpdateLuckRwdRsp: { rwdStatus: [{ cond: 5, status: 2 }, { status: 0 }, {}, {}] },
    });
    // Out of range, already claimed, not yet reached, and out of range again.
    for (const pos of [0, 1, 2, 9]) {
      expect(await role.ask(Activity.MsgUpdateLuckRwdReq, { pos })).toEqual(refused(ErrorId.NoReward));
    }
    // six draws were paid for, and the free one came first
    await role.command('zerorefresh 4');
    expect(await role.letters('幸运转盘')).toHaveLength(before.length + 1);
  });

  test('the abacus is paid in gold, loses its great prize to who wins it, and opens its shop by luck', async () => {
    await role.command(`activity ${ACTIVITY.abacus} 3`);
    const [gift] = Object.values(table('mall')).filter(({ type, index }) => type === 27 && index === 1);
    await role.command('roledata gold 50');
    // So little gold does not pay for even one draw.
    expect(await role.ask(Activity.MsgLuckRuyiReq, { times: 1 })).toEqual(refused(ErrorId.TooPoor));
    // Gold has not been raised yet, so the number of draws must be refused before the price is
    // looked at.
    expect(await role.ask(Activity.MsgLuckRuyiReq, { times: 7 })).toEqual(refused(ErrorId.Missing));
    await role.command('roledata gold 99999');
    const buy = () => role.ask(proto.Mall.MsgBuyMallItemReq, { id: gift.id, count: 1 });
    // Refused for now although there is gold: the shop opens only after luck has been gathered by
    // draws.
    expect(await buy()).toEqual(refused(ErrorId.Unmet));
    const { MsgRuyiInfoRsp: before } = await role.ask(Activity.MsgRuyiInfoReq);
    const { MsgUpdateRuyiRsp: drawn } = await role.ask(Activity.MsgLuckRuyiReq, { times: 10 });
    expect(drawn).toMatchObject({ lucknum: 100, rwdStatus: [{ status: 1 }, {}, {}, {}] });
    // `list` holds places that count from 1 on the ring as it was before the draws, hence the
    // earlier reply and the `- 1`.
    expect(drawn!.reward).toEqual(drawn!.list!.map(place => before!.rwdList![place - 1]));
    const lists = [drawn!.list!];
    let left = drawn!.rwdList!.length;
    // The ring begins with 13 places and is down to 12 once the great prize has been won.
    while (left > 12) {
      const { MsgUpdateRuyiRsp: next } = await role.ask(Activity.MsgLuckRuyiReq, { times: 10 });
      lists.push(next!.list!);
      left = next!.rwdList!.length;
    }
    // Over all batches the great prize, at place 13, may come just once.
    expect(lists.flat().filter(place => place === 13)).toHaveLength(1);
    expect(await buy()).toMatchObject({ MsgBuyMallItemRsp: { mallBuy: [{ count: 1 }] } });
    const { MsgRefreshRwdRsp: fresh } = await role.ask(Activity.MsgRefreshRwdReq);
    // A refreshed ring has its great prize back.
    expect(fresh!.rwdList).toHaveLength(13);
  });

  test('everybody feeds the jackpot', async () => {
    await role.command(`activity ${ACTIVITY.weekend} 3`);
    await role.command('roledata gold 5000');
    const { MsgLuckWeekendRsp: before } = await role.ask(Activity.MsgWeekendRwdInfoReq);
    const { jackpot = 0 } = before!;
    expect(before!.first).toBe(true);
    const { MsgLuckWeekendRsp: drawn } = await role.ask(Activity.MsgLuckWeekendRwdReq, { times: 10 });
    // The log may hold other winners too, so only the entries under the player's own name are
    // summed.
    const won = totals(drawn!.logData!.flatMap(({ name, reward }) => (name === '董卓' ? reward! : [])));
    // Ten draws feed 60 into the jackpot, a tenth of 600 gold; whatever the player won from it has
    // to be taken off.
    expect(drawn).toMatchObject({ first: false, jackpot: jackpot + 60 - (won[0]?.count ?? 0) });
    expect(drawn!.rewardList).toHaveLength(10);
    expect(drawn!.reward).toHaveLength(11);
    await role.command('settime 23:30');
    const { MsgLuckWeekendRsp: later } = await role.ask(Activity.MsgWeekendRwdInfoReq);
    // The player has not drawn in between, so the change must come from elsewhere.
    expect(later!.jackpot).not.toBe(drawn!.jackpot);
    // The prizes belong to the reply to a draw and must not appear when only the state is asked
    // for.
    expect(later).not.toHaveProperty('rewardList');
  });

  test('a part of what was paid comes back, by the highest rate that was reached', async () => {
    await role.command(`activity ${ACTIVITY.luckyRecharge} 2`);
    expect(await role.ask(Activity.MsgActRebateReq)).toEqual(refused(ErrorId.NoReward));
    await role.command('recharge 4');
    const { MsgRebateUpdate: rolled } = await role.ask(Activity.MsgActRebateReq);
    expect(rolled).toMatchObject({ recharge: 128, rateGlod: 0 });
    // The rate is rolled at random, so only its bounds can be checked.
    expect(rolled!.rate).toBeGreaterThanOrEqual(20);
    expect(rolled!.rate).toBeLessThanOrEqual(40);
    // What this later payment brings is not asked for, so it has to arrive by letter.
    await role.command('recharge 1');
    await role.command('zerorefresh 3');
    expect(await role.letters('幸运充值')).toMatchObject([{ attach: [{ id: 1 }] }]);
  });
});
