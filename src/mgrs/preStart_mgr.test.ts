/*
 * Drives the preloader by stepping the engine by hand, while a fake loader merely records its
 * calls, so the test decides when each load ends.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../test/fake_kivra';
import { engine, Node, scene } from '../engine';
import { preStart_mgr } from './preStart_mgr';

afterEach(() => vi.unstubAllGlobals());

it('loads one view after the other, in fast frames only, and once for all', () => {
  const loadPref = vi.fn((_name: string, _done: (error: unknown, node: Node | null) => void) => {});
  fakeKivra({ ResMgr: { loadPref } });
  const node = new Node();
  const preloader = node.addComponent(preStart_mgr);
  scene.addChild(node);
  preloader.startLoadPre();
  engine.step(0.06);
  expect(loadPref).not.toHaveBeenCalled();

  // Exactly 0.05 still counts as fast and starts the first load; the next step starts nothing
  // while that is pending.
  engine.step(0.05);
  engine.step(0.01);
  const [[first, done]] = loadPref.mock.calls;
  done(new Error('gone'), null);
  engine.step(0.01);
  const view = new Node();
  loadPref.mock.calls[1][1](null, view);
  expect(view.isValid).toBe(false);

  engine.step(0.01);
  loadPref.mock.calls[2][1](null, new Node());
  // The list is now empty but not undefined, so this call does not refill it and the count stays
  // at three.
  preloader.startLoadPre();
  engine.step(0.01);
  expect([first, loadPref.mock.calls.length]).toEqual(['common_uibase_sys', 3]);
  node.destroy();
});
