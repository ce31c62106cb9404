import { beforeEach, expect, test, vi } from 'vitest';
import { CURRENCY, GEAR, ITEM } from '../../content/names';
import { asking, fakePlayer } from '../../test/fake_player';
import { gear } from './goods/gear';
import { bag } from './goods/stacks';
import { owned, trade } from './goods/trade';
import type { Player } from './player';
import { proto } from './protocol';
import { Refusal } from './refusal';
import './social/bag';
import './social/refunds';

const { Bag, Equip } = proto;
/** As many as a frame can hold. */
const MOST = 40_000;

let player: Player;
const ask = asking(() => player);

beforeEach(() => {
  player = fakePlayer();
});

test('what a request lists is added up and traded once, and nothing counts twice', () => {
  trade(player, { give: [ITEM.lantern, ITEM.bronzeKey].map(id => ({ id, count: MOST })) });
  const [lanterns, keys] = [ITEM.lantern, ITEM.bronzeKey].map(id => ({
    id: bag(player.role).stacks.find(stack => stack.id === id)!.uid,
    count: 2,
  }));
  expect(() => ask(Bag.MsgSellReq, { list: Array(MOST).fill(lanterns) })).toThrow(Refusal);
  const coins = owned(player, CURRENCY.coin);
  vi.mocked(player.send).mockClear();
  ask(Bag.MsgSellReq, { list: [lanterns, keys] });
  const gains = { type: 0, list: [{ id: CURRENCY.coin, count: 6000 }] };
  expect(player.send).toHaveBeenLastCalledWith(Bag.MsgRewardUpdate, gains);
  expect([owned(player, CURRENCY.coin) - coins, owned(player, ITEM.bronzeKey)]).toEqual([6000, MOST - 2]);
  expect(player.send).toHaveBeenCalledTimes(3);
});

test('the longest list holds up the world for a moment only', () => {
  for (let times = 0; times < MOST / 1000; times++) trade(player, { give: [{ id: GEAR.refinedBlade, count: 1000 }] });
  const uidList = gear(player.role).equipBag.map(({ uid }) => uid);
  const begin = performance.now();
  ask(Equip.MsgEquipSmeltReq, { uidList });
  expect(gear(player.role).equipBag).toEqual([]);
  // comparing each with each takes minutes
  expect(performance.now() - begin).toBeLessThan(2000);
});
