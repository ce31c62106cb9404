/*
 * These tests wear, refine and join advisers through their requests, on a fake player whose luck
 * is a number set by the test. Because each draw returns `luck`, lines, skills and the outcome of
 * a synthesis are known beforehand. `advisers()` reads the bag anew at each call, which matters
 * once a synthesis has removed some and added another.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Common } from '../../../content/made/messages';
import { GEAR, ITEM } from '../../../content/names';
import { asking, fakePlayer } from '../../../test/fake_player';
import { table } from '../../world/tables';
import { gear } from '../goods/gear';
import { owned, trade } from '../goods/trade';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import './advisers';
import './gear/gear_strength';
import { ownHero, power, setLevel } from './team';

const { Counsellor } = proto;
const [BLUE, PURPLE, ORANGE] = [41301, 41401, 41501];
const GREAT = 4;

let player: Player;
let luck: number;

const ask = asking(() => player);
const advisers = () => gear(player.role).counsellorBag;
const wear = ({ uid }: Common.Item, equipPos = 1) =>
  ask(Counsellor.MsgCounsellorCardReq, { uid, cardPos: 1, equipPos });
/**
 * It refines whoever is first in the bag, so that one must be worn first.
 */
const refine = (superConsume?: Common.Reward) =>
  ask(Counsellor.MsgClearCounsellorReq, { uid: advisers()[0].uid, superConsume });
const join = (list: readonly Common.Item[]) =>
  ask(Counsellor.MsgCounsellorSynthesisReq, { uidList: list.map(({ uid }) => uid) });
const isGreat = (skills: number[] = []) => skills.some(id => table('counsellorskill')[id].type === GREAT);

beforeEach(() => {
  luck = 0;
  // The function reads `luck` when it is called, so a test can change it halfway.
  player = fakePlayer({ random: () => luck });
  const goods = [PURPLE, BLUE, BLUE, BLUE].map(id => ({ id, count: 1 }));
  trade(player, { give: [...goods, { id: ITEM.adviceSlips, count: 60 }, { id: ITEM.scholarCard, count: 1 }] });
  setLevel(ownHero(player.role), 75);
});

test('an adviser counts from the moment he is worn, and new lines once they are kept', () => {
  const [first, second] = advisers();
  const alone = power(player.role);
  wear(first);
  const advised = power(player.role);
  expect(advised).toBeGreaterThan(alone);
  expect(() => wear(second, 2)).toThrow(Refusal);
  // With 0 the first choices and lowest values were drawn; this takes the last choices and highest
  // values, so the new lines are sure to differ.
  luck = 0.9999;
  refine();
  // Three slips are paid, 60 - 3 = 57, but the power stays: the new lines wait in the cache until
  // they are kept.
  expect([power(player.role), owned(player, ITEM.adviceSlips)]).toEqual([advised, 57]);
  ask(Counsellor.MsgReplaceCounsellorReq, { uid: first.uid });
  expect(power(player.role)).not.toBe(advised);
  // Keeping them emptied the cache, so there is nothing to keep a second time.
  expect(() => ask(Counsellor.MsgReplaceCounsellorReq, { uid: first.uid })).toThrow(Refusal);
});

test('a great skill comes for sure with a card, or after fifteen refinings', () => {
  const [adviser] = advisers();
  // Nobody is worn yet, and an adviser in the bag cannot be refined.
  expect(refine).toThrow(Refusal);
  wear(adviser);
  refine({ id: ITEM.scholarCard, count: 1 });
  expect([isGreat(adviser.cacheSkill), owned(player, ITEM.scholarCard)]).toEqual([true, 0]);
  // The refining with the card counted as the first, so fourteen more bring `upCount` to 15. The
  // next one is sure, and sets it back to 0 while `clCount` goes on to 16.
  for (let time = 2; time <= 15; time++) refine();
  expect([isGreat(adviser.cacheSkill), adviser.upCount]).toEqual([false, 15]);
  refine();
  expect([isGreat(adviser.cacheSkill), adviser.upCount, adviser.clCount]).toEqual([true, 0, 16]);
});

test('advisers of one quality make a better one, with luck', () => {
  const [purple, ...blue] = advisers();
  trade(player, { give: [{ id: GEAR.tigerHalberd, count: 2 }] });
  const blades = gear(player.role).equipBag.slice(-2);
  // In turn: mixed qualities, one alone, the same one twice, and gear that is no adviser.
  for (const list of [[purple, ...blue], blue.slice(2), [blue[0], blue[0]], blades]) {
    expect(() => join(list)).toThrow(Refusal);
  }
  // Two joined have a chance of 40 in 100: 39 is below it and succeeds, while 40 further down is
  // not and fails.
  luck = 0.39;
  join(blue.slice(0, 2));
  expect(advisers().map(({ id }) => table('counsellor')[id].quality)).toEqual([4, 3, 4]);
  luck = 0.4;
  const slips = owned(player, ITEM.adviceSlips);
  // The two of quality 4 are lost and leave slips; the third blue one remains.
  join([advisers()[0], advisers()[2]]);
  expect([advisers().length, owned(player, ITEM.adviceSlips) > slips]).toEqual([1, true]);
  trade(player, { give: [{ id: ORANGE, count: 2 }] });
  // The blue one is still first, so these are the two orange ones, whose quality is too high to be
  // joined.
  expect(() => join(advisers().slice(1))).toThrow(Refusal);
});
