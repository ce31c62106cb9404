import { beforeEach, expect, test, vi } from 'vitest';
import type { Descriptor } from '../../../content/made/messages';
import { HOUR } from '../../../content/rules/time';
import { asking, fakePlayer } from '../../../test/fake_player';
import type { Clock } from '../../world/clock';
import { newsSince } from '../arrival';
import { effectOf } from '../goods/effects';
import { GOLD } from '../goods/purse';
import { owned, trade } from '../goods/trade';
import { campaign } from '../main/progress';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import './workshops';

const { MainCity } = proto;
const [COIN, ORE, MULBERRY, BAMBOO] = [4, 1051, 1053, 1056];
const [FURNACE, DESK, RING_SWORD, RING_SWORD_PLAN, HUNDRED_PLAN] = [4492, 4591, 31201, 4501, 4503];
const SLIPS_COPY = 4602;

let now: number;
let luck: number[];
let player: Player;

beforeEach(() => {
  now = 1_000_000;
  luck = [];
  const clock = { seconds: () => now, now: () => now * 1000, midnight: () => 0, day: () => 0 };
  player = fakePlayer({ random: () => luck.shift() ?? 0, clock: clock as Partial<Clock> as Clock });
  campaign(player.role).passLv = 100;
  trade(player, { give: [COIN, GOLD, ORE, MULBERRY, BAMBOO].map(id => ({ id, count: 1_000_000 })) });
});

const ask = asking(() => player);
const told = <M>(message: Descriptor<M>) => vi.mocked(player.send).mock.lastCall?.[0] === message;
/** Time goes by, and the player hears what it has brought. */
function wait(seconds: number): void {
  const before = now;
  now += seconds;
  for (const tell of newsSince(before, player)) tell(player);
}

function learnToWork(): void {
  ask(MainCity.MsgWorkerStudyReq, { type: 1 });
  wait(HOUR);
  trade(player, { give: [{ id: FURNACE, count: 1 }] });
}

test('a master who has studied makes things at a place of his, and tells when they are done', () => {
  const craft = () => ask(MainCity.MsgComposePaperReq, { paperId: RING_SWORD_PLAN, quality: 2 });
  expect(craft).toThrow(Refusal);
  learnToWork();
  expect(player.send).toHaveBeenCalledWith(MainCity.MsgStudyEndRsp, { swLv: 2, swExp: 10 });

  craft();
  expect(owned(player, ORE)).toBe(1_000_000 - 8);
  expect(craft).toThrow(Refusal);
  expect(() => ask(MainCity.MsgSWComposeResReq, {})).toThrow(Refusal);
  wait(HOUR);
  expect(player.send).toHaveBeenLastCalledWith(MainCity.MsgComposeEndRsp, { result: 1, id: RING_SWORD_PLAN });
  expect(craft).toThrow(Refusal);
  ask(MainCity.MsgSWComposeResReq, {});
  expect(player.send).toHaveBeenCalledWith(proto.Bag.MsgRewardUpdate, {
    type: 0,
    list: [{ id: RING_SWORD, count: 1 }],
  });
  expect(() => ask(MainCity.MsgSWComposeResReq, {})).toThrow(Refusal);
});

test('gold ends what takes long; what fails leaves nothing but room for the next', () => {
  learnToWork();
  luck = [0.99];
  ask(MainCity.MsgComposePaperReq, { paperId: RING_SWORD_PLAN, quality: 2 });
  ask(MainCity.MsgQuickComposePaperReq, { paperId: RING_SWORD_PLAN, quality: 2 });
  expect(owned(player, GOLD)).toBe(1_000_200 - 5);
  expect(player.send).toHaveBeenLastCalledWith(MainCity.MsgComposeEndRsp, { result: 0, id: RING_SWORD_PLAN });
  ask(MainCity.MsgSWComposeResReq, {});
  expect(told(MainCity.MsgSWComposeResRsp)).toBe(true);
  ask(MainCity.MsgComposePaperReq, { paperId: RING_SWORD_PLAN, quality: 2 });
});

test('scholars write ten copies at a time, each of which can fail', () => {
  ask(MainCity.MsgStudentStudyReq, { type: 2 });
  ask(MainCity.MsgSTQuickStudyReq, { type: 2 });
  trade(player, {
    give: [
      { id: DESK, count: 1 },
      { id: SLIPS_COPY, count: 1 },
    ],
  });
  effectOf(SLIPS_COPY)!(player, { id: SLIPS_COPY, count: 1 }, []);
  const copy = (count: number) => ask(MainCity.MsgSTComposePaperReq, { paperId: SLIPS_COPY, quality: 1, count });
  expect(() => copy(11)).toThrow(Refusal);
  luck = [0.7, 0.7, 0.7];
  copy(10);
  wait(HOUR);
  expect(player.send).toHaveBeenLastCalledWith(MainCity.MsgSTComposeEndRsp, {
    result: 7,
    id: SLIPS_COPY,
    count: 7,
    total: 10,
  });
  const before = owned(player, BAMBOO);
  ask(MainCity.MsgSTComposeResReq, {});
  expect(owned(player, BAMBOO)).toBe(before + 7 * 20);
});

test('a paper is learned by who has the level for it, once', () => {
  const use = () => effectOf(HUNDRED_PLAN)!(player, { id: HUNDRED_PLAN, count: 1 }, []);
  trade(player, { give: [{ id: HUNDRED_PLAN, count: 2 }] });
  expect(use).toThrow(Refusal);
  ask(MainCity.MsgWorkerStudyReq, { type: 2 });
  wait(5 * HOUR);
  ask(MainCity.MsgWorkerStudyReq, { type: 2 });
  wait(5 * HOUR);
  use();
  expect(player.send).toHaveBeenLastCalledWith(MainCity.MsgPaperRsp, { paper: [RING_SWORD_PLAN, HUNDRED_PLAN] });
  expect(use).toThrow(Refusal);
});
