/*
 * Puts the recruitment page on a test stage with a faked `kivra` and checks the prices shown, the
 * requests sent and the windows opened. Each test sets gold, orders and draw state before staging
 * the page, because the view reads them on load. Requests, tips and opened windows all land in
 * `seen`, so one comparison covers both what happened and in which order.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { engine } from '../../../engine';
import { NewStore } from '../../../newStore';
import recruitment from './city_card_sys.prefab';

const NOW = 1_000_000;
const [ONCE, TEN_TIMES] = [1, 2];

/**
 * What the fake player has; the fakes read these at each call, so a test can change them after
 * `beforeEach`.
 */
let gold: number;
let orders: number;
let state: object;
let seen: unknown[];

beforeAll(() => {
  vi.stubGlobal('Proto_MAP', { Activity: { MsgDrawCardReq: 'draw' } });
  openContent();
});

beforeEach(() => {
  seen = [];
  // By default the next free draw lies ahead, so a draw has to be paid for.
  [gold, orders, state] = [5000, 0, { lowTimes: 3, drawCD: NOW + 3700 }];
  // Functions rather than values, so that a `state` or `gold` assigned later in a test is the one
  // returned.
  const slices: Record<string, () => object> = {
    DrawCardInfo: () => state,
    roleInfo: () => ({ roleData: { gold, drawcoin: 0 } }),
  };
  fakeKivra({
    DataMgr: { getDataInst: () => ({ getItemCount: (id: number) => (id === 1 ? gold : orders) }) },
    Net: { request: (_name: string, { id }: { id: number }) => seen.push(id) },
    NewStore: Object.assign(new NewStore(), { getData: (key: string) => slices[key]?.() ?? {} }),
    ResMgr: { countAnima: () => {}, getAnimFile: () => {}, releaseAnima: () => {} },
    SdkMgr: { reportClickGetCard: () => {} },
    TimeMgr: { getServTimes: () => NOW },
    ViewMgr: { showTips: (text: string) => seen.push(text), showUI: (name: string) => seen.push(name) },
  });
});

/**
 * Sends an event with an empty message and then moves the stage on by a step.
 */
function hear(event: string): void {
  kivra.NewStore.dispatchEvent(event, {});
  engine.step(0.1);
}

// Each row gives orders, gold, the three texts shown, and what the two presses lead to. In the
// third, 3 orders bring ten draws down to 700, and 699 gold is one short, while the single draw is
// paid with an order. In the last, 12 orders pay for everything without gold.
it.each([
  [0, 5000, ['', '', '1000'], [ONCE, TEN_TIMES]],
  [0, 99, ['', '', '1000'], ['元宝不足', '元宝不足']],
  [3, 699, ['招募令×1（拥有3）', '招募令×3', '700'], [ONCE, '元宝不足']],
  [12, 0, ['招募令×1（拥有12）', '招募令×10', ''], [ONCE, TEN_TIMES]],
])(
  'with %i orders and %i gold it tells what a draw costs, and asks for what can be paid',
  (owned, money, texts, asked) => {
    [orders, gold] = [owned, money];
    const view = onStage(recruitment);
    const price = view.rightPrice.node.active ? view.rightPrice.lbCount.string : '';
    expect([view.txtLeftBook.string, view.txtRightBook.string, price]).toEqual(texts);
    view.didClickDrawOne();
    hear('MsgError');
    view.didClickDrawTen();
    expect(seen).toEqual(asked);
  },
);

it('is free when its time has come, whatever the player has', () => {
  // `drawCD` equal to the present time leaves no wait, and ten counted draws leave none before the
  // sure one. Two orders are there to show that their text stays empty while the draw is free.
  [orders, gold, state] = [2, 0, { lowTimes: 10, drawCD: NOW }];
  const view = onStage(recruitment);
  expect([view.ndFree.active, view.ndActTime.active, view.txtLeftBook.string]).toEqual([true, false, '']);
  expect(view.rtLeftCount.string).toContain('本次招募必得');
  view.didClickDrawOne();
  expect(seen).toEqual([ONCE]);
});

it('celebrates whom a draw has brought', () => {
  const view = onStage(recruitment);
  view.didClickDrawTen();
  hear('MsgDrawCardRsp');
  expect(seen).toEqual([TEN_TIMES, 'common_gettank_sys']);
});
