/*
 * Enters the scene with fake views that open at once, then steps the engine to see when loading is
 * declared finished.
 */
import { expect, it, vi } from 'vitest';
import { fakeKivra } from '../../test/fake_kivra';
import { engine, scene } from '../engine';
import '../global';
import { scene_mgr } from './scene_mgr';

it('keeps the loading screen until no part of the main screen is missing, and nothing that loads takes the taps', () => {
  const loadFinish = vi.fn();
  const main = { isWhole: false };
  const stage = { addPartners() {}, land: { whenDrawn: (call: () => void) => call() } };
  const opened: Record<string, object> = { main_sys: main, main_scene_sys: stage };
  // Empty data means no absence to reward and no new friends, so finishing opens no further view.
  fakeKivra({
    Game: { thisLogin: (call: () => void) => call, loadFinish },
    ViewMgr: { showUI: (name: string, call: (view: object) => void) => call(opened[name]), ifFailed() {} },
    NewStore: { getData: () => ({}) },
    RPMgr: { startCheck() {} },
  });
  scene.addComponent(scene_mgr).enterScene();
  const pass = (isWhole: boolean, isLoading: boolean) => {
    main.isWhole = isWhole;
    globalThis.SHOWLOADCIRCLE = isLoading;
    // Longer than the 0.05 seconds between two polls, so each pass sees the values just set.
    engine.step(0.1);
    return loadFinish.mock.calls.length;
  };
  // The last pass stays at 1 because no poll is scheduled once loading has finished.
  expect([pass(false, false), pass(true, true), pass(true, false), pass(true, false)]).toEqual([0, 0, 1, 1]);
});
