/*
 * Runs the real Views class against a faked platform and engine nodes. Loads are never answered by
 * themselves: loadPref only queues an answer in loads, and a test gives it through finishLoads or
 * by index, so it can act while a view is still loading. The fake views write what happens to them
 * into steps, and failing names the step that shall throw. Most tests open views by name, answer
 * the loads, then compare steps, callbacks or what Views reports. All of this state is made anew
 * before each test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { Component, engine, Node, scene } from '../../engine';
import { layerOf } from './layers';
import { Views } from './views';

// Views logs openings and closings through this module; the mock keeps the real logger out of the
// tests.
vi.mock('../../helpers/logs');

class TestViews extends Views {
  showTips = vi.fn();
  showLoadingCircle(): void {}
  hideLoadingCircle(): void {}
  setBroadcastPos(): void {}
}

/** Every step of every view, in order. */
let steps: string[];
/** The step at which views fail. */
let failing: string;

function take(step: string): void {
  // Noted before it throws, so that a failing step can still be found in steps.
  steps.push(step);
  if (step === failing) throw new Error(step);
}

class View extends Component {
  initData(data?: string): void {
    take(`${this.node.name} data ${data}`);
  }
  override onLoad(): void {
    take(`${this.node.name} load`);
  }
  override start(): void {
    // Pushed directly instead of through take, so failing has no effect on this step.
    steps.push(`${this.node.name} start`);
  }
  override onDisable(): void {
    steps.push(`${this.node.name} gone`);
  }
}

const SCENES = ['main_scene_sys', 'battle_scene_sys'];
const NAMES = ['a_sys', 'b_pop', 'c_tips', 'main_sys', 'common_uibase_sys', ...SCENES];
/**
 * An anonymous class takes the computed key as its name, so each script is called like its view,
 * which is the name Views passes to getComponent.
 */
const classes = Object.fromEntries(NAMES.map(name => [name, { [name]: class extends View {} }[name]]));

/** Known to the test alone. */
const [A, B]: string[] = ['a_sys', 'b_pop'];

let views: TestViews;
/** Answers to the loads under way, oldest first. */
let loads: ((broken?: boolean) => void)[];

function finishLoads(): void {
  // splice empties the queue before the first answer runs; a load that an answer starts waits for
  // the next finishLoads.
  for (const finish of loads.splice(0)) finish();
}

beforeEach(() => {
  steps = [];
  loads = [];
  failing = '';
  const loadPref = (name: string, done: (error: unknown, node: Node | null) => void) => {
    loads.push(broken => {
      const node = new Node(name);
      node.addComponent(classes[name]);
      if (broken) done('broken', null);
      else done(null, node);
    });
  };
  const Game = {};
  Object.assign(globalThis, { WinSize: { width: 720, height: 1280 }, ViewScaleSmall: 1 });
  fakeKivra({
    Game,
    ResMgr: { loadPref },
  });
  const holder = new Node();
  const layers = 'scene_view ui_view pop_view info_view anim_view guide_view maskPreNode load_view click_node'.split(
    ' ',
  );
  for (const name of layers) holder.addChild(new Node(name));
  scene.addChild(holder);
  views = new TestViews();
  // Without this there would be no layers, and showUI would only save its arguments instead of
  // loading.
  views.init(holder);
});

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

it.each([
  ['login_story_sys', 0, 'load_view'],
  ['login_agreement_pop', 0, 'load_view'],
  ['main_newfunc_pop', 0, 'pop_view'],
  ['main_fly_tips', 0, 'info_view'],
  ['city_scene_sys', 0, 'scene_view'],
  ['guide_pop', -999, 'ui_view'],
  ['bag_sys', 0, 'ui_view'],
])('%s at %i belongs to %s', (name, z, layer) => {
  expect(layerOf(name, z)).toBe(layer);
});

it('gives a view its data before it loads, once, and exists once', () => {
  views.showUI(A, () => steps.push('opened'), 0, 'one');
  // The holder exists but has no child yet, so this callback is dropped and 'two' reaches nobody.
  views.showUI(A, () => steps.push('never'), 0, 'two');
  expect([loads.length, views.getShowUINum(), views.getUIByName(A)]).toEqual([1, 1, null]);
  finishLoads();
  engine.step(0.1);
  views.showUI(A, () => steps.push('again'), 0, 'three');
  expect(steps).toEqual(['a_sys data one', 'a_sys load', 'opened', 'a_sys start', 'again']);
});

it('sets a view up with the newest wish that came while it loaded', () => {
  const wishes: number[] = [];
  views.showWith(B, () => wishes.push(1));
  views.showWith(B, () => wishes.push(2));
  // The first callback finds wish 2, which replaced wish 1, and removes it from the map, so the
  // set-up that follows the opening finds nothing and 2 runs only once.
  finishLoads();
  views.showWith(B, () => wishes.push(3));
  expect(wishes).toEqual([2, 3]);
});

it('closes all but what stays, newest first, and says when only that is left', () => {
  let alone = 0;
  kivra.NewStore.addStateLister(() => alone++, 'HaveCloseAllUI');
  for (const name of ['main_sys', 'a_sys', 'b_pop', 'c_tips']) views.showUI(name);
  finishLoads();
  expect(views.topUI()?.name).toBe('b_pop');
  // Drops the steps of loading, so that only those of closing are compared.
  steps = [];
  views.closeAllUI(['b_pop']);
  // No signal yet, because b_pop was kept; the next call closes it too and raises alone to 1,
  // though main_sys stays open.
  expect([steps.join(), alone]).toEqual(['c_tips gone,a_sys gone', 0]);
  views.closeAllUI();
  expect([views.isUIShow('main_sys'), alone, views.closeUI(A)]).toEqual([true, 1, false]);
});

it.each(['a_sys data 1', 'a_sys load', 'set up'])(
  'is rid of a view that fails at "%s", and can open it again',
  step => {
    const fail = vi.spyOn(engine, 'fail').mockReturnValue();
    failing = step;
    const failed = vi.fn();
    views.showUI(A, () => take('opened'), 0, '1');
    views.ifFailed(A, failed);
    // The view is still loading, so only the set-up is stored. It runs after the first callback,
    // and its failure closes a view that had already opened.
    if (step === 'set up') views.showWith(A, () => take('set up'));
    finishLoads();
    expect([views.isUIExit(A), fail.mock.calls.length]).toEqual([undefined, 1]);
    // Only the set-up case gets as far as 'opened', and by then the fallback is deleted: 0 calls
    // there, 1 in the other two.
    expect(failed).toHaveBeenCalledTimes(steps.includes('opened') ? 0 : 1);
    // A callback that throws is reported but does not close the view, so the failures go from 1 to
    // 2 while the view stays open.
    failing = 'opened';
    views.showUI(A, () => take('opened'));
    finishLoads();
    expect([views.isUIShow(A), fail.mock.calls.length]).toEqual([true, 2]);
    fail.mockRestore();
  },
);

it('sets a view up as it was last asked for, though the one before was closed while it loaded', () => {
  const wishes: number[] = [];
  views.showWith(B, () => wishes.push(1));
  views.closeUI(B);
  views.showWith(B, () => wishes.push(2));
  // The first load finds its holder destroyed and throws its node away; only the second one opens
  // a view.
  finishLoads();
  expect(wishes).toEqual([2]);
});

it('forgets a view that was closed while it loaded, and one that cannot load', () => {
  const complaint = vi.spyOn(console, 'error').mockImplementation(() => undefined);
  views.showUI(A);
  views.closeUI(A);
  views.showUI(A);
  // The answer to the closed view must leave the newer holder of the same name alone.
  loads[0]();
  expect(views.isUIExit(A)).toBeTruthy();
  loads[1](true);
  expect([views.isUIExit(A), complaint.mock.calls.length, steps.length]).toEqual([undefined, 1, 0]);
});

it('knows that a battle hides the stage, though the main screen lies over both', () => {
  const [stage, battle]: string[] = SCENES;
  for (const name of [stage, 'main_sys', battle]) views.showUI(name);
  finishLoads();
  // The main screen is open at both checks, so the battle alone makes the difference.
  expect(views.isStageWatched()).toBe(false);
  views.closeUI(battle);
  expect(views.isStageWatched()).toBe(true);
});

it('draws nothing below a full screen, and all of it as soon as that is gone', () => {
  const names: string[] = ['main_scene_sys', 'main_sys', A, B];
  const drawn = () => names.filter(name => views.isUIExit(name)?.opacity);
  for (const name of names) views.showUI(name);
  finishLoads();
  Object.assign(views.getUIJsByName(A) as object, { hideMain: true });
  views.hideMain();
  expect(drawn()).toEqual([A, B]);
  views.hideUI(A);
  views.showMain();
  // a_sys counts as drawn although it is hidden: hideUI switches off active and leaves the opacity
  // as it is.
  expect(drawn()).toEqual(names);
});

it('tells the bars when a view comes into sight or goes, as after a battle that hid it', () => {
  const seen: boolean[] = [];
  views.showUI(A);
  finishLoads();
  // Added after the load, or the signal of the opening itself would be counted.
  kivra.NewStore.addStateLister(() => seen.push(views.isUIShow(A)), 'openChat');
  for (const act of [() => views.hideUI(A), () => views.hideUI(A), () => views.showUI(A)]) act();
  // Three acts give two entries, because hiding what is hidden already returns before the signal.
  expect(seen).toEqual([false, true]);
});

it('keeps touches away as long as anybody asks for it', () => {
  const shown = [
    () => views.showMaskBtn('a'),
    () => views.showMaskBtn('b'),
    () => views.hideMaskBtn('a'),
    () => views.hideMaskBtn('a'),
  ].map(act => {
    act();
    return views.isShowMaskBtn();
  });
  // The names are not matched up: the second hide of 'a' ends the mask though 'b' never took its
  // own back.
  expect(shown).toEqual([true, true, true, false]);
});

it('refuses at compile time a name that no view has, and data that its view does not take', () => {
  // @ts-expect-error a slip of the pen
  views.showUI('login_acount_pop');
  // @ts-expect-error it has to know its button
  views.showUI('act_actbtns_sys');
  // @ts-expect-error by its number
  views.showUI('act_actbtns_sys', null, 0, { btnId: 'first' });
  // @ts-expect-error another view's method
  views.showWith('common_alert6_pop', view => view.setContent({}));
  // The one call here that has to compile. The loads are never answered, so no script is needed
  // for these names.
  views.showUI('act_actbtns_sys', view => view.close(), 0, { btnId: 1102 });
});
