/*
 * Checks how purchases are booked: the gold and the bonus they pay, the listeners they reach,
 * their repetition after a broken link, and who may buy without paying. The world allows free
 * purchases and names no testers, so requests get through just as long as the account has no
 * password.
 */
import { expect, test, vi } from 'vitest';
import { ask, enter } from '../../../test/link';
import { refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { pack, proto } from '../protocol';
import { ErrorId } from '../refusal';
import { onPurchase } from './purchases';

const { Activity } = proto;
const stage = useWorld({ freePurchases: true });
const [PACK, MONTH_CARD] = [2, 130];

test('the first purchase of a pack pays twice, and who sells something hears of each', async () => {
  const role = await stage.startRole('糜竺');
  const heard = vi.fn();
  onPurchase((_player, purchase) => heard(purchase));
  const paid: number[] = [];
  for (const purchase of [{ id: PACK }, { id: PACK }, { id: MONTH_CARD, choice: 7 }]) {
    const { MsgRewardUpdate } = await role.ask(Activity.MsgRechargeReq, purchase);
    paid.push(MsgRewardUpdate!.list!.reduce((sum, { count }) => sum + count, 0));
  }
  // Row 2 costs 30 yuan and pays 300 gold; the first time the bonus adds 30 times 10, which makes
  // 600. The month card costs 30 as well, but its row is not marked `isshow`, so it gets no bonus.
  expect(paid).toEqual([600, 300, 300]);
  expect(heard).toHaveBeenLastCalledWith({ id: MONTH_CARD, price: 30, choice: 7 });
  const list = [
    { id: PACK, count: 2 },
    { id: MONTH_CARD, count: 1 },
  ];
  expect(await role.ask(Activity.MsgGetDoubleRechargeReq)).toEqual({ MsgDoubleRechargeInfoRsp: { list } });
});

test('what was paid is given once, also when the link breaks before the answer', async () => {
  await stage.startRole('糜芳');
  const request = pack(Activity.MsgRechargeReq, { id: PACK, choice: 0 }, 1_800_000_000_000);
  const { socket } = await enter(stage.world, '糜芳');
  const booked = await ask(socket, request);
  socket.terminate();
  const { socket: again } = await enter(stage.world, '糜芳');
  const told = await ask(again, request);
  // The repeated request, the very same bytes, is answered with the reward and the receipt again,
  // but without the update of the purchase list. The length below keeps two empty lists from
  // passing as equal.
  expect(told).toEqual(booked.filter(([name]) => name === 'MsgRewardUpdate' || name === 'MsgRechargeRsp'));
  expect(told).toHaveLength(2);
  const [[, purchases]] = await ask(again, pack(Activity.MsgGetDoubleRechargeReq, {}));
  expect(purchases).toEqual({ list: [{ id: PACK, count: 1 }] });
});

test('there is nothing to pay for what nobody sells, and who plays with a password has to pay', async () => {
  const role = await stage.startRole('mifuren');
  // Neither id has a row in `recharge`, so booking stops before anything is given or counted.
  for (const id of [999, -1]) expect(await role.ask(Activity.MsgRechargeReq, { id })).toEqual(refused(ErrorId.SoldOut));
  expect(await role.command(`recharge ${PACK}`)).toEqual(refused(ErrorId.NoTester));
  // Logging in with a password gives the account one, and from then on the same request is no
  // longer free.
  await fetch(`${stage.world.url}/login/?module=Notice&func=getValidationInfo&account=mifuren&password=changban`);
  expect(await role.ask(Activity.MsgRechargeReq, { id: PACK })).toEqual(refused(ErrorId.NoPayment));
});
