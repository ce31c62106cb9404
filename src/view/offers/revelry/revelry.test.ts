/*
 * Runs the card page on a stage against faked game services and checks which requests and alerts
 * its clicks bring. The module variables gold and hasPlayed stand behind the fakes, so a test can
 * change them while the page is open. open() stores an answer of the server first and builds the
 * page after it.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import map from '../../../../content/made/ProtoMap.json';
import schema from '../../../../content/made/schema.json';
import { HERO } from '../../../../content/names';
import { cardFlip } from '../../../../content/rules/activities/card_flip';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { ProtoTool } from '../../../3rdpart/prototool';
import { engine } from '../../../engine';
import { readConfigs } from '../../../mgrs/data/active/activity_configs';
import { act_revelry_flip_board_unit } from './act_revelry_flip_board_unit';
import type { act_revelry_flip_unit } from './act_revelry_flip_unit';
import cards from './act_revelry_flip_unit.prefab';

/**
 * Only stage 1 has a table here, with two heroes, of which the first is the great one.
 */
const data = readConfigs([
  cardFlip.stage({
    stage: 1,
    cards: [HERO.dianWei, 10_301].map(hero => ({ hero, isGreat: Number(hero === HERO.dianWei) })),
  }),
]);
const [request, showAlert] = [vi.fn(), vi.fn()];
let gold: number;
let hasPlayed: boolean;

// The fakes read gold and hasPlayed at each call, so resetting the variables is enough to part one
// test from the next.
beforeEach(() => {
  vi.clearAllMocks();
  [gold, hasPlayed] = [0, false];
  openContent();
  vi.stubGlobal('WinSize', { width: 720, height: 1280 });
  fakeKivra({
    DataMgr: {
      getDataInst: () => ({
        getActCacheCfgsById: () => ({ data }),
        // Whatever daily value is asked for, the answer is hasPlayed, and any write turns it true.
        getDailyValue: () => hasPlayed,
        setDailyValue() {
          hasPlayed = true;
        },
        getItemCount: () => gold,
        getRoleData: () => ({ gold }),
        isActivityOpen: () => true,
      }),
    },
    Net: { request },
    ViewMgr: { showAlert },
  });
  new ProtoTool().loadJsonFinish(() => {}, {}, { protoMap: map.protoMap, schema });
});

/** So many cards are turned in a stage; the first has the great hero. */
function open(count: number, turned: number, stage = 1): act_revelry_flip_unit {
  // Positions count from 1: two turned cards give the great hero at 1 and hero 10301 at 2.
  const turnCard = Array.from({ length: turned }, (_, place) => ({
    pos: place + 1,
    id: place ? 10_301 : HERO.dianWei,
  }));
  // Status 1 marks the current stage alone; stage 5 gives 0,0,0,0,1.
  const eventList = [1, 2, 3, 4, 5].map(pos => ({ pos, status: Number(pos === stage) }));
  const info = { count, cost: 20, nextTime: 0, eventList, turnCard };
  kivra.NewStore.dispatchData(Proto_MAP.Activity.MsgTurnCardInfoRsp.id, info);
  const view = onStage(cards);
  // Twenty steps of 0.05 let the opening run on before anything is checked.
  for (let frame = 0; frame < 20; frame++) engine.step(0.05);
  // Requests sent while opening must not count in the tests.
  request.mockClear();
  return view;
}
/**
 * Takes the position from 1, as the messages do.
 */
const card = (view: act_revelry_flip_unit, pos: number) =>
  view.node.getComponentsInChildren(act_revelry_flip_board_unit)[pos - 1];
const covered = ({ ndCover, ndGame }: act_revelry_flip_unit) => ndCover.active && !ndGame.active;

it('free cards turn at once, others ask first; what lies face up is left alone', () => {
  // Set before open(), so that this is not the first visit of the day and no cover hides the
  // cards.
  hasPlayed = true;
  const view = open(1, 1);
  expect([covered(view), view.ticks[0].active, card(view, 1).ndFace.active]).toEqual([false, true, true]);
  // Card 1 is already up and sends nothing, card 2 takes the one free turn, and card 3 has to ask.
  card(view, 1).didClick();
  card(view, 2).didClick();
  card(view, 3).didClick();
  expect(request.mock.calls).toEqual([[Proto_MAP.Activity.MsgTurnCardReq, { pos: 2 }]]);
  const [{ describe, sureCallback }] = showAlert.mock.calls[0];
  expect(describe).toBe('是否花费20元宝翻牌？');
  // With gold at 0 the consent brings a second alert and no further request.
  sureCallback();
  expect([request.mock.calls.length, showAlert.mock.lastCall]).toEqual([1, [{ describe: '元宝不足' }]]);
  // Exactly the cost of 20 is enough, and the same callback now sends the request, so gold is
  // looked up at consent.
  gold = 20;
  sureCallback();
  expect(request).toHaveBeenLastCalledWith(Proto_MAP.Activity.MsgTurnCardReq, { pos: 3 });
});

// Each row holds the name, the cards turned, the stage, the text of the button and the requests
// expected. Starting to turn asks the server nothing; going on to the next stage does.
it.each([
  ['the first visit of a day', 3, 1, '开始翻牌', []],
  ['a stage that is done', 20, 1, '下一关', ['MsgNextTurnCardReq']],
])('%s begins under a cover', (_what, turned, stage, text, asked) => {
  const view = open(6, turned, stage);
  expect([covered(view), view.lbStart.string]).toEqual([true, text]);
  view.onClickStart();
  expect(request.mock.calls.map(([message]) => message)).toEqual(
    asked.map(name => Proto_MAP.Activity[name as 'MsgNextTurnCardReq']),
  );
});

// Neither an untouched nor a finished stage 5 is covered, though hasPlayed starts as false.
it('the last stage never has one', () => {
  expect([0, 20].map(turned => covered(open(6, turned, 5)))).toEqual([false, false]);
});
