import { engine } from '../../engine';
import { claimShare } from './favours';
import { hostPage } from './host_page';
import {
  closeLoginView,
  type LoginAnswer,
  offerLogin,
  recordOf,
  takeAccount,
  vornLoginSuccess,
} from './platform_login';
import { vornPayFailed, vornPaySuccess } from './purchases';

const AUDIO_SECONDS = 1;

interface ShellAlert {
  title?: string;
  describe?: string;
  /** Native method that follows the player's OK. */
  sureCall?: string;
}

const playMusic = () => globalThis.kivra?.SoundMgr?.resumeAllMusic();

/** What happens to the page inside its shell. No frame runs while nobody sees it: what is left is the sound. */
const lifecycle = {
  onPause: () => engine.page.call('hide', []),
  onResume() {
    engine.page.call('show', []);
    ResumeAudio();
  },
  onStart: playMusic,
  onRestart: playMusic,
  onStop() {},
};

function ResumeAudio(): void {
  engine.scheduler.once({}, () => hostPage().wxResumeAudio?.(), AUDIO_SECONDS);
}

/** By these names shell and host page answer and command. */
const callbacks = {
  vornLoginSuccess,
  vornLoginFailed: offerLogin,

  /** `login` 0: the platform's login does not start again by itself. */
  vornLogout(answer?: { login?: number } | string) {
    kivra.Game.reconnect();
    if (answer) globalThis.IsShowLogin = globalThis.IsShowSdkLogin = recordOf(answer).login === 0;
    if (globalThis.OpenLoginBtn) offerLogin();
  },

  vornSwitchAccountSuccess(answer: LoginAnswer | string) {
    kivra.Game.reconnect();
    globalThis.IsShowSdkLogin = false;
    takeAccount(recordOf(answer).data);
  },
  vornSwitchAccountFailed() {},
  vornPaySuccess,
  vornPayFailed,
  vornReportInfoFinish() {},

  vornShareFinish: claimShare,

  vornPause: lifecycle.onPause,
  vornResume: lifecycle.onResume,
  vornStart: lifecycle.onStart,
  vornRestart: lifecycle.onRestart,
  vornStop: lifecycle.onStop,
};

function vornShowAlert(answer: ShellAlert | string): void {
  const { title, describe, sureCall } = recordOf(answer);
  const sureCallback = () => sureCall && kivra.SdkMgr.callNativeMethod(sureCall);
  kivra.ViewMgr.showAlert({ title, describe, oneButton: true, bgBlockTouch: true, sureCallback });
  closeLoginView();
}

/** The same calls as a host page knows them: `onLoginSuccess` for `vornLoginSuccess`. */
export const pageCallbacks = {
  ...Object.fromEntries(Object.entries(callbacks).map(([name, call]) => [name.replace('vorn', 'on'), call])),
  onPayCancel: vornPayFailed,
};

// a shell may call before the game has started
Object.assign(globalThis, lifecycle, callbacks, { vornShowAlert, ResumeAudio });
