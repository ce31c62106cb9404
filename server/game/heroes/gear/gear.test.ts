import { beforeEach, expect, test } from 'vitest';
import { GEAR } from '../../../../content/names';
import { paidFor } from '../../../../content/rules/refunds';
import { fakePlayer } from '../../../../test/fake_player';
import type { Role } from '../../../world/roles';
import { table } from '../../../world/tables';
import { handlerOf } from '../../answers';
import { readRewards } from '../../goods/gains';
import { gear } from '../../goods/gear';
import { purse } from '../../goods/purse';
import { owned, totals, trade } from '../../goods/trade';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { Refusal } from '../../refusal';
import './gear';
import './gear_strength';
import './mounts';
import './wear';
import { ownHero, power, setLevel } from '../team';

const { Equip, Cloth, Jewely, Mount, Weapon } = proto;
const [LEVEL, PLENTY] = [60, 1e9];

let role: Role;
let player: Player;

beforeEach(() => {
  player = fakePlayer();
  role = player.role;
  setLevel(ownHero(role), LEVEL);
});

test.each([
  ['strengthened', GEAR.dragonSword, Equip.MsgStrengEquipLvReq, 10],
  ['refined', GEAR.dragonSword, Equip.MsgRefineEquipLvReq, 5],
  ['poured', GEAR.dragonSword, Equip.MsgPourEquipLvReq, 5],
  ['set with better gems', GEAR.dragonSword, Equip.MsgGemEquipLvReq, 5],
  ['raised as an ornament', GEAR.dragonDisc, Cloth.MsgStrengClothLvReq, 5],
  ['raised as a silk bag', GEAR.emptyCity, Jewely.MsgStrengJewelyLvReq, 3],
  ['ranked as a mount', GEAR.redHare, Mount.MsgStrengMountRankReq, 10],
  ['refined as a mount', GEAR.redHare, Mount.MsgStrengMountRefineReq, 5],
  ['trained as far as the rank of the mount allows', GEAR.redHare, Mount.MsgStrengMountLvReq, 1],
  ['sublimed as a weapon', GEAR.silverSpear, Weapon.MsgSublimationWeaponReq, 12],
])('what a hero wears is %s, step by step', (_how, id, request, steps) => {
  trade(player, { give: [{ id, count: 1 }] });
  const piece = Object.values(gear(role)).flat()[0];
  const raise = () => handlerOf(request.id)!(player, { uid: piece.uid, type: 5 });
  const goods = Object.keys(table('item')).filter(each => /^(4|10\d\d|38\d+)$/.test(each));
  const give = () => trade(player, { give: goods.map(each => ({ id: Number(each), count: PLENTY })) });

  Object.assign(piece, { cardPos: 1, equipIndex: 1 });
  purse(role).coin = 0;
  expect(raise).toThrow(Refusal);
  give();
  const before = power(role);
  for (let step = 0; step < steps; step++) raise();
  expect(power(role)).toBeGreaterThan(before);
  expect(raise).toThrow(Refusal);
  const paid = totals(readRewards(paidFor(table, piece)));
  expect(paid).not.toEqual([]);
  for (const { id: good, count } of paid) expect(PLENTY - owned(player, good)).toBe(count);
});

test('nothing is raised in the bag, nor before its function opens', () => {
  trade(player, { give: [GEAR.dragonSword, 4].map(id => ({ id, count: id === GEAR.dragonSword ? 1 : PLENTY })) });
  const [piece] = gear(role).equipBag;
  const strengthen = () => handlerOf(Equip.MsgStrengEquipLvReq.id)!(player, { uid: piece.uid });
  expect(strengthen).toThrow(Refusal);
  Object.assign(piece, { cardPos: 1, equipIndex: 1 });
  setLevel(ownHero(role), 2);
  expect(strengthen).toThrow(Refusal);
  setLevel(ownHero(role), 3);
  strengthen();
  expect(piece.streng).toBe(1);
});

test('a star takes another weapon of the kind, but none that was raised or is worn', () => {
  trade(player, { give: [{ id: GEAR.silverSpear, count: 4 }] });
  const [worn, raised, borne, spare] = gear(role).weaponBag;
  Object.assign(worn, { cardPos: 1, equipIndex: 1 });
  Object.assign(borne, { cardPos: 2, equipIndex: 1 });
  raised.attr = [1];
  const star = () => handlerOf(Weapon.MsgStrengWeaponStarReq.id)!(player, { uid: worn.uid });
  star();
  expect(worn.star).toBe(1);
  expect(gear(role).weaponBag).not.toContain(spare);
  expect(star).toThrow(Refusal);
  expect(gear(role).weaponBag).toEqual([worn, raised, borne]);
});

test('a better piece goes on where the former one stood, which keeps what was less', () => {
  trade(player, { give: [GEAR.refinedBlade, GEAR.tigerHalberd].map(id => ({ id, count: 1 })) });
  const [blue, purple] = gear(role).equipBag;
  Object.assign(blue, { streng: 4, refine: 1 });
  Object.assign(purple, { pour: 1 });
  const wear = ({ uid }: { uid: number }) =>
    handlerOf(Equip.MsgEquipCardReq.id)!(player, { uid, cardPos: 1, equipPos: 1 });
  wear(blue);
  const before = power(role);
  wear(purple);
  expect([purple, blue]).toMatchObject([
    { streng: 4, refine: 1, pour: 1 },
    { streng: 0, refine: 0, pour: 0 },
  ]);
  expect(power(role)).toBeGreaterThan(before);
  wear(blue);
  expect(blue).toMatchObject({ streng: 4, refine: 1, pour: 1 });
});
