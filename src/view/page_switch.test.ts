/*
 * Tests PageSwitch with loads that end only on command: the fake `loadPref` just stores a function
 * under the page's name in `end`, and a test calls it to finish or fail that load. Requests for
 * the mask and the data given to pages are recorded in `masks` and `seen`, so overtaken and
 * cancelled loads leave a trace that can be compared. Before each test a host with an area for
 * pages stands on the scene, and the page 'first' is already shown there.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../test/fake_kivra';
import { Component, engine, Node, scene } from '../engine';
import { PageSwitch } from './page_switch';
import { view_base } from './view_base';

/**
 * PageSwitch climbs its parents until it finds a `view_base`, so the area needs a node above it
 * with a component of that kind.
 */
class host_sys extends view_base {}

class page extends Component {
  initData(data: string): void {
    seen.push(data);
  }
}

/** What pages were given, in order. */
let seen: string[];
/** Requests for the input mask that are still up. */
let masks: string[];
/** Ends the load of a page. */
let end: Record<string, (error?: Error) => void>;
let pages: PageSwitch;
/** None of these pages is one of the game's. */
const show = (name: string, data?: unknown, done?: (page: Component | null) => void) => pages.show(name, data, done);
const done = vi.fn();
const showTips = vi.fn();

beforeEach(() => {
  [seen, masks, end] = [[], [], {}];
  vi.clearAllMocks();
  vi.spyOn(console, 'error').mockReturnValue();
  const loadPref = (name: string, callback: (error: unknown, node: Node | null) => void) => {
    end[name] = error => {
      const node = new Node(name);
      // All loads share the one class `page`, so its name is changed for each of them;
      // `configurable` lets the next load change it again.
      Object.defineProperty(node.addComponent(page).constructor, 'name', { value: name, configurable: true });
      callback(error ?? null, error ? null : node);
    };
  };
  const ViewMgr = {
    showMaskBtn: (name: string) => masks.push(name),
    hideMaskBtn: (name: string) => masks.splice(masks.indexOf(name), 1),
    showLoadingCircle() {},
    hideLoadingCircle() {},
    showTips,
  };
  fakeKivra({ ViewMgr, ResMgr: { loadPref }, Game: { canTouch() {} } });
  const node = new Node('host_sys');
  node.addComponent(host_sys);
  const area = new Node();
  node.addChild(area);
  pages = area.addComponent(PageSwitch);
  scene.addChild(node);
  show('first', 'first data', done);
  end.first();
});

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

/** The pages on the screen. */
const shown = () => pages.node.children.filter(node => node.isValid).map(node => node.name);

it.each([[['slow', 'last']], [['last', 'slow']]])('ends on the last choice when they arrive as %j', arrivals => {
  show('slow', 'slow data');
  show('last', 'last data');
  // The second choice cancels the first, which takes down the mask of 'slow' before 'last'
  // arrives.
  expect(masks).toEqual(['last']);
  for (const name of arrivals) end[name]();
  expect([shown(), masks, seen]).toEqual([['last'], [], ['first data', 'last data']]);
});

it.each<[string, () => void, unknown[][]]>([
  ['fails to load', () => [show('second', null, done), end.second(new Error())], [[null]]],
  ['is given up', () => [show('second', null, done), pages.cancel(), end.second()], []],
])('keeps the page before one that %s', (_name, choose, calls) => {
  // Forgets the call that 'first' caused in the setup, so that only calls for 'second' count.
  done.mockClear();
  choose();
  expect([shown(), masks, done.mock.calls]).toEqual([['first'], [], calls]);
});

// Destroying the host reaches `onDestroy`, which cancels the load; the late arrival then hands no
// data to a page.
it('lets touches in again when its host goes while a page loads', () => {
  show('second');
  scene.destroyAllChildren();
  engine.step(0);
  end.second();
  expect([masks, seen]).toEqual([[], ['first data']]);
});
