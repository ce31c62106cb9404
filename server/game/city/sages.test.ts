/*
 * Searches for sages with a fixed chance and follows orders, coins and finds from the first visit
 * to the collection, including the refusals on the way.
 */
import { expect, test } from 'vitest';
import { ITEM } from '../../../content/names';
import { askFor, fakePlayer } from '../../../test/fake_player';
import { purse } from '../goods/purse';
import { owned, trade } from '../goods/trade';
import { campaign } from '../main/progress';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import './sages';

const { MainCity } = proto;

test('orders pay before coins do, and finds wait until they are taken', () => {
  // A chance of 0 picks the first find each time and leads on to the next sage, so two searches
  // end at sage 3.
  const player = fakePlayer({ random: () => 0 });
  campaign(player.role).passLv = 17;
  purse(player.role).coin = 300_000;
  trade(player, { give: [{ id: ITEM.sageOrder, count: 1 }] });
  const search = () => askFor(player, MainCity.MsgSearchSageReq, {});
  const take = () => askFor(player, MainCity.MsgSageUnderstandReq, {});
  expect(take).toThrow(Refusal);
  search();
  expect([owned(player, ITEM.sageOrder), purse(player.role).coin]).toEqual([0, 300_000]);
  // No order is left now, so this one costs coins, and takes all 300,000.
  search();
  expect(purse(player.role).coin).toBe(0);
  expect(search).toThrow(Refusal);
  const found = [3, 5].map(count => ({ id: ITEM.soulEssence, count }));
  expect(player.send).toHaveBeenLastCalledWith(MainCity.MsgSageInfoRsp, { sage: 3, sageRwd: found });
  take();
  // The finds of 3 and 5 arrive together as 8.
  expect(owned(player, ITEM.soulEssence)).toBe(8);
  expect(take).toThrow(Refusal);

  // One order more than the 30 searches need, so the last refusal comes from the number of waiting
  // finds, not from an empty purse.
  trade(player, { give: [{ id: ITEM.sageOrder, count: 31 }] });
  for (let count = 0; count < 30; count++) search();
  expect(search).toThrow(Refusal);
});
