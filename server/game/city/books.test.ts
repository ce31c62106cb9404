/*
 * Follows one book through its message handlers, from the item in the bag to its first level and
 * next rank. The player starts with four copies; opening the book and studying it use up one copy
 * apiece, while the rank is paid in support. The steps build on one another, so their order
 * matters.
 */
import { beforeEach, expect, test } from 'vitest';
import { ITEM } from '../../../content/names';
import { asking, fakePlayer } from '../../../test/fake_player';
import { purse } from '../goods/purse';
import { bag } from '../goods/stacks';
import { trade } from '../goods/trade';
import { power } from '../heroes/team';
import { campaign } from '../main/progress';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import '../social/item_use';
import './books';

const { MainCity } = proto;
const book = { type: 1, bookId: 1 };

let player: Player;
const ask = asking(() => player);
const copies = () => bag(player.role).stacks.find(({ id }) => id === ITEM.artOfWar)?.count;
const use = () =>
  ask(proto.Bag.MsgUseMapBagItemReq, {
    list: [{ id: bag(player.role).stacks.find(({ id }) => id === ITEM.artOfWar)!.uid }],
  });

beforeEach(() => {
  player = fakePlayer();
  campaign(player.role).passLv = 73;
  trade(player, { give: [{ id: ITEM.artOfWar, count: 4 }] });
});

test('a book is opened once, and then studied and ranked for its price', () => {
  expect(() => ask(MainCity.MsgBookLvUpReq, book)).toThrow(Refusal);
  use();
  // The second use is refused before a copy is taken, which is why 4 - 1 = 3 are left.
  expect(use).toThrow(Refusal);
  expect(copies()).toBe(3);
  const before = power(player.role);
  ask(MainCity.MsgBookLvUpReq, book);
  expect(player.send).toHaveBeenCalledWith(MainCity.MsgBookLvUpRsp, { ...book, lv: 1 });
  expect([copies(), power(player.role) > before]).toEqual([2, true]);
  expect(() => ask(MainCity.MsgBookLvUpReq, book)).toThrow(Refusal);

  // Exactly the price of one rank, so an empty purse afterwards shows that the whole sum was
  // taken.
  purse(player.role).support = 12_000;
  ask(MainCity.MsgBookRankUpReq, book);
  expect(purse(player.role).support).toBe(0);
  expect(() => ask(MainCity.MsgBookRankUpReq, book)).toThrow(Refusal);
});
