/*
 * Drives both workshops through their requests with a fake player whose clock and dice the tests
 * control. Importing `./workshops` is what registers the handlers. Each test starts with a fresh
 * player who has plenty of materials, and time passes only through `wait`, which also delivers the
 * news that fell due.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Descriptor } from '../../../content/made/messages';
import { CURRENCY, GEAR, ITEM } from '../../../content/names';
import { HOUR } from '../../../content/rules/time';
import { asking, fakePlayer } from '../../../test/fake_player';
import type { Clock } from '../../world/clock';
import { newsSince } from '../arrival';
import { effectOf } from '../goods/effects';
import { owned, trade } from '../goods/trade';
import { campaign } from '../main/progress';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import './workshops';

const { MainCity } = proto;

let now: number;
/**
 * Dice to be thrown next, from the front.
 */
let luck: number[];
let player: Player;

beforeEach(() => {
  now = 1_000_000;
  luck = [];
  // The functions read `now` at each call, so changing the variable moves the clock. `seconds`
  // counts in seconds, `now` in milliseconds.
  const clock = { seconds: () => now, now: () => now * 1000, midnight: () => 0, day: () => 0 };
  // Once `luck` is used up every die shows 0, the best throw, as a try succeeds below its chance.
  player = fakePlayer({ random: () => luck.shift() ?? 0, clock: clock as Partial<Clock> as Clock });
  campaign(player.role).passLv = 100;
  trade(player, {
    give: [CURRENCY.coin, CURRENCY.gold, ITEM.ironOre, ITEM.mulberry, ITEM.bamboo].map(id => ({
      id,
      count: 1_000_000,
    })),
  });
});

const ask = asking(() => player);
/**
 * Looks only at the last message sent, not at earlier ones.
 */
const told = <M>(message: Descriptor<M>) => vi.mocked(player.send).mock.lastCall?.[0] === message;
/** Time goes by, and the player hears what it has brought. */
function wait(seconds: number): void {
  // The old time is kept, because news is asked for by the moment since which it is new.
  const before = now;
  now += seconds;
  for (const tell of newsSince(before, player)) tell(player);
}

/**
 * Meets both conditions for crafting: some experience, and a place to work at. The furnace gives
 * the place of quality 2 that the forge tests name.
 */
function learnToWork(): void {
  ask(MainCity.MsgWorkerStudyReq, { type: 1 });
  wait(HOUR);
  trade(player, { give: [{ id: ITEM.furnace, count: 1 }] });
}

test('a master who has studied makes things at a place of his, and tells when they are done', () => {
  const craft = () => ask(MainCity.MsgComposePaperReq, { paperId: ITEM.ringSwordPlan, quality: 2 });
  // Refused, as there is neither experience nor a place yet.
  expect(craft).toThrow(Refusal);
  learnToWork();
  expect(player.send).toHaveBeenCalledWith(MainCity.MsgStudyEndRsp, { swLv: 2, swExp: 10 });

  craft();
  expect(owned(player, ITEM.ironOre)).toBe(1_000_000 - 8);
  // Work is still going on, so neither a second piece nor collecting is possible.
  expect(craft).toThrow(Refusal);
  expect(() => ask(MainCity.MsgSWComposeResReq, {})).toThrow(Refusal);
  wait(HOUR);
  expect(player.send).toHaveBeenLastCalledWith(MainCity.MsgComposeEndRsp, { result: 1, id: ITEM.ringSwordPlan });
  // The finished piece blocks the place until it is collected.
  expect(craft).toThrow(Refusal);
  ask(MainCity.MsgSWComposeResReq, {});
  expect(player.send).toHaveBeenCalledWith(proto.Bag.MsgRewardUpdate, {
    type: 0,
    list: [{ id: GEAR.ringSword, count: 1 }],
  });
  // Collecting has emptied the outcome, so nothing can be had twice.
  expect(() => ask(MainCity.MsgSWComposeResReq, {})).toThrow(Refusal);
});

test('gold ends what takes long; what fails leaves nothing but room for the next', () => {
  learnToWork();
  // High enough to miss the chance of this paper.
  luck = [0.99];
  ask(MainCity.MsgComposePaperReq, { paperId: ITEM.ringSwordPlan, quality: 2 });
  ask(MainCity.MsgQuickComposePaperReq, { paperId: ITEM.ringSwordPlan, quality: 2 });
  // Ending the work at once costs 5 gold. The 200 above the given million do not come from the
  // trades in this file.
  expect(owned(player, CURRENCY.gold)).toBe(1_000_200 - 5);
  expect(player.send).toHaveBeenLastCalledWith(MainCity.MsgComposeEndRsp, { result: 0, id: ITEM.ringSwordPlan });
  ask(MainCity.MsgSWComposeResReq, {});
  // No reward message follows the answer when nothing was made.
  expect(told(MainCity.MsgSWComposeResRsp)).toBe(true);
  // Passes if it does not throw: collecting the failure has made room again.
  ask(MainCity.MsgComposePaperReq, { paperId: ITEM.ringSwordPlan, quality: 2 });
});

test('scholars write ten copies at a time, each of which can fail', () => {
  ask(MainCity.MsgStudentStudyReq, { type: 2 });
  ask(MainCity.MsgSTQuickStudyReq, { type: 2 });
  trade(player, {
    give: [
      { id: ITEM.desk, count: 1 },
      { id: ITEM.slipsCopy, count: 1 },
    ],
  });
  // Uses the item directly, which teaches the paper that `copy` needs.
  effectOf(ITEM.slipsCopy)!(player, { id: ITEM.slipsCopy, count: 1 }, []);
  const copy = (count: number) => ask(MainCity.MsgSTComposePaperReq, { paperId: ITEM.slipsCopy, quality: 1, count });
  // One more than the school takes at a time.
  expect(() => copy(11)).toThrow(Refusal);
  // Three dice miss and the other seven fall back to 0, so seven of ten copies succeed.
  luck = [0.7, 0.7, 0.7];
  copy(10);
  wait(HOUR);
  expect(player.send).toHaveBeenLastCalledWith(MainCity.MsgSTComposeEndRsp, {
    result: 7,
    id: ITEM.slipsCopy,
    count: 7,
    total: 10,
  });
  // Counted after the materials were paid, so that the difference is the reward alone: 20 for each
  // of 7 copies.
  const before = owned(player, ITEM.bamboo);
  ask(MainCity.MsgSTComposeResReq, {});
  expect(owned(player, ITEM.bamboo)).toBe(before + 7 * 20);
});

test('a paper is learned by who has the level for it, once', () => {
  const use = () => effectOf(ITEM.refinedBladePlan)!(player, { id: ITEM.refinedBladePlan, count: 1 }, []);
  trade(player, { give: [{ id: ITEM.refinedBladePlan, count: 2 }] });
  // The master's level is still too low; the two studies below raise it.
  expect(use).toThrow(Refusal);
  ask(MainCity.MsgWorkerStudyReq, { type: 2 });
  wait(5 * HOUR);
  ask(MainCity.MsgWorkerStudyReq, { type: 2 });
  wait(5 * HOUR);
  use();
  expect(player.send).toHaveBeenLastCalledWith(MainCity.MsgPaperRsp, {
    paper: [ITEM.ringSwordPlan, ITEM.refinedBladePlan],
  });
  // One of the two papers is left, so the refusal comes from knowing it already.
  expect(use).toThrow(Refusal);
});
