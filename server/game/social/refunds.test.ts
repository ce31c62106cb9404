/*
 * Checks what a player pays and gets back when gear or heroes are reset or melted down, and when
 * goods are sold. The bare imports of `./bag` and `./refunds` are there for their effect: they
 * register the handlers that `ask` reaches. A fresh player with the same goods is made before each
 * test, so a test may change pieces and heroes directly to set up its case.
 */
import { beforeEach, expect, test } from 'vitest';
import { GEAR, HERO, ITEM } from '../../../content/names';
import { salePrice, yieldOf } from '../../../content/rules/refunds';
import { stepPrice, strengthenPrice, tracks } from '../../../content/rules/tracks';
import { asking, fakePlayer } from '../../../test/fake_player';
import type { Role } from '../../world/roles';
import { table } from '../../world/tables';
import { gear } from '../goods/gear';
import { purse } from '../goods/purse';
import { bag } from '../goods/stacks';
import { owned, trade } from '../goods/trade';
import { team } from '../heroes/team';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import './bag';
import './refunds';

const { Bag, Card, Cloth, Equip, Weapon } = proto;

let role: Role;
let player: Player;

beforeEach(() => {
  player = fakePlayer();
  role = player.role;
  // The blade is there twice so that one can be worn while the other is melted down.
  const ids = [
    GEAR.jadePendant,
    GEAR.refinedBlade,
    GEAR.refinedBlade,
    GEAR.ironSpear,
    GEAR.serpentSpear,
    HERO.zhangJiao,
    ITEM.lantern,
  ];
  trade(player, { give: ids.map(id => ({ id, count: 1 })) });
});

/**
 * The player is passed as a function because `beforeEach` puts a new one into the variable for
 * each test.
 */
const ask = asking(() => player);

test('who takes a piece back to its beginning pays a little and gets all of its materials', () => {
  const [ring] = gear(role).clothBag;
  const reset = () => ask(Cloth.MsgResetClothReq, { uid: ring.uid });
  // A piece still at its first level has nothing to give back and is refused.
  expect(reset).toThrow(Refusal);
  ring.lv = 4;
  reset();
  // Level 4 was reached in three steps, so three prices come back: 44 + 159 + 292 = 495 jade sand.
  expect([purse(role).gold, owned(player, ITEM.jadeSand), gear(role).clothBag]).toEqual([
    150,
    44 + 159 + 292,
    [{ ...ring, lv: 1 }],
  ]);
});

test('what is melted down brings a part of its worth, and all that was paid to raise it', () => {
  const [worn, raised] = gear(role).equipBag;
  Object.assign(worn, { cardPos: 1, equipIndex: 1 });
  // Two steps of `streng` and one of `refine` are what `paid` adds up below.
  Object.assign(raised, { streng: 2, refine: 1 });
  const { coin } = purse(role);
  const melt = (...uidList: number[]) => ask(Equip.MsgEquipSmeltReq, { uidList });
  // Refused in turn: an empty list, a worn piece, the same piece twice, and a good uid beside an
  // unknown one. None of them may remove `raised`, which is melted afterwards.
  for (const uids of [[], [worn.uid], [raised.uid, raised.uid], [raised.uid, 999]]) {
    expect(() => melt(...uids)).toThrow(Refusal);
  }
  melt(raised.uid);
  expect(gear(role).equipBag).toEqual([worn]);
  const paid = [strengthenPrice(1) + strengthenPrice(2), stepPrice(tracks.equiprefine, 1)];
  // The 4 stones are what the blade itself yields; the rest is the refund for refining.
  expect([purse(role).coin - coin, owned(player, ITEM.refiningStone)]).toEqual([paid[0], 4 + paid[1]]);

  const [plain, good] = gear(role).weaponBag;
  const meltWeapon = ({ uid }: typeof plain) => ask(Weapon.MsgWeaponSmeltReq, { uidList: [uid] });
  expect(() => meltWeapon(good)).toThrow(Refusal);
  plain.attr = [1];
  expect(() => meltWeapon(plain)).toThrow(Refusal);
});

test('nothing is melted down for more than it is worth', () => {
  const [green, purple] = [41201, 41401].map(id => yieldOf(table, { id }));
  expect([green, purple]).toEqual([salePrice(2), [{ type: 'item', value: `${ITEM.adviceSlips}:2` }]]);
});

test('a dismissed hero leaves souls, pills, and somebody to stand in for those whom he needed', () => {
  const pills = owned(player, ITEM.rankPill);
  const hero = team(role).heroes.find(({ id }) => id === HERO.zhangJiao)!;
  hero.rank = 6;
  ask(Card.MsgCardSmeltReq, { uidList: [hero.uid] });
  // This compares by identity, so it has to be the very object that was found above.
  expect(team(role).heroes).not.toContain(hero);
  // One price for each of the six ranks, 131 pills together.
  const paid = 8 + 11 + 16 + 22 + 31 + 43;
  expect([purse(role).herocoin, owned(player, ITEM.rankPill) - pills, owned(player, ITEM.greenForRank)]).toEqual([
    2,
    paid,
    1,
  ]);
});

test('a hero of the bag begins anew for a little, and everything comes back', () => {
  const hero = team(role).heroes.find(({ id }) => id === HERO.zhangJiao)!;
  const reset = ({ uid }: typeof hero) => ask(Card.MsgResetCardReq, { uid });
  const [own] = team(role).heroes;
  // A rank makes this hero trained, so the refusal below comes from its place in the team. The
  // other hero is refused because nothing was spent on it yet.
  own.rank = 1;
  for (const one of [hero, own]) expect(() => reset(one)).toThrow(Refusal);
  // The hero is copied because the reset changes the object itself.
  const [beginner, pills] = [{ ...hero }, owned(player, ITEM.rankPill)];
  Object.assign(hero, { lv: 30, rank: 2, levelUpRate: 5 });
  reset(hero);
  expect([hero, owned(player, ITEM.rankPill) - pills, purse(role).gold]).toEqual([beginner, 8 + 11, 150]);
});

test('only what is for sale is sold', () => {
  const { coin } = purse(role);
  const sell = (id: number, count: number) => {
    const { uid } = bag(role).stacks.find(stack => stack.id === id)!;
    // The request's `id` carries the uid of the stack, not the id of the item.
    ask(Bag.MsgSellReq, { list: [{ id: uid, count }] });
  };
  // More lanterns than the one owned, none at all, and an item that cannot be sold.
  for (const [id, count] of [
    [ITEM.lantern, 2],
    [ITEM.lantern, 0],
    [ITEM.rankPill, 1],
  ])
    expect(() => sell(id, count)).toThrow(Refusal);
  sell(ITEM.lantern, 1);
  expect([purse(role).coin - coin, owned(player, ITEM.lantern)]).toEqual([1500, 0]);
});
