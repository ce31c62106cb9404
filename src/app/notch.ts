import type { Component, Size } from '../engine';
import { type MiniGameHost, miniGameHost, nativeBridge, type PhoneInfo } from '../lib/host';

/** What a notch and a home bar take of a window, in its own units. */
export interface Cut {
  top: number;
  bottom: number;
  /** By how much the rest counts as narrower. */
  width: number;
}

const NONE: Cut = { top: 0, bottom: 0, width: 0 };
const PATIENCE_SECONDS = 3;
/** Where a phone does not tell how high its status bar is. */
const USUAL_BAR = 32;
/** A platform's button that lies lower keeps out of a notch. */
const HIGHEST_BUTTON = 30;

/** Finds out how much of the screen a notch takes. On the plain web the page keeps out of it by itself. */
export class Notch {
  _isNotchModel = false;

  /** Asks whether this phone has a notch. The callback follows once, whoever answers or not. */
  _httpNotchModel(owner: Component, done: () => void): void {
    const info = globalThis.LOCAL_DEBUG ? undefined : phoneInfo(miniGameHost());
    if (!info) {
      done();
      return;
    }
    console.log('小游戏适配: _httpNotchModel sysinfo = ', info);
    if (miniGameHost(['uc'])) {
      this._isNotchModel = (info.safeArea?.height ?? Number.NaN) < (info.windowHeight ?? 0);
      done();
      return;
    }
    let isWaiting = true;
    const end = (reply: { result?: boolean } = {}) => {
      if (!isWaiting) return;
      isWaiting = false;
      this._isNotchModel = !!reply.result;
      done();
    };
    const question = { module: 'Notice', func: 'checkPhone', phone_model: info.model };
    const address = kivra.Http.addParamWithData(HOST, question);
    console.log('小游戏适配: _httpNotchModel url = ', address);
    const answered = (reply: { result?: boolean }) => {
      console.log('小游戏适配: _httpNotchModel res = ', reply);
      end(reply);
    };
    kivra.Http.sendGetRequest(address, answered, undefined, 0, end);
    owner.scheduleOnce(() => end(), PATIENCE_SECONDS);
  }

  cut(window: Size): Cut {
    const host = miniGameHost();
    if (host) return this.cutOfMiniGame(host, window);
    return nativeBridge() ? cutOfShell(window) : NONE;
  }

  private cutOfMiniGame(host: MiniGameHost, { height }: Size): Cut {
    if (!host.getPhoneInfo) return NONE;
    this._getBoundPos();
    if (!this._isNotchModel) return NONE;
    const info = phoneInfo(host);
    console.log('小游戏适配: _sceneAdaptive sysinfo = ', info);
    const bar = info?.statusBarHeight || info?.safeArea?.top || USUAL_BAR;
    const share = info?.windowHeight ? bar / info.windowHeight : 0;
    return { top: height * share, bottom: 0, width: bar / 2 };
  }

  private _getBoundPos(): void {
    const button = attempt(() => miniGameHost(['wx', 'qq', 'qh', 'uc'])?.getMenuButton?.());
    if (!button) return;
    console.log('小游戏适配: _getBoundPos boundPos = ', button);
    if ((button.top ?? 0) > HIGHEST_BUTTON) this._isNotchModel = true;
  }
}

/** Only a shell whose page reaches up to the screen's edge has to keep out of the notch. */
function cutOfShell({ width, height }: Size): Cut {
  const ask = (name: string) => kivra.SdkMgr.callNativeMethod(name);
  const bar = Number(ask('getNotchHeight')) || 0;
  console.log('原生刘海屏: barHeight = ', bar);
  globalThis.botHeight = Number(ask('getNotchBottom')) || 0;
  console.log('原生刘海屏: botHeight = ', botHeight);
  const isNotch = String(ask('isNotchScreen')) === 'true';
  console.log('原生刘海屏: isNotch = ', isNotch);
  const screen = readJson<{ screenWidth: number; screenHeight: number }>(ask('getScreenInfo'));
  console.log('原生刘海屏: screenInfo = ', screen);
  if (!isNotch || !screen?.screenHeight) return NONE;
  const { screenWidth, screenHeight } = screen;
  if (screenHeight > Math.floor((screenWidth / width) * height)) return NONE;
  const unit = height / screenHeight;
  const bottom = botHeight * unit;
  if (bottom) console.log('原生刘海屏: bot = ', bottom);
  return { top: bar * unit, bottom, width: (bar + botHeight) / 2 };
}

function phoneInfo(host: MiniGameHost | undefined): PhoneInfo | undefined {
  const info = attempt(() => host?.getPhoneInfo?.());
  return typeof info === 'string' ? readJson(info) : info;
}

/** Hosts differ, and none of them may keep the game from starting. */
function attempt<T>(call: () => T): T | undefined {
  try {
    return call();
  } catch (error) {
    console.error(error);
    return undefined;
  }
}

function readJson<T>(text: unknown): T | undefined {
  return attempt(() => (text ? JSON.parse(String(text)) : undefined));
}
