import type { AuthInfo, RealNameReply } from '../../../content/schema/login';
import { Component } from '../../engine';
import { getServTime } from '../../helpers/time';
import { forget, recall, remember } from '../../lib/storage';
import { addressOf, platform } from './address';
import { playLimit, type RealNameForm, realNameAddress } from './real_name';

const NETWORK_ERROR = '网络错误, 请刷新页面';
const PASSWORD_NEEDED = '请用密码登录此账号';
const SAVED = 'authorInfo';
const RETRIES = 100;

/** Who plays, and the token that proves it to the game server. */
export abstract class Account extends Component {
  account: string | null = null;
  /** The account that played last on this device. */
  savedAccount = '';
  token: string | null = null;
  /** Seconds since 1970. */
  expireTime: number | null = null;
  /** The login screen and the relink wait for it. */
  authorInfo: AuthInfo | null = null;
  /** False lets a remembered account survive `clearAll`. */
  clearAccount = true;

  // ---- where the account comes from

  getUrlAccount(key: string): string | null {
    this.account ||= this.getUrlParan(key) ?? null;
    return this.account;
  }

  getUrlParan(key: string): string | undefined {
    const value = kivra.Http.getParam(location.href).params?.[key];
    return value && decoded(value);
  }

  /** What this device remembers of the last login: it has no token, and so only names the account. */
  getSaveAccount(): AuthInfo | null {
    const saved = globalThis.SaveAccount ? recall<AuthInfo>(SAVED) : null;
    if (saved) this.savedAccount = saved.account;
    if (saved && Date.now() < saved.expireTime * 1000) this.authorInfo = saved;
    return this.authorInfo;
  }

  /**
   * Who signs out finds the name again: without it the role would be lost. An account with a password is not written
   * down: its id is what the password was given for.
   */
  setSaveAccount(): void {
    if (globalThis.OpenRealName || !this.authorInfo) return;
    const { account, expireTime } = this.authorInfo;
    this.savedAccount = account;
    if (globalThis.SaveAccount) remember(SAVED, { account, expireTime });
  }

  removeSaveAccount(): void {
    if (!globalThis.SaveAccount) forget(SAVED);
  }

  // ---- the login server's word for it

  requestGameToken(): void {
    const { account } = this;
    if (!account) return;
    const address = addressOf('Auth', 'Login', {
      account,
      platform: platform(),
      sessionId: 1,
      v: getServTime(),
    });
    console.log('Http请求游戏token: ');
    this.askForAccount(address, ({ authinfo }: { authinfo?: AuthInfo }) => {
      console.log('游戏登录结果: ', !!authinfo);
      if (!authinfo) {
        this.askForPassword();
        return;
      }
      this.authorInfo = authinfo;
      this.token = authinfo.token ?? null;
      this.expireTime = authinfo.expireTime;
      this.setSaveAccount();
    });
  }

  /** The account has a password, or its sign-in has ended. A platform's accounts have none that players know. */
  private askForPassword(): void {
    if (IsShowSdkLogin) return;
    globalThis.OpenRealName = true;
    kivra.Game.reconnect();
    kivra.ViewMgr.showTips(PASSWORD_NEEDED);
  }

  /** Signs in with a password, and learns what the law allows the player. */
  requestRealNameRegister(form: RealNameForm): void {
    const done = kivra.Game.thisLogin((reply: RealNameReply) => {
      const { result, data } = reply;
      if (result && data) globalThis.GameLimit = playLimit(data);
      if (form.callfunc(reply) !== true || !data) return;
      this.account = globalThis.Account = String(data.accid);
    });
    const failed = () => done({ result: false, msg: NETWORK_ERROR });
    kivra.Http.sendGetRequest(realNameAddress(form), done, undefined, 0, failed);
  }

  /** Binds a continuation to the account: once the player has signed out, or is somebody else, nobody waits for it. */
  protected forThisAccount<Arguments extends unknown[]>(call: (...values: Arguments) => void) {
    const { account } = this;
    return kivra.Game.thisLogin((...values: Arguments) => {
      if (account === this.account) call(...values);
    });
  }

  protected later(call: () => void, seconds: number): void {
    this.scheduleOnce(this.forThisAccount(call), seconds);
  }

  /** Asks what the login cannot go on without. */
  protected askForAccount<Reply>(address: string, done: (reply: Reply) => void): void {
    const failed = this.forThisAccount(() => this._reReqHttpTips());
    kivra.Http.sendGetRequest(address, this.forThisAccount(done), undefined, RETRIES, failed);
  }

  /** The way out when the login server or the content server cannot be reached. */
  _reReqHttpTips(): void {
    kivra.ViewMgr.showAlert({
      describe: NETWORK_ERROR,
      oneButton: true,
      showBackBtn: false,
      showCloseBtn: false,
      sureCallback: () => location.reload(),
    });
  }
}

/** A value as it was before it went into an address. */
function decoded(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
