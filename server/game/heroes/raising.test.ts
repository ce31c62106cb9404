/*
 * Sends level, pill, card and gear requests to the handlers that the bare imports register, then
 * checks the role's state and what the player was told. Each test starts from a fresh role. `luck`
 * is read at each roll, so a test can change it between two requests. `told` keeps the fields of a
 * message but not its type, so messages are recognised by their contents.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { CURRENCY, GEAR, HERO, ITEM } from '../../../content/names';
import { asking, fakePlayer } from '../../../test/fake_player';
import { Clock } from '../../world/clock';
import type { Role } from '../../world/roles';
import { purse } from '../goods/purse';
import { bag } from '../goods/stacks';
import { trade } from '../goods/trade';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import './gear/gear_strength';
import './join';
import '../social/item_use';
import './level';
import { members, ownHero, power, setLevel, team } from './team';
import './gear/wear';
import { wornAt } from './gear/worn_gear';

const FIRST = 1;

let role: Role;
let luck: number;
let told: object[];
let player: Player;

beforeEach(() => {
  player = fakePlayer({ clock: new Clock(), random: () => luck });
  role = player.role;
  told = [];
  vi.mocked(player.send).mockImplementation((_message, fields) => told.push(fields as object));
});

const ask = asking(() => player);
/**
 * The default is worked out at each call, so it follows the role of the current test.
 */
const levelUp = (uid = ownHero(role).uid) => ask(proto.Card.MsgStrengCardLvReq, { uid });

test('a failed level costs little and makes the next one surer, as pills do', () => {
  const own = ownHero(role);
  // This also resets the rate to the usual chance of level 60, at which a roll of 0.9 fails.
  setLevel(own, 60);
  purse(role).exp = 1_000_000;
  luck = 0.9;
  levelUp();
  expect([own.lv, own.levelUpRate]).toEqual([60, 9500]);
  // The failure takes 5% of the price, 33,950, and leaves 966,050. The success further down takes
  // all 679,000 and leaves 287,050.
  const [left, fullPrice] = [purse(role).exp, 679_000];
  expect(left).toBe(1_000_000 - 0.05 * fullPrice);
  expect(told).toContainEqual({ list: expect.objectContaining({ pos: 1, level: 60, levelUpRate: 9500 }) });

  const use = (count: number) => {
    const { uid: id } = bag(role).stacks.find(stack => stack.id === ITEM.breakthroughPill)!;
    ask(proto.Bag.MsgUseMapBagItemReq, { list: [{ id, count, args: [String(own.uid)] }] });
  };
  // One pill already brings 9500 to the full 10,000, so two are refused, and the refusal must not
  // touch the rate.
  expect(() => use(2)).toThrow(Refusal);
  use(1);
  expect(own.levelUpRate).toBe(10_000);
  // Just below 1, so that it takes the full rate to succeed.
  luck = 0.9999;
  levelUp();
  expect([own.lv, own.levelUpRate]).toEqual([61, 8975]);
  expect(purse(role).exp).toBe(left - fullPrice);
  const strength = { lv: 61, power: power(role) };
  expect(told).toContainEqual({
    data: Object.entries(strength).map(([name, value]) => ({ name, value: String(value) })),
  });

  purse(role).exp = 0;
  expect(levelUp).toThrow(Refusal);
});

test('a card for ever makes each level surer', () => {
  const own = ownHero(role);
  setLevel(own, 60);
  purse(role).exp = 1_000_000;
  // Without the card this would fail, as the lower 0.9 does at the same level in the test above.
  luck = 0.94;
  role.parts.cards = { forever: true };
  levelUp();
  expect(own.lv).toBe(61);
});

test('nobody gets ahead of the own hero', () => {
  luck = 0;
  trade(player, { give: [{ id: CURRENCY.experience, count: 1e6 }] });
  const [own, companion] = team(role).heroes;
  // Both are at level 1: a companion may reach the level of the own hero but not pass it.
  expect(() => levelUp(companion.uid)).toThrow(Refusal);
  levelUp();
  levelUp(companion.uid);
  expect([own.lv, companion.lv]).toEqual([2, 2]);
});

test('a hero takes an empty position, or that of another with the place in battle and the gear', () => {
  trade(player, { give: [{ id: HERO.dianWei, count: 2 }] });
  const [first, second] = team(role).heroes.filter(({ id }) => id === HERO.dianWei);
  const join = (uid: number, pos: number) => ask(proto.Card.MsgReplaceCardReq, { uid, pos });
  for (const pos of [0, FIRST, 5]) expect(() => join(first.uid, pos)).toThrow(Refusal);
  join(first.uid, 4);
  // Its twin stands at 4. At 2 the same card would be in the team twice, while at 4 it replaces
  // the twin.
  expect(() => join(second.uid, 2)).toThrow(Refusal);
  expect(team(role).lineup.at(-1)).toEqual({ pos: 4, uid: first.uid });
  join(second.uid, 4);
  expect([first.pos, second.pos, members(role).length]).toEqual([0, 4, 4]);
  expect(team(role).lineup.at(-1)).toEqual({ pos: 4, uid: second.uid });
});

test('gear is worn where it fits, in place of the former piece', () => {
  trade(player, { give: [GEAR.woodenSpear, GEAR.ringSword, GEAR.leatherHelmet].map(id => ({ id, count: 1 })) });
  const pieces = role.parts.gear as { equipBag: { uid: number; id: number }[] };
  const wear = (id: number, cardPos: number, equipPos: number) =>
    ask(proto.Equip.MsgEquipCardReq, { uid: pieces.equipBag.find(piece => piece.id === id)!.uid, cardPos, equipPos });
  expect(() => wear(GEAR.woodenSpear, 1, 1)).toThrow(Refusal);
  setLevel(ownHero(role), 3);
  // Taken after the level is set, since levels count for power too; otherwise the last comparison
  // would not hold.
  const before = power(role);
  // Nobody stands at position 6, and the other two name a slot that the piece does not fit.
  for (const [id, pos, slot] of [
    [GEAR.woodenSpear, 6, 1],
    [GEAR.leatherHelmet, 1, 1],
    [GEAR.woodenSpear, 1, 5],
  ])
    expect(() => wear(id, pos, slot)).toThrow(Refusal);
  wear(GEAR.woodenSpear, 1, 1);
  expect(() => wear(GEAR.woodenSpear, 2, 1)).toThrow(Refusal);
  wear(GEAR.ringSword, 1, 1);
  expect(wornAt(role, 1, 'equipBag')).toMatchObject([{ id: GEAR.ringSword, equipIndex: 1 }]);
  expect(told).toContainEqual({
    list: [
      expect.objectContaining({ id: GEAR.ringSword }),
      expect.objectContaining({ id: GEAR.woodenSpear, cardPos: 0 }),
    ],
  });
  expect(power(role)).toBeGreaterThan(before);
  // Position 0 takes the piece off.
  wear(GEAR.ringSword, 0, 0);
  expect(power(role)).toBe(before);
});
