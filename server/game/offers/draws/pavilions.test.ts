/*
 * Plays the month-end pavilions through a role's requests, with the clock set by hand. The first
 * test follows one pavilion from its free ticket through draws, milestones and a ticket pack to
 * the letter after its end, and its steps build on each other's counts and tickets. The others
 * compare the treasury's table with the list of pavilions, and measure the chances over many
 * draws.
 */
import { beforeEach, expect, test } from 'vitest';
import { ACTIVITY, BUTTON, ITEM } from '../../../../content/names';
import { PAVILIONS } from '../../../../content/rules/pavilions';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { table } from '../../../world/tables';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';

const { Activity } = proto;
/**
 * Rows of the table `treasure`, which say how many draws a request makes and for which pavilion.
 */
const [ONE_WEAPON, TEN_WEAPONS, ONE_MOUNT, TEN_HEROES] = [11, 12, 13, 20];
const [ORANGE, RED] = [5, 6];

const stage = useWorld({ testers: ['董卓'], seed: 7 });
let role: Role;
// The ticket letter goes to roles that are far enough to open the treasury, so the new role is
// moved ahead first.
beforeEach(async () => {
  role = await stage.startRole('董卓');
  await role.command('setpass 110');
});

test('at the end of a month two pavilions open, each with a ticket for everybody', async () => {
  expect(await role.ask(Activity.MsgWeaponDrawReq, { id: ONE_WEAPON })).toEqual(refused(ErrorId.Over));
  const { clock } = stage.world;
  // April is month 4, and 4 % 3 = 1 picks the turn with the weapon pavilion. Its ticket is sent on
  // the 25th, that of its partner on the 28th.
  clock.set(Date.parse('2027-04-25T12:00+08:00'));
  role = await stage.startRole('董卓');
  expect((await role.letters('月末宝库')).at(-1)).toMatchObject({ attach: [{ id: ITEM.weaponTicket, count: 1 }] });

  // tickets pay first, for as many draws as there are
  await role.command('roledata gold 3000');
  await role.command(`additem ${ITEM.weaponTicket} 3`);
  const ten = () => role.ask(Activity.MsgWeaponDrawReq, { id: TEN_WEAPONS });
  // Three tickets cut a request for ten down to three draws. The ticket in the letter does not
  // count, as it was not taken out.
  expect(await ten()).toMatchObject({ MsgWeaponDrawInfoRsp: { count: 3, rewardList: [{}, {}, {}] } });
  expect(await ten()).toMatchObject({
    MsgWeaponDrawInfoRsp: { count: 13 },
    MsgRankRewardRsp: { list: [{ key: 10, state: 1 }, { key: 30, state: 0 }, {}, {}, {}] },
  });
  // The gold pays for two requests of ten, this being the second, and the next one is refused.
  expect(await ten()).toMatchObject({ MsgWeaponDrawInfoRsp: { count: 23 } });
  expect(await ten()).toEqual(refused(ErrorId.TooPoor));
  // These rows belong to another pavilion or do not exist.
  for (const id of [ONE_MOUNT, 9, 999]) {
    expect(await role.ask(Activity.MsgWeaponDrawReq, { id })).toHaveProperty('MsgError');
  }

  const claim = (key: number) => role.ask(Activity.MsgGetRankRewardReq, { actId: ACTIVITY.weaponPavilion, key });
  expect(await claim(10)).toMatchObject({ MsgGetRankRewardRsp: { key: 10 } });
  // Goal 10 is already claimed, 30 is not reached with 23 draws, and 7 is no goal.
  for (const key of [10, 30, 7]) expect(await claim(key)).toHaveProperty('MsgError');

  // three pavilions sell tickets by the same rows: the one that is open does now
  await role.command('recharge 1892');
  // Status 1 marks a pack that is paid and waiting, and 2 one that was claimed.
  expect(await role.ask(Activity.MsgWeaponDrawInfoReq)).toMatchObject({
    MsgWeaponDrawInfoRsp: { list: [{ status: 0 }, { recharge: 1892, status: 1, count: 1 }, { status: 0 }] },
  });
  expect(await role.ask(Activity.MsgGetWeaponrecReq, { id: 1892 })).toMatchObject({
    MsgWeaponDrawInfoRsp: { rewardList: [{ id: ITEM.weaponTicket, count: 22 }], list: [{}, { status: 2 }, {}] },
  });
  expect(await role.ask(Activity.MsgGetWeaponrecReq, { id: 1892 })).toEqual(refused(ErrorId.NoReward));

  // what was reached and never claimed comes by mail; the next time all begins anew
  await ten();
  clock.set(Date.parse('2027-05-26T12:00+08:00'));
  role = await stage.startRole('董卓');
  // The ten draws before the jump raised the count from 23 to 33. That passed goal 30, whose two
  // tickets were left unclaimed.
  expect(await role.letters('神兵阁')).toMatchObject([{ attach: [{ id: ITEM.weaponTicket, count: 2 }] }]);
  expect(await role.ask(Activity.MsgWeaponDrawReq, { id: ONE_WEAPON })).toEqual(refused(ErrorId.Over));
  // In July 7 % 3 is 1 again, while May gave 2 and kept the weapon pavilion shut.
  clock.set(Date.parse('2027-07-25T12:00+08:00'));
  role = await stage.startRole('董卓');
  expect(await role.ask(Activity.MsgWeaponDrawInfoReq)).toMatchObject({ MsgWeaponDrawInfoRsp: { count: 0 } });

  // it comes once, also to who is there when the month ends
  const { length: before } = await role.letters('神兵阁');
  // The role stays logged in across midnight here, with ten new draws that reach goal 10 and leave
  // it unclaimed.
  clock.set(Date.parse('2027-07-31T23:59:55+08:00'));
  await ten();
  await role.command('recharge 1');
  clock.set(Date.parse('2027-08-01T00:00:05+08:00'));
  // Letters are fetched twice, so a letter sent again on the second request would show in the
  // count.
  await role.letters();
  expect(await role.letters('神兵阁')).toHaveLength(before + 1);
});

test('the treasury is there as long as its pavilions: its total runs on weekends, too', () => {
  const halls = Object.values(PAVILIONS).map(({ actId }) => actId);
  // Compared as sets, because the order does not matter. A pavilion missing from either side fails
  // the test.
  expect(new Set(table('buttonsort')[BUTTON.monthTreasury].activityId)).toEqual(new Set(halls));
});

test('draws follow the chances that are shown, and every sixtieth is special at the latest', async () => {
  await role.command(`activity ${ACTIVITY.heroPavilion} 2`);
  await role.command('roledata gold 2000000');
  const counts: Record<number, number> = { [ORANGE]: 0, [RED]: 0 };
  let [missed, longest] = [0, 0];
  for (let times = 0; times < 300; times++) {
    const { MsgCardDrawInfoRsp } = await role.ask(Activity.MsgCardDrawReq, { id: TEN_HEROES });
    for (const { id = 0 } of MsgCardDrawInfoRsp!.rewardList!) {
      // What is not a card gets quality 0, which ends no run of misses and is not looked at below.
      const quality = table('card')[id]?.quality ?? 0;
      counts[quality]++;
      missed = quality === RED ? 0 : missed + 1;
      longest = Math.max(longest, missed);
    }
  }
  // After 59 misses the sixtieth draw is due, so no run can be longer. Among 3000 draws one that
  // long is almost certain to occur.
  expect(longest).toBe(59);
  // one in a hundred by luck, the others because they were due
  expect(Math.abs(counts[RED] / 30 - 1 / (1 - 0.99 ** 60))).toBeLessThan(0.9);
  // Dividing 3000 draws by 30 gives percent. Nine percent are 270 orange cards, and the check lets
  // counts between 216 and 324 pass.
  expect(Math.abs(counts[ORANGE] / 30 - 9)).toBeLessThan(1.8);
});
