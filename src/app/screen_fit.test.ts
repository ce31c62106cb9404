/*
 * Checks how the usable area follows from window size, notch and host. Each case stubs the globals
 * that tell the host, lets a ScreenFit measure the scene, and reads the outcome from WinSize,
 * ViewScaleSmall and the one aligned holder. The last cases ask the notch directly, because its
 * answer comes through a callback and a timer.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../test/fake_kivra';
import { Align, engine, Node, scene } from '../engine';
import type { MiniGameHost } from '../lib/host';
import { ScreenFit } from './screen_fit';

type Reply = (reply: object) => void;
type Failure = () => void;

/**
 * Stays silent unless a case gives it an answer, so that the timeout can be tested too.
 */
const sendGetRequest = vi.fn(
  (_address: string, _done: Reply, _extra: unknown, _retries: number, _failed: Failure) => {},
);
let holder: Node;

beforeEach(() => {
  const Http = { addParamWithData: (address: string) => address, sendGetRequest };
  const SdkMgr = { callNativeMethod: (name: string) => (globalThis as never as Shell).JsInterface[name]() };
  const ResMgr = { getSpriteFrameFromNet: vi.fn() };
  fakeKivra({ Http, SdkMgr, ResMgr });
  // Defined as undefined, since the code reads HOST and MiniGame as bare names, which would throw
  // if they did not exist.
  for (const name of ['HOST', 'IosWxGame', 'MiniGame']) vi.stubGlobal(name, undefined);
  vi.spyOn(console, 'log').mockReturnValue();
  sendGetRequest.mockClear();
  holder = new Node();
  Object.assign(holder.addComponent(Align), { left: 0, right: 0, top: 0, bottom: 0 });
  scene.addChild(holder);
});

afterEach(() => {
  for (const child of [...scene.children]) child.destroy();
  vi.unstubAllGlobals();
});

type Shell = { JsInterface: Record<string, () => unknown> };

/**
 * Without a screen of its own each call starts with a fresh notch and no remembered backdrop. The
 * step of 0 seconds arranges the holder without moving any timer.
 */
function resize(width: number, height: number, screen = new ScreenFit([holder])): void {
  scene.setSize(width, height);
  screen.fit();
  engine.step(0);
}

function playIn(name: string, host: MiniGameHost): void {
  vi.stubGlobal(name, host);
  vi.stubGlobal('MiniGame', host);
}

// 592 / 1280 = 0.4625 is 0.1 short of the design's 0.5625, so the scale is 1 - 2 * 0.1 = 0.8.
it.each([
  [720, 1280, 1],
  [960, 1280, 1],
  [592, 1280, 0.8],
])('shows a window of %d x %d at %d', (width, height, scale) => {
  resize(width, height);
  expect(ViewScaleSmall).toBeCloseTo(scale);
  expect([holder.width, holder.height]).toEqual([WinSize.width, WinSize.height]);
  expect(WinSize.width).toBeCloseTo(width / scale);
});

// Both windows are narrower than 0.75, so each fit asks for the backdrop; the two children are the
// holder and one backdrop.
it('keeps one backdrop however often the window changes', () => {
  const screen = new ScreenFit([holder]);
  resize(592, 1280, screen);
  resize(720, 1280, screen);
  expect(scene.children.length).toBe(2);
});

it('cuts off what a shell says that a notch and a home bar take', () => {
  const answers = {
    getNotchHeight: '40',
    getNotchBottom: '20',
    isNotchScreen: true,
    getScreenInfo: '{"screenWidth":360,"screenHeight":640}',
  };
  // 1280 / 640 gives 2 units per screen pixel: 80 go at the top and 40 at the bottom, which leaves
  // 1160.
  const JsInterface = Object.fromEntries(Object.entries(answers).map(([name, answer]) => [name, () => answer]));
  vi.stubGlobal('JsInterface', JsInterface);
  resize(720, 1280);
  const { x, y, width, height } = holder.worldRect;
  expect([x, y, width, height].map(Math.round)).toEqual([0, 40, 720, 1160]);
  // What is not a number counts as 0, so only the lower 40 are lost.
  JsInterface.getNotchHeight = () => 'none';
  resize(720, 1280);
  expect(WinSize.height * ViewScaleSmall).toBeCloseTo(1240);
});

// 50 / 1000 of 1280 is 64. A bar of 0 falls back to 32, which takes 40.96.
it.each<[string, object, number]>([
  ['a status bar', { statusBarHeight: 50 }, 1216],
  ['neither bar nor safe area', { statusBarHeight: 0 }, 1239.04],
])('cuts off the notch of a mini-game phone with %s', (_case, info, height) => {
  playIn('wx', {
    getPhoneInfo: () => JSON.stringify({ windowHeight: 1000, ...info }),
    // Lower than 30, which alone proves a notch here.
    getMenuButton: () => ({ top: 48 }),
  });
  resize(720, 1280);
  expect(WinSize.height * ViewScaleSmall).toBeCloseTo(height);
});

it('knows on one host by itself that there is a notch', () => {
  playIn('uc', { getPhoneInfo: () => ({ windowHeight: 1000, safeArea: { top: 40, height: 960 } }) });
  const { notch } = new ScreenFit([]);
  const done = vi.fn();
  notch._httpNotchModel(holder.addComponent(Align), done);
  expect([notch._isNotchModel, done.mock.calls.length, sendGetRequest.mock.calls.length]).toEqual([true, 1, 0]);
});

it.each<[string, (done: Reply, failed: Failure) => void, boolean]>([
  ['says yes', done => done({ result: true }), true],
  ['fails', (_done, failed) => failed(), false],
  ['never answers', () => {}, false],
])('starts once when the login server %s', (_case, answer, hasNotch) => {
  playIn('tt', { getPhoneInfo: () => ({ model: 'X' }) });
  const { notch } = new ScreenFit([]);
  const done = vi.fn();
  sendGetRequest.mockImplementationOnce((_address, reply, _extra, _retries, failed) => answer(reply, failed));
  notch._httpNotchModel(holder.addComponent(Align), done);
  // Runs past the 3 seconds of patience: the timer must end the silent case and must not call back
  // again in the others.
  for (let i = 0; i < 5; i++) engine.step(1);
  expect([notch._isNotchModel, done.mock.calls.length]).toEqual([hasNotch, 1]);
});
