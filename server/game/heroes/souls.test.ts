/*
 * Feeds souls, rolls new lines for souls and trigrams, and gives a trigram a star, all by requests
 * to the handlers that the bare imports register. Pieces are put on by hand through `worn`, since
 * the handlers under test accept worn ones. `roll` is read at each use of chance, so a test can
 * change the outcome between two requests.
 */
import { beforeEach, expect, test } from 'vitest';
import { CURRENCY, GEAR, ITEM } from '../../../content/names';
import { soulStep } from '../../../content/rules/souls';
import { askFor, fakePlayer } from '../../../test/fake_player';
import { table } from '../../world/tables';
import { gear } from '../goods/gear';
import { owned, trade } from '../goods/trade';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import './gear/gear_strength';
import './souls';
import { ownHero, power, setLevel } from './team';
import './trigrams';

const { Soul, Arrange } = proto;
const [TRIGRAM, GREEN] = [50114, 50111];
/**
 * Gold that one locked line costs at each roll.
 */
const LOCK = 50;

let player: Player;
let roll: number;

beforeEach(() => {
  player = fakePlayer({ random: () => roll });
  setLevel(ownHero(player.role), 70);
  ownHero(player.role).star = 2;
  roll = 0.5;
});

/** Gives a piece of gear, and the hero puts it on. */
function worn(id: number) {
  trade(player, { give: [{ id, count: 1 }] });
  // The last piece over all bags is the new one only as long as no later bag holds anything.
  const piece = Object.values(gear(player.role)).flat().at(-1)!;
  return Object.assign(piece, { cardPos: 1, equipIndex: 1 });
}

test('a soul grows by what it is fed, up to the highest level, and takes no essence too many', () => {
  const soul = worn(GEAR.tigerSoul);
  const give = [GEAR.lionSoul, GEAR.lionSoul, ITEM.soulEssence].map(id => ({
    id,
    count: id === GEAR.lionSoul ? 1 : 1e6,
  }));
  trade(player, { give });
  // The bag keeps the order of arrival: the worn soul first, then the two lion souls.
  const [, one, other] = gear(player.role).soulBag;
  const feed = (itemCost: number[], count = 0) =>
    askFor(player, Soul.MsgStrengSoulLvReq, { uid: soul.uid, itemCost, expCost: { id: ITEM.soulEssence, count } });
  const before = power(player.role);

  // Refused are an empty meal, the soul itself, the same soul twice and an unknown uid.
  for (const meal of [[], [soul.uid], [one.uid, one.uid], [999]]) expect(() => feed(meal)).toThrow(Refusal);
  expect(() => feed([], -1)).toThrow(Refusal);
  expect(soul).toMatchObject({ lv: 1, exp: 0 });

  const worth = soulStep(table, one)!.exp!;
  feed([one.uid]);
  // `exp` counts from the start of the current level, so `lowexp` is added to get the experience
  // in all.
  expect(soulStep(table, soul)!.lowexp! + soul.exp).toBe(worth);
  expect(gear(player.role).soulBag).toEqual([soul, other]);

  feed([], 1e6);
  expect(soul).toMatchObject({ lv: 30, exp: 0 });
  // An essence is worth 100, and a part of one costs a whole: 250 missing experience would take 3.
  // The rest of the million stays with the player.
  expect(1e6 - owned(player, ITEM.soulEssence)).toBe(Math.ceil((soulStep(table, soul)!.lowexp! - worth) / 100));
  expect(power(player.role)).toBeGreaterThan(before);
  expect(() => feed([other.uid])).toThrow(Refusal);
});

test.each([
  ['soul', GEAR.tigerSoul, Soul.MsgClearSoulReq, Soul.MsgReplaceSoulReq, ITEM.soulSand],
  ['trigram', TRIGRAM, Arrange.MsgClearArrangeReq, Arrange.MsgReplaceArrangeReq, ITEM.diviningStone],
] as const)('new lines of a %s wait until they are kept; locked ones stay', (_what, id, refine, keep, material) => {
  const piece = worn(id);
  const { uid } = piece;
  // Refused because the material is given only afterwards.
  expect(() => askFor(player, refine, { uid })).toThrow(Refusal);
  trade(player, { give: [material, CURRENCY.gold].map(good => ({ id: good, count: 1000 })) });
  const gold = owned(player, CURRENCY.gold);
  expect(() => askFor(player, keep, { uid })).toThrow(Refusal);
  // There is no line yet that could be locked.
  expect(() => askFor(player, refine, { uid, list: [1] })).toThrow(Refusal);

  askFor(player, refine, { uid });
  const first = piece.cacheAttr!;
  // The two new lines wait in `cacheAttr`; the piece has none of its own until they are kept.
  expect([piece.randomAttr, first.length, piece.clCount]).toEqual([undefined, 2, 1]);
  askFor(player, keep, { uid });
  expect([piece.randomAttr, piece.cacheAttr]).toEqual([first, []]);

  // With the former roll the unlocked line could come out the same, and the check that it changed
  // would fail.
  roll = 0.99;
  // Lines are numbered from 1, so 2 locks the one at index 1.
  askFor(player, refine, { uid, list: [2] });
  expect(piece.randomAttr).toEqual(first);
  expect(piece.cacheAttr![1]).toEqual(first[1]);
  expect(piece.cacheAttr![0]).not.toEqual(first[0]);
  // Two rolls took 6 of the 1000 material; only the second, with its lock, cost gold.
  expect([owned(player, material), gold - owned(player, CURRENCY.gold)]).toEqual([994, LOCK]);
  // Refused are locking both lines, a line that does not exist, and one line twice.
  for (const list of [[1, 2], [3], [1, 1]]) expect(() => askFor(player, refine, { uid, list })).toThrow(Refusal);
});

test('a trigram gets a star and keeps its lines; one of a low rank gets none', () => {
  const [trigram, green] = [worn(TRIGRAM), worn(GREEN)];
  trigram.randomAttr = [{ id: 1, type: 1, value: 50, percent: 1 }];
  trade(player, { give: [{ id: ITEM.diviningSticks, count: 100 }] });
  const before = power(player.role);
  askFor(player, Arrange.MsgStrengArrangeStarReq, { uid: trigram.uid });
  expect(trigram).toMatchObject({ id: TRIGRAM + 1, randomAttr: [{ value: 50 }] });
  expect(power(player.role)).toBeGreaterThan(before);
  expect(() => askFor(player, Arrange.MsgStrengArrangeStarReq, { uid: green.uid })).toThrow(Refusal);
});
