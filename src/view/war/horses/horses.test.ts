/*
 * Puts the pasture and the training bar on a test stage with a faked `kivra`, and checks them from
 * outside. `hear` plays the server: it dispatches a reply and moves the engine on. What the views
 * send or open is caught by the mocks, which are cleared before each test along with the clock.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import type { Replies } from '../../../../content/made/messages';
import { HOUR } from '../../../../content/rules/time';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { engine } from '../../../engine';
import { Config } from '../../../tables/config';
import pasture from './city_warhorse_sys.prefab';
import bar from './city_warhorse2_pop.prefab';

/**
 * The game's day runs eight hours ahead of this clock, so 4 hours is noon and 16 hours is
 * midnight.
 */
const NOON = 4 * HOUR;
const SORREL = { pos: 1, horseId: 1, point: 0, get: false };

let now: number;
const request = vi.fn();
const showRewardGet = vi.fn();

beforeAll(() => {
  // Each message name yields itself as a string, so a request can be compared with
  // `'MsgTrainReq'`.
  vi.stubGlobal('Proto_MAP', { TrainHorses: new Proxy({}, { get: (_, name) => name }) });
  openContent();
});

beforeEach(() => {
  now = NOON + 1;
  request.mockClear();
  showRewardGet.mockClear();
  const counter = { type: 13, today: 5, todayall: 5 };
  fakeKivra({
    DataMgr: { getDataInst: () => ({ getItemCount: () => 0, getMyHeroCardData() {} }) },
    Net: { request },
    NewStore: {
      getData: () => ({ data: { 13: counter, 14: counter } }),
    },
    TimeMgr: { getServTimes: () => now },
    ViewMgr: { showRewardGet, showBuyCount: () => true },
  });
});

function hear<Name extends keyof Replies>(name: Name, message: Partial<Replies[Name]>): void {
  kivra.NewStore.dispatchEvent(name, message);
  // Lets scheduled calls run; the rewards are shown by one, even without a delay.
  engine.step(0.1);
}

// The bar has eight equal parts, the fifth from 0.5 to 0.625: 9/16 is its middle and 0.624 still
// lies inside. The arrow's x counts from the centre, so 9/16 becomes 0.0625 of the width.
it.each([
  ['the left end', 0, 1],
  ['the middle of the fifth part', 9 / 16, 5],
  ['just before the sixth', 0.624, 5],
  ['the right end', 1, 2],
])('the pointer at %s', (_place, share, point) => {
  const view = onStage(bar, { item: SORREL });
  view.didClickStart();
  view.ndArrow.x = (share - 0.5) * view.ndScoll.width;
  view.didClickStop();
  expect(request).toHaveBeenCalledWith('MsgTrainReq', { pos: 1, point });
});

it('shows each horse in its place, and what the waiting levels bring', () => {
  const view = onStage(pasture);
  const horseList = [{ ...SORREL, pos: 4, point: 2 }, SORREL];
  hear('MsgHorsesInfoRsp', { horselv: 5, curhorselv: 3, horseexp: 1, horseList });
  expect(view.rtHorseTime.map(({ string }) => string)).toEqual(['驯服进度：0/3', '', '', '驯服进度：2/3', '']);
  hear('MsgTrainRwdInfoRsp', { curhorselv: 5, multiple: 2 });
  // Claiming from level 3 to 5 pays levels 3 and 4. The count is the second part of each `value`,
  // doubled by `multiple`.
  const rewards = [3, 4].map(level => Config('reward')![Config('horsepass')![level].reward!].rewardDefs);
  const counts = (rewards as { value: string }[][]).flat().map(({ value }) => 2 * Number(value.split(':')[1]));
  expect(showRewardGet.mock.calls[0][0].map(({ count }: { count: number }) => count)).toEqual(counts);
});

// At the very second of a refresh nothing is left; one second later the countdown aims at the next
// one, six hours after noon.
it.each([
  [NOON, '00:00'],
  [NOON + 1, '05:59:59'],
  // in the evening the next horses come at midnight
  [NOON + 7 * HOUR, '05:00:00'],
])('tells at second %i when new horses come', (second, left) => {
  now = second;
  expect(onStage(pasture).rtTime.string).toBe(`${left}后刷新马匹`);
});
