/*
 * Plays the city_stove_sys view on a stage against a faked `kivra`, for both the stove and the
 * school. A test puts the server's state into `slices`, opens the view, and dispatches store
 * events as if an answer had arrived. Requests and tips both land in `seen`, in the order they
 * were made, which is what the tests compare. All four shared variables are replaced before each
 * test, while content and globals are set up once.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { ITEM } from '../../../../content/names';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { engine, scene } from '../../../engine';
import { NewStore } from '../../../newStore';
import type { city_stove_sys } from './city_stove_sys';
import prefab from './city_stove_sys.prefab';
import { paperRow } from './workshops';

const [STOVE, SCHOOL] = [17, 18];
const NOW = 1000;

/**
 * One place for each quality, with nothing in work: `places(3, 1, 2)` gives three, in that order.
 */
const places = (...qualities: number[]) => qualities.map(quality => ({ quality, itemId: 0, paperId: 0, expired: 0 }));

let slices: Record<string, object>;
/**
 * Stands for the count of every item, since the fakes ignore the id. They read it at each call, so
 * a test can change it while the view is open.
 */
let owned: number;
let seen: unknown[];
let store: NewStore;

beforeAll(() => {
  vi.stubGlobal('BtnToCd', 0);
  // Short words stand in for the message types, so that the expected requests can be read in
  // `seen`.
  vi.stubGlobal('Proto_MAP', {
    MainCity: { MsgComposePaperReq: 'make', MsgQuickComposePaperReq: 'hurry', MsgSTComposePaperReq: 'write' },
    System: {},
  });
  openContent();
  scene.setSize(720, 1280);
});

beforeEach(() => {
  [slices, owned, seen, store] = [{}, 0, [], new NewStore()];
  // Replaces reading alone; events still go through the real store. A slice that was not set reads
  // as an empty object, on which `stateOf` falls back to its defaults.
  vi.spyOn(store, 'getData').mockImplementation(((name: string) => slices[name] ?? {}) as NewStore['getData']);
  fakeKivra({
    NewStore: store,
    DataMgr: { getDataInst: () => ({ getItemCount: () => owned, getItemCountExeLv: () => owned }) },
    Net: { request: (name: string, fields: object) => seen.push([name, fields]) },
    ResMgr: { countAnima: () => {}, getAnimFile: () => {}, releaseAnima: () => {} },
    TimeMgr: { getServTimes: () => NOW },
    ViewMgr: { showTips: (text: string) => seen.push(text) },
  });
});

function open(buildId: number): city_stove_sys {
  const view = onStage(prefab, { buildId });
  // Half a second of frames for the view to settle. That is less than the second for which
  // `craft_time` holds back taps.
  for (let i = 0; i < 5; i++) engine.step(0.1);
  return view;
}

it.each([
  ['asks for a place to work at', [], [false, true]],
  ['works at the one that was bought before', places(1), [true, false]],
])('has no master until somebody has studied, and then %s', (_what, worker, [hasPlace, lacksPlace]) => {
  // At level 1 nobody has studied yet: the view shows `ndNoLevel` and hides both nodes about
  // places, whether or not one was bought.
  slices.StoveAllData = { swLv: 1, swExp: 0, worker };
  const view = open(STOVE);
  const shown = () => [view.ndHaveStove.active, view.ndNoStove.active];
  expect([view.ndNoLevel.active, shown()]).toEqual([true, [false, false]]);
  slices.StoveAllData = { swLv: 2, swExp: 10, worker };
  // Changing a slice tells the view nothing; the event is what makes it read the state again.
  store.dispatchEvent('MsgStudyEndRsp', {});
  expect([view.ndNoLevel.active, shown()]).toEqual([false, [hasPlace, lacksPlace]]);
});

it('makes things at the best place, and only with all materials', () => {
  // The best place is deliberately listed with others after it, and the request below must name
  // quality 3.
  slices.StoveAllData = { swLv: 2, swExp: 10, worker: places(3, 1, 2) };
  const view = open(STOVE);
  view.showSelectInfo(paperRow(STOVE, ITEM.ringSwordPlan)!);
  expect(view.plan.txtBotSuccDes.string).toBe('80%');
  // The paper takes 8 of a material: 7 gives the tip about missing items, 8 gives the request.
  for (const count of [7, 8]) {
    owned = count;
    view.didClickBeginWork();
  }
  // `splice(0)` also empties `seen`, so the next expectations start from nothing.
  expect(seen.splice(0)).toEqual(['所需道具不足', ['make', { paperId: ITEM.ringSwordPlan, quality: 3 }]]);

  const work = { quality: 3, itemId: ITEM.ringSwordPlan, paperId: ITEM.ringSwordPlan, expired: NOW + 600 };
  slices.StoveAllData = { swLv: 2, swExp: 10, worker: [work] };
  store.dispatchEvent('MsgComposePaperRsp', work);
  slices.roleInfo = { roleData: { gold: 5 } };
  // Comes right after the work has appeared, while `isReady` of `craft_time` is still false, and
  // so must send nothing.
  view.didClickQuickWork();
  expect(seen).toEqual([]);
  // Eleven steps of 0.1 make 1.1 seconds, just past the second of rest.
  for (let i = 0; i < 11; i++) engine.step(0.1);
  view.didClickQuickWork();
  expect(seen).toEqual([['hurry', { paperId: ITEM.ringSwordPlan, quality: 3 }]]);
});

it('lets scholars make as many as there are materials for, and tells what has failed', () => {
  slices.SchoolAllData = { stLv: 2, stExp: 10, worker: places(1) };
  // 33 pieces at 8 each are enough for 4, with one left over to show that the number is rounded
  // down. 4 is also below the school's `most` of 10.
  owned = 8 * 4 + 1;
  const view = open(SCHOOL);
  view.showSelectInfo(paperRow(SCHOOL, ITEM.feintCopy)!);
  view.plan.counter.ndMost.emit('click');
  view.didClickBeginWork();
  expect(seen).toEqual([['write', { paperId: ITEM.feintCopy, quality: 1, count: 4 }]]);

  // 2 marks a success, followed by the paper, 7 made and 10 tries; the view has to work out the 3
  // failures itself.
  slices.SchoolAllData = { ...slices.SchoolAllData, compose: [2, ITEM.feintCopy, 7, 10] };
  store.dispatchEvent('MsgSTComposeEndRsp', {});
  const { txtItemCount, txtBotFail } = view.result;
  expect([txtItemCount.string, txtBotFail.string]).toEqual(['×7', '成功7次，失败3次']);
});
