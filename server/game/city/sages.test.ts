import { expect, test } from 'vitest';
import { askFor, fakePlayer } from '../../../test/fake_player';
import { purse } from '../goods/purse';
import { owned, trade } from '../goods/trade';
import { campaign } from '../main/progress';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import './sages';

const { MainCity } = proto;
const [ORDER, SOUL_ESSENCE] = [1091, 1043];

test('orders pay before coins do, and finds wait until they are taken', () => {
  const player = fakePlayer({ random: () => 0 });
  campaign(player.role).passLv = 17;
  purse(player.role).coin = 300_000;
  trade(player, { give: [{ id: ORDER, count: 1 }] });
  const search = () => askFor(player, MainCity.MsgSearchSageReq, {});
  const take = () => askFor(player, MainCity.MsgSageUnderstandReq, {});
  expect(take).toThrow(Refusal);
  search();
  expect([owned(player, ORDER), purse(player.role).coin]).toEqual([0, 300_000]);
  search();
  expect(purse(player.role).coin).toBe(0);
  expect(search).toThrow(Refusal);
  const found = [3, 5].map(count => ({ id: SOUL_ESSENCE, count }));
  expect(player.send).toHaveBeenLastCalledWith(MainCity.MsgSageInfoRsp, { sage: 3, sageRwd: found });
  take();
  expect(owned(player, SOUL_ESSENCE)).toBe(8);
  expect(take).toThrow(Refusal);

  trade(player, { give: [{ id: ORDER, count: 31 }] });
  for (let count = 0; count < 30; count++) search();
  expect(search).toThrow(Refusal);
});
