import { vi } from 'vitest';
import type { Kivra } from '../src/app/kivra';
import { DESIGN } from '../src/global/limits';
import { NewStore } from '../src/newStore';

type Parts = { [M in keyof Kivra]?: { [F in keyof Kivra[M]]?: unknown } };

const nothing = () => undefined;

/** What most screens call without waiting for an answer. */
const harmless = (): Parts => ({
  AnimMgr: { addAnim: nothing, delAnim: nothing, now: () => 0 },
  DataMgr: { getDataInst: () => ({}) },
  Game: { canTouch: nothing, delayCanTouch: nothing, scheduleOnce: nothing, thisLogin: (call: unknown) => call },
  GuideMgr: { checkGuide: nothing },
  Http: { addParam: nothing, addParamWithData: nothing, sendGetRequest: nothing },
  Net: { online: true, request: nothing, requestList: nothing },
  NewStore: new NewStore(),
  ResMgr: { loadPref: nothing, getSpriteFrameFromNet: nothing },
  RPMgr: { addRPListener: () => 1, removeRPListener: nothing, getRPData: nothing },
  SceneMgr: { getCurScene: nothing },
  TimeMgr: { getServTimes: () => 1, resetOptionTimeCount: nothing },
  ViewMgr: {
    closeUI: () => false,
    getUIByName: () => null,
    getUIJsByName: () => null,
    hideLoadingCircle: nothing,
    hideMain: nothing,
    ifFailed: nothing,
    hideMaskBtn: nothing,
    isUIExit: nothing,
    isUIShow: () => false,
    reportMissing: nothing,
    setMaskPic: nothing,
    showLoadingCircle: nothing,
    showMain: nothing,
    showMaskBtn: nothing,
    showTips: nothing,
    topUI: nothing,
  },
});

const over = (given: object, below: object) =>
  new Proxy(given, { get: (own, member) => Reflect.get(own, member) ?? Reflect.get(below, member) });

/**
 * The managers for a test without a game: harmless ones, and over them the members that the test gives.
 * An instance of a manager's own class is taken as it stands.
 */
export function fakeKivra(parts: Parts = {}): void {
  const managers: Record<string, object> = harmless();
  for (const [name, given] of Object.entries(parts)) {
    const isPart = Object.getPrototypeOf(given) === Object.prototype;
    managers[name] = isPart ? over(given, managers[name] ?? {}) : given;
  }
  vi.stubGlobal('kivra', managers);
  globalThis.WinSize ??= DESIGN;
}
