import { getServTime } from '../../helpers/time';
import { nativeBridge } from '../../lib/host';
import { AgreementGate } from './agreement';
import { pageCallbacks } from './callbacks';
import * as favours from './favours';
import { hostPage } from './host_page';
import { closeLoginView, vornLogin } from './platform_login';
import { hearOfPurchases, requestRecharge } from './purchases';
import * as reports from './reports';
import { checkBlockWord, checkComments } from './text_check';

const WEB_ADDRESS = /^https?:\/\//i;

/** The whole game reports by members of the manager. */
class Reporting {}
Object.assign(Reporting.prototype, reports);
const WithReports = Reporting as new () => typeof reports;

/** The one place that talks to what the game runs in: a native shell, a platform's page or nothing but a browser. */
export class sdk_mgr extends WithReports {
  readonly checkComments = checkComments;
  readonly checkBlockWord = checkBlockWord;
  readonly requestRecharge = requestRecharge;
  readonly requestShareMenu = favours.requestShareMenu;
  readonly requestShortcut = favours.requestShortcut;
  readonly requestAttention = favours.requestAttention;
  readonly requestDownload = favours.requestDownload;
  readonly playAdVideo = favours.playAdVideo;
  private readonly gate = new AgreementGate();

  init(): void {
    Object.assign(globalThis, { vornAgreement: () => this.gate.poll(), vornLogin });
    hostPage().init?.(pageCallbacks);
    hearOfPurchases();
    favours.hearOfFavours();
  }

  /** Asks the native shell; null when there is none, or when it has nothing to say. */
  callNativeMethod(name: string, parameter?: unknown): unknown {
    const bridge = nativeBridge();
    if (!bridge) {
      console.error("callNativeMethod error: There is no 'web' platform method.");
      return null;
    }
    if (parameter === undefined) return bridge[name]?.() ?? null;
    const text = typeof parameter === 'object' ? JSON.stringify(parameter) : String(parameter);
    return bridge[name]?.(text) ?? null;
  }

  // ---- who plays

  /** Whether there is an account; looks for one when there is not. Made to be called until it is true. */
  login(): boolean {
    const { account } = kivra.LoginMgr;
    if (!account) {
      this.gate.poll();
      return false;
    }
    globalThis.Account = account;
    closeLoginView();
    return true;
  }

  logout(): void {
    this.reportLogout();
    kivra.Game.reconnect();
    if (nativeBridge()) this.callNativeMethod('logout');
    else hostPage().logout?.();
  }

  /** A native shell first asks for the new account, and resets the game when it has it. */
  switchAccount(): void {
    this.reportLogout();
    if (nativeBridge()) {
      this.callNativeMethod('switchAccount');
      return;
    }
    kivra.Game.reconnect();
    hostPage().logout?.();
  }

  relogin(): void {
    this.updateLogin();
  }

  updateLogin(): void {
    globalThis.loginTime = getServTime();
  }

  // ---- the platform

  getPLANTFORM(): string {
    return hostPage().getPLANTFORM?.() || PLANTFORM;
  }

  /** What the platform adds to the game login. */
  getPlatformData(): string[] {
    return hostPage().getPlatformData?.() ?? [''];
  }

  /** Opens a web page beside the game. Its address may come from a text, so nothing else is opened. */
  openUrl(target?: string | { url?: string }): void {
    const address = typeof target === 'object' ? target.url : target;
    if (!address || !WEB_ADDRESS.test(address)) return;
    if (nativeBridge()) this.callNativeMethod('openUrl', target);
    else open(address, '_blank', 'noopener');
  }

  /** Whether the platform allows a function button. */
  isShowBtn(_btnId?: number): boolean {
    return true;
  }

  showSwitchAccountBtn(): boolean {
    return true;
  }
}
