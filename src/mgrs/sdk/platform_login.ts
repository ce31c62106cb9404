import { nativeBridge } from '../../lib/host';
import { hostPage } from './host_page';

/** Polls without an account before the player is asked for one, and the seconds they may take on a slow device. */
const PATIENCE = { polls: 180, seconds: 3 };
const LOGIN_VIEW = 'sdk_login_pop';
/** A platform whose accounts come from nowhere else. */
const CLOSED_PLATFORM = 'Quzelin';

interface PlatformAccount {
  platform: string;
  exparam: string;
  uid: string | number;
}

export interface LoginAnswer {
  result?: unknown;
  data: PlatformAccount;
}

/** A shell may send a record as its JSON text. */
export function recordOf<T extends object>(answer: T | string): T {
  return typeof answer === 'string' ? JSON.parse(answer) : answer;
}

/** The platform says who plays. */
export function takeAccount({ platform, exparam, uid }: PlatformAccount): void {
  globalThis.ChannelId = platform;
  globalThis.PLANTFORM = exparam;
  kivra.LoginMgr.account = globalThis.Account = String(uid);
  closeLoginView();
}

export function vornLoginSuccess(answer: LoginAnswer | string): void {
  const { result, data } = recordOf(answer);
  if (result) takeAccount(data);
  else offerLogin();
}

export function closeLoginView(): void {
  kivra.ViewMgr.closeUI(LOGIN_VIEW);
}

/** Offers a button that starts the platform's login once more. */
export function offerLogin(): void {
  kivra.ViewMgr.showUI(LOGIN_VIEW, null, 0, () => {
    globalThis.IsShowLogin = globalThis.IsShowSdkLogin = globalThis.IsShowAgreement = false;
    kivra.SdkMgr.login();
  });
}

/** Looks for an account: the shell's platform, the host page's, or whoever the player says they are. */
export function vornLogin(): void {
  const page = hostPage();
  if (!IsShowSdkLogin && nativeBridge() && kivra.SdkMgr.callNativeMethod('isOpenSdk')) {
    globalThis.IsShowLogin = globalThis.IsShowSdkLogin = true;
    if (globalThis.OpenLoginBtn) offerLogin();
    kivra.SdkMgr.callNativeMethod('login');
  } else if (!IsShowSdkLogin && page.login) {
    globalThis.IsShowLogin = globalThis.IsShowSdkLogin = true;
    page.login(vornLoginSuccess);
    if (!globalThis.MiniGame) offerLogin();
  } else if (globalThis.SdkPlatform !== CLOSED_PLATFORM) {
    findAccount();
  }
}

/** When the first poll found no account. */
let missingSince = 0;

function findAccount(): void {
  const { LoginMgr, ViewMgr } = kivra;
  // an address names an account, but knows no password
  if (globalThis.OpenRealName || !LoginMgr.getUrlAccount('uid')) LoginMgr.getSaveAccount();
  if (LoginMgr.account) {
    globalThis.Account = LoginMgr.account;
    return;
  }
  // what the device remembers names an account, but proves nothing
  LoginMgr.authorInfo = null;
  if (IsShowLogin) return;
  if (!globalThis.IsShowLoginCallCount++) missingSince = TimeGames;
  if (IsShowLoginCallCount <= PATIENCE.polls && TimeGames - missingSince <= PATIENCE.seconds) return;
  globalThis.IsShowLogin = true;
  ViewMgr.showUI('login_account_pop');
  ViewMgr.ifFailed('login_account_pop', () => {
    globalThis.IsShowLogin = false;
  });
}
