/*
 * Drives the guide manager through whole play sessions, with fake tables, a fake `kivra` and an
 * overlay that the tests control. `play` fills the tables, logs in and advances the engine once; a
 * test then finishes, destroys or covers the overlay, or changes the level, and calls `pass` so
 * that the manager's `update` reacts. Results are read from `stepNow` and from `told`, which
 * collects requests in the order they are made. State lives in module variables that are set up
 * afresh for each test.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { GuideRow } from '../../../content/tables/main/guide.rows';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import { Component, engine, Node, scene } from '../../engine';
import { callActions } from './actions';
import { guide_mgr } from './guide_mgr';
import type { StepView } from './steps';

/** Stands in for the overlay of a step. */
class overlay extends Component {
  _guideActive = true;
  data!: StepView;
  initData(data: StepView) {
    this.data = data;
    shown = this;
  }
  checkFront() {
    // The manager calls this right before it reads `_guideActive`, so a value set by hand does not
    // last while the node is valid.
    this._guideActive = !isCovered;
  }
  close() {
    this.node.destroy();
  }
  finish() {
    // Marks the step done and detaches the overlay from it, so the destroyed node is not taken for
    // a view that was lost.
    this.data.closecall(this.data);
    this.close();
  }
}

let shown: overlay | undefined;
let isCovered: boolean;
/** What the server is told: ids of guides that began, and of those that are over. */
let told: string[];
let done: number[];
let level: number;
let layer: Node;
let guides: guide_mgr;

/** Steps of guide 1 are 10, 11 … */
function play(rows: Record<number, Partial<GuideRow>>, steps = {}, finished: number[] = []): void {
  // The row is spread last, so a test can override the default trigger.
  const guide = Object.entries(rows).map(([id, row]) => [id, { id: Number(id), type: [1], key: [0], ...row }]);
  // Without a view, node or condition a step can be shown at once, on the layer that `getUIView`
  // gives.
  const plain = Object.fromEntries([10, 11, 12, 20, 21].map(id => [id, { chat: '点此' }]));
  fakeTables({
    guide: Object.fromEntries(guide),
    guidestep: { ...plain, ...steps },
    guideaction: { 1: { action: 'yes' }, 2: { action: 'no' } },
  });
  // Has to be set before `initMgr`, which reads the finished list and compares its length with the
  // guide table to decide whether any guide is open.
  done = finished;
  guides.initMgr();
  guides.startGuide();
  pass();
}

const pass = () => engine.step(0.1);
/**
 * `shown` keeps pointing at the last overlay after it is destroyed, hence the check of the node.
 */
const stepNow = () => (shown?.node.isValid ? shown.data.stepid : undefined);

beforeEach(() => {
  shown = undefined;
  isCovered = false;
  told = [];
  level = 1;
  layer = new Node();
  scene.addChild(layer);
  const request = (message: string, { id }: { id: number }) => told.push(`${message} ${id}`);
  fakeKivra({
    CombatMgr: { isFighting: false },
    CodeBase: { yes: () => true, no: () => false } as object,
    DataMgr: { getDataInst: () => ({ getRoleData: () => ({ lv: level }) }) },
    EntityMgr: {
      // Calls back at once, so a step has its overlay within the same pass that chose it.
      createUnitEntity(_name: string, made: (unit: overlay, node: Node) => void) {
        const node = new Node();
        made(node.addComponent(overlay), node);
      },
    },
    NewStore: { getData: () => ({ list: done }) },
    Net: { request, requestList: (pairs: Parameters<typeof request>[]) => pairs.map(pair => request(...pair)) },
    ViewMgr: { getUIView: () => layer, getGuideView: () => layer },
  });
  vi.stubGlobal('Proto_MAP', { Setting: { MsgAddGuideReq: 'over', MsgAddGuideIdReq: 'begins' } });
  Object.assign(globalThis, {
    OpenGuide: true,
    SHOWMASK: false,
    SHOWLOADCIRCLE: false,
    OptionTime: 0,
  });
  const node = new Node();
  scene.addChild(node);
  guides = node.addComponent(guide_mgr);
  // Vitest runs the returned function after each test.
  return () => {
    node.destroy();
    layer.destroy();
    engine.step(0);
  };
});

it('leads through the steps of the most important guide, and then of the next', () => {
  play({ 1: { step: [10, 11], index: 5 }, 2: { step: [20], index: 1 } });
  expect([stepNow(), told]).toEqual([10, ['begins 1', 'begins 2']]);
  shown?.finish();
  pass();
  expect(stepNow()).toBe(11);
  shown?.finish();
  pass();
  expect([stepNow(), told.slice(2)]).toEqual([20, ['over 1']]);
  shown?.finish();
  pass();
  pass();
  expect([stepNow(), told.slice(3)]).toEqual([undefined, ['over 2']]);
});

// With `save` 2 and three steps, index 1 (step 11) does not save yet, but index 2 (step 12) does
// as soon as it is tried.
it.each<[string, number, number | 'end' | undefined]>([
  ['only at its end', 1, 'end'],
  ['once the step after the one that counts is tried', 2, 12],
  ['never', -1, undefined],
])('saves a guide %s', (_when, save, expected) => {
  play({ 1: { step: [10, 11, 12], save } });
  let savedAt: number | 'end' | undefined;
  for (const next of [11, 12, 'end'] as const) {
    shown?.finish();
    pass();
    if (told.includes('over 1')) savedAt ??= next;
  }
  expect(savedAt).toBe(expected);
});

// Guide 2 is over without ever beginning: level 5 is past its `finishlv` of 4. Its message comes
// last because such saves are sent together after all candidates were looked at.
it('waits for its time, and gives up guides for which the player is too far', () => {
  play({ 1: { step: [10], type: [8], key: [5] }, 2: { step: [20], finishlv: 4, type: [8], key: [9] } });
  expect(stepNow()).toBeUndefined();
  level = 5;
  pass();
  expect([stepNow(), told]).toEqual([10, ['begins 1', 'over 2']]);
});

it('starts some seconds after another guide, once', () => {
  play({ 1: { step: [10], type: [4], key: ['2|0.5'] }, 2: { step: [20] } }, {}, [2]);
  // The timer is set in the pass made by `play`; four more make 0.4 seconds, short of 0.5, and the
  // next four go beyond it. Every pass looks at the guide again, but a pending one gets no second
  // timer.
  for (let step = 0; step < 4; step++) pass();
  expect(stepNow()).toBeUndefined();
  for (let step = 0; step < 4; step++) pass();
  expect([stepNow(), told]).toEqual([10, ['begins 1']]);
});

// Step 11 is lost in each case. With `reset` the guide is added again from step 10; without it, it
// is saved as over. Skipping saves it first, so `reset` no longer matters.
it.each<[string, () => void, Partial<GuideRow>, number | undefined, string]>([
  ['the view under it goes', () => shown?.node.destroy(), { reset: 1 }, 10, 'begins 1'],
  ['the view under it goes, and it does not begin anew', () => shown?.node.destroy(), {}, undefined, 'over 1'],
  ['the player skips it', () => guides.saveAllGuide(), { reset: 1 }, undefined, 'over 1'],
])('does not freeze when %s', (_what, happens, row, then, last) => {
  play({ 1: { step: [10, 11], ...row } });
  shown?.finish();
  pass();
  happens();
  pass();
  pass();
  expect([stepNow(), told.at(-1)]).toEqual([then, last]);
});

it('rests while something new is presented, and is awake after the next login', () => {
  play({ 1: { step: [10] } });
  guides.pauseGuide();
  expect(shown?.node.active).toBe(false);
  guides.restartGuide();
  expect(shown?.node.active).toBe(true);
  guides.pauseGuide();
  // Ending also lifts the pause; otherwise `addGuide` would refuse every guide after the next
  // login.
  guides.endedGuide();
  play({ 1: { step: [10] } });
  expect(stepNow()).toBe(10);
});

it('steps aside for a battle', () => {
  play({ 1: { step: [10] } });
  const seen = [true, false].map(isFighting => {
    Object.assign(kivra.CombatMgr, { isFighting });
    pass();
    return shown?.node.active;
  });
  expect([seen, stepNow()]).toEqual([[false, true], 10]);
});

it('asks for all of a list of actions, or for any of them', () => {
  play({});
  // Expecting true, the "no" of action 2 spoils the list; expecting false, the "yes" of action 1
  // is enough. `~` turns an answer round, 99 is in no row, and an empty list gives back what was
  // expected.
  const cases: [(string | number)[], boolean, boolean][] = [
    [[1, 2], true, false],
    [[1, 2], false, true],
    [[1, '~2'], true, true],
    [[99], true, false],
    [[99], false, false],
    [[], true, true],
  ];
  for (const [references, expected, outcome] of cases) expect(callActions(references, expected)).toBe(outcome);
});

it('lets another guide take over only from a step that is still covered', () => {
  play({ 1: { index: 9, step: [10], reset: 1 }, 2: { index: 8, step: [20] } });
  // This stale flag is refreshed from `isCovered`, still false, before it is read, so guide 1
  // keeps its step.
  shown!._guideActive = false;
  pass();
  expect(stepNow()).toBe(10);
  isCovered = true;
  pass();
  expect(stepNow()).toBe(20);
});

it('calls on a player at rest, and lies where a host wants it', () => {
  // Comes before `play` because the value is read when an overlay is added to its parent.
  guides.setZIndex(7);
  play({ 1: { type: [7], key: ['20|30|'], step: [10] } });
  expect([stepNow(), guides.curGuideIsCombat()]).toEqual([undefined, false]);
  Object.assign(globalThis, { OptionTime: 31 });
  pass();
  expect([stepNow(), guides.curGuideIsCombat(), shown?.node.zIndex]).toEqual([10, true, 7]);
});
