import { expect, test, vi } from 'vitest';
import { refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';
import { onPurchase } from './purchases';

const stage = useWorld({ freePurchases: true });
const [PACK, MONTH_CARD] = [2, 130];

test('the first purchase of a pack pays twice, and who sells something hears of each', async () => {
  const role = await stage.startRole('糜竺');
  const heard = vi.fn();
  onPurchase((_player, purchase) => heard(purchase));
  const paid: number[] = [];
  for (const line of [`${PACK}`, `${PACK}`, `${MONTH_CARD} 7`]) {
    const { MsgRewardUpdate } = await role.command(`recharge ${line}`);
    paid.push(MsgRewardUpdate!.list!.reduce((sum, { count }) => sum + count, 0));
  }
  expect(paid).toEqual([600, 300, 300]);
  expect(heard).toHaveBeenLastCalledWith({ id: MONTH_CARD, price: 30, choice: 7 });
  const list = [
    { id: PACK, count: 2 },
    { id: MONTH_CARD, count: 1 },
  ];
  expect(await role.ask(proto.Activity.MsgGetDoubleRechargeReq)).toEqual({ MsgDoubleRechargeInfoRsp: { list } });
});

test.each(['recharge 999', 'recharge -1', 'recharge 1e0', 'recharge'])('"%s" buys nothing', async line => {
  const role = await stage.startRole('糜芳');
  expect(Object.keys(await role.command(line))).toEqual(['MsgError']);
});

test('who plays with a password has to pay', async () => {
  const role = await stage.startRole('mifuren');
  await fetch(`${stage.world.url}/login/?module=Notice&func=getValidationInfo&account=mifuren&password=changban`);
  expect(await role.command('recharge 1')).toEqual(refused(ErrorId.NoTester));
});
