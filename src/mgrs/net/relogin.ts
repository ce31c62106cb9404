import { engine } from '../../engine';
import { Step } from '../../global/session';
import type { Net } from './net';

const POLL_SECONDS = 0.1;

/** Signs in again over a new link, without the player noticing. */
export class Relogin {
  private step: () => void = this.askToken;
  private generation = 0;

  constructor(private readonly net: Net) {}

  start(): void {
    if (Loading) {
      this.startOver();
      return;
    }
    // nobody has played yet
    if (!FirstLoadEnd) return;
    console.log('登录 2 请求登录 执行登录流程');
    globalThis.LoginStep = Step.Returning;
    this.generation = kivra.Game.loginGeneration;
    this.step = this.askToken;
    engine.scheduler.schedule(this, this.poll, POLL_SECONDS);
  }

  /** The link has died again: the role plays on without one, until there is a new link. */
  stop(): void {
    this.end();
    if (LoginStep === Step.Returning) globalThis.LoginStep = Step.Playing;
  }

  /** The link died before the first scene stood: back to the login screen, which logs the same account in. */
  private startOver(): void {
    console.log('登录 2 请求登录 返回登录界面');
    kivra.LoginMgr.clearAccount = false;
    kivra.Game.reconnect();
    kivra.LoginMgr.clearAccount = true;
    this.net._relink = true;
  }

  private poll(): void {
    if (this.generation === kivra.Game.loginGeneration) this.step();
    else this.end();
  }

  private end(): void {
    engine.scheduler.unschedule(this, this.poll);
  }

  private askToken(): void {
    const { LoginMgr, SdkMgr } = kivra;
    if (!SdkMgr.login() || !LoginMgr.account) return;
    LoginMgr.authorInfo = null;
    LoginMgr.requestGameToken();
    this.step = this.awaitToken;
  }

  private awaitToken(): void {
    if (!kivra.LoginMgr.authorInfo) return;
    this.step = this.login;
  }

  private login(): void {
    if (!kivra.LoginMgr.selectServer) return;
    kivra.LoginMgr._loginOpenSocketResult();
    this.end();
  }
}
