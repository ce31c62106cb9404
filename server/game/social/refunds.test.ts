import { beforeEach, expect, test } from 'vitest';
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
const [JADE_SAND, REFINING_STONE, RANK_PILL, GREEN_STAND_IN] = [1008, 1005, 1002, 1171];
const [RING, BLADE, SPEAR, GOOD_SPEAR, GREEN_HERO, LANTERN] = [32301, 31301, 34201, 34501, 10118, 1131];

let role: Role;
let player: Player;

beforeEach(() => {
  player = fakePlayer();
  role = player.role;
  const ids = [RING, BLADE, BLADE, SPEAR, GOOD_SPEAR, GREEN_HERO, LANTERN];
  trade(player, { give: ids.map(id => ({ id, count: 1 })) });
});

const ask = asking(() => player);

test('who takes a piece back to its beginning pays a little and gets all of its materials', () => {
  const [ring] = gear(role).clothBag;
  const reset = () => ask(Cloth.MsgResetClothReq, { uid: ring.uid });
  expect(reset).toThrow(Refusal);
  ring.lv = 4;
  reset();
  expect([purse(role).gold, owned(player, JADE_SAND), gear(role).clothBag]).toEqual([
    150,
    44 + 159 + 292,
    [{ ...ring, lv: 1 }],
  ]);
});

test('what is melted down brings a part of its worth, and all that was paid to raise it', () => {
  const [worn, raised] = gear(role).equipBag;
  Object.assign(worn, { cardPos: 1, equipIndex: 1 });
  Object.assign(raised, { streng: 2, refine: 1 });
  const { coin } = purse(role);
  const melt = (...uidList: number[]) => ask(Equip.MsgEquipSmeltReq, { uidList });
  for (const uids of [[], [worn.uid], [raised.uid, raised.uid], [raised.uid, 999]]) {
    expect(() => melt(...uids)).toThrow(Refusal);
  }
  melt(raised.uid);
  expect(gear(role).equipBag).toEqual([worn]);
  const paid = [strengthenPrice(1) + strengthenPrice(2), stepPrice(tracks.equiprefine, 1)];
  expect([purse(role).coin - coin, owned(player, REFINING_STONE)]).toEqual([paid[0], 4 + paid[1]]);

  const [plain, good] = gear(role).weaponBag;
  const meltWeapon = ({ uid }: typeof plain) => ask(Weapon.MsgWeaponSmeltReq, { uidList: [uid] });
  expect(() => meltWeapon(good)).toThrow(Refusal);
  plain.attr = [1];
  expect(() => meltWeapon(plain)).toThrow(Refusal);
});

test('nothing is melted down for more than it is worth', () => {
  const [green, purple] = [41201, 41401].map(id => yieldOf(table, { id }));
  expect([green, purple]).toEqual([salePrice(2), [{ type: 'item', value: '1111:2' }]]);
});

test('a dismissed hero leaves souls, pills, and somebody to stand in for those whom he needed', () => {
  const pills = owned(player, RANK_PILL);
  const hero = team(role).heroes.find(({ id }) => id === GREEN_HERO)!;
  hero.rank = 6;
  ask(Card.MsgCardSmeltReq, { uidList: [hero.uid] });
  expect(team(role).heroes).not.toContain(hero);
  const paid = 8 + 11 + 16 + 22 + 31 + 43;
  expect([purse(role).herocoin, owned(player, RANK_PILL) - pills, owned(player, GREEN_STAND_IN)]).toEqual([2, paid, 1]);
});

test('a hero of the bag begins anew for a little, and everything comes back', () => {
  const hero = team(role).heroes.find(({ id }) => id === GREEN_HERO)!;
  const reset = ({ uid }: typeof hero) => ask(Card.MsgResetCardReq, { uid });
  const [own] = team(role).heroes;
  own.rank = 1;
  for (const one of [hero, own]) expect(() => reset(one)).toThrow(Refusal);
  const [beginner, pills] = [{ ...hero }, owned(player, RANK_PILL)];
  Object.assign(hero, { lv: 30, rank: 2, levelUpRate: 5 });
  reset(hero);
  expect([hero, owned(player, RANK_PILL) - pills, purse(role).gold]).toEqual([beginner, 8 + 11, 150]);
});

test('only what is for sale is sold', () => {
  const { coin } = purse(role);
  const sell = (id: number, count: number) => {
    const { uid } = bag(role).stacks.find(stack => stack.id === id)!;
    ask(Bag.MsgSellReq, { list: [{ id: uid, count }] });
  };
  for (const [id, count] of [
    [LANTERN, 2],
    [LANTERN, 0],
    [RANK_PILL, 1],
  ])
    expect(() => sell(id, count)).toThrow(Refusal);
  sell(LANTERN, 1);
  expect([purse(role).coin - coin, owned(player, LANTERN)]).toEqual([1500, 0]);
});
