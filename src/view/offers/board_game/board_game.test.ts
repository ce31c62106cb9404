/*
 * Plays the board game on stage against made content and a fake kivra. Each test opens the board
 * at a cell, sends the result of a throw through the store, and looks at the hero, the lap bar and
 * what the player is shown. Time moves only when a test steps the engine.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import map from '../../../../content/made/ProtoMap.json';
import schema from '../../../../content/made/schema.json';
import { boardGame as rules } from '../../../../content/rules/activities/board_game';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { ProtoTool } from '../../../3rdpart/prototool';
import { engine, Node } from '../../../engine';
import { readConfigs } from '../../../mgrs/data/active/activity_configs';
import { Config } from '../../../tables/config';
import type { monthmid_roll_sys } from './monthmid_roll_sys';
import board from './monthmid_roll_sys.prefab';

const NOON = 1_800_000_000;
const data = readConfigs([
  rules.cell({ cell: 1 }),
  rules.most({ laps: 20 }),
  ...[1, 3, 10].map(count => rules.dice({ id: 3001, count })),
]);
const prize = [{ id: 1002, count: 7 }];
const [request, showRewardGet, showTips] = [vi.fn(), vi.fn(), vi.fn()];

beforeEach(() => {
  vi.clearAllMocks();
  openContent();
  // Each test begins with the walk animated; the second one switches it off by itself.
  vi.stubGlobal('SkipRollAnim', false);
  vi.stubGlobal('WinSize', { width: 720, height: 1280 });
  fakeKivra({
    DataMgr: {
      // The name asked for is ignored, so this one object answers for every data manager.
      getDataInst: () => ({
        getActCacheCfgsById: () => ({ data }),
        getActivityOpenTimeEnded: () => NOON + 60,
        // Two dice are enough for one throw but not for three.
        getItemCount: () => 2,
        getMyHeroCardData: () => ({ id: 10_001 }),
        isActivityOpen: () => true,
      }),
    },
    Net: { request },
    ResMgr: {
      countAnima() {},
      getAnimFile() {},
      releaseAnima() {},
      // The die has fallen as soon as it is created, so the walk can start without waiting for an
      // animation.
      createAnimById(_id: number, _loop: number, done: () => void) {
        done();
        return new Node();
      },
    },
    TimeMgr: { getServTimes: () => NOON },
    ViewMgr: { showRewardGet, showTips, showBuyMallSuccTips() {} },
  });
  new ProtoTool().loadJsonFinish(() => {}, {}, { protoMap: map.protoMap, schema });
});

function open(pos: number): monthmid_roll_sys {
  // Dispatched before the board is on stage, so the starting cell is already in the store when the
  // view is built.
  kivra.NewStore.dispatchData(Proto_MAP.Activity.MsgFujiaWordInfoRsp.id, { pos });
  return onStage(board);
}
const tell = (state: Record<string, unknown>) =>
  kivra.NewStore.dispatchData(Proto_MAP.Activity.MsgUpdataFujiaRsp.id, state);
const placeOf = (cell: number) => Config('diceturntable')![cell].position;
const standing = ({ ndHero }: monthmid_roll_sys) => [ndHero.x, ndHero.y];
/**
 * Goes in small steps, as frames would, so that a walk of many cells is not met by one great leap
 * in time.
 */
const pass = (seconds: number) => {
  for (let time = 0; time < seconds; time += 0.05) engine.step(0.05);
};

it('he walks cell by cell; a lap counts on the first one, and only then comes the prize', () => {
  const view = open(20);
  // From cell 20, 15 steps make 35; landing on 11 means a loop of 24 cells, so the first cell is
  // the fifth step. The lap is still uncounted after 1.4 seconds and counted by about 1.6.
  tell({ pos: 11, stepsNum: 15, circle: 1, rewardList: prize });
  pass(1.4);
  expect(view.bar.lbText.string).toBe('0/20');
  pass(0.2);
  expect(view.bar.lbText.string).toBe('1/20');
  expect(showRewardGet).not.toHaveBeenCalled();
  pass(4);
  expect([standing(view), view.ndMask.active]).toEqual([placeOf(11), false]);
  expect(showRewardGet).toHaveBeenCalledWith(prize);
});

it('or he is there at once; nobody throws more dice than he has', () => {
  const view = open(1);
  view.didClickThree();
  expect([request.mock.calls, showTips.mock.calls.length]).toEqual([[], 1]);
  view.didClickOne();
  expect(request).toHaveBeenCalledWith(Proto_MAP.Activity.MsgDiceDiceRwdReq, { num: 1 });
  // Set before the result arrives, so he stands on 1 + 4 = 5 without any engine step.
  view.didClickSkip(true);
  tell({ pos: 5, stepsNum: 4, circle: 0, rewardList: prize });
  expect([standing(view), showRewardGet.mock.calls]).toEqual([placeOf(5), [[prize]]]);
});

it('says nothing of a die that falls after the board was closed', () => {
  const view = open(1);
  let fall = () => {};
  Object.assign(kivra.ResMgr, {
    // Keeps the callback instead of calling it, so the test decides when the die falls.
    createAnimById(_id: number, _loop: number, done: () => void) {
      fall = done;
      return new Node();
    },
  });
  tell({ pos: 5, stepsNum: 4, circle: 0, rewardList: prize });
  view.node.destroy();
  // A step of no time comes between the destruction and the late callback.
  engine.step(0);
  fall();
  expect([showTips.mock.calls, showRewardGet.mock.calls]).toEqual([[], []]);
});
