import { Component, type Node } from '../engine';
import { renewSession, Step } from '../global/session';
import { fillGlobalTables } from '../tables/fill';
import { setLangArray } from '../tables/lang_cn';
import type { login_sys } from '../view/start/login/login_sys';
import { checkClientVersion } from './client_version';

/** Steps of a login that end with an answer of the game server, and the seconds that it may take. */
const ANSWERED = [Step.Asking, Step.Fetching, Step.Filling, Step.Returning];
const PATIENCE = 30;
/** A page that slept wakes with one long frame. */
const LONGEST_FRAME = 1;
const NO_ANSWER = '连接服务器失败，请稍后再试';
const TABLE_TRIES = 3;
const TABLE_RETRY_SECONDS = 2;
const STAGE_POLL_SECONDS = 0.2;
/** Above the loading view, which covers everything else. */
const CONNECTION_Z = 1000;

/** The way into the game and back to the login screen. */
export abstract class LoginCycle extends Component {
  ndLogin!: Node;
  _loginJs!: login_sys;
  /** No role data has been reported since start-up or the last full reset. */
  _firstEnter = true;
  /** All tables have loaded and are in use. */
  configFinish = false;
  /** The answer that the login waits for, and for how long. */
  private awaited = Step.Out;
  private waited = 0;
  /** Raised by a full reset: what an earlier login started must stop then. */
  loginGeneration = 0;

  /** Binds a continuation to the present login: after a full reset it does nothing any more. */
  thisLogin<Arguments extends unknown[]>(call: (...values: Arguments) => void): (...values: Arguments) => void {
    const generation = this.loginGeneration;
    return (...values) => {
      if (generation === this.loginGeneration) call(...values);
    };
  }

  /** Every answer of the game server that a login waits for has the same time to come. */
  override update(dt: number): void {
    const isSame = this.awaited === LoginStep && ANSWERED.includes(LoginStep);
    this.awaited = LoginStep;
    this.waited = isSame ? this.waited + Math.min(dt, LONGEST_FRAME) : 0;
    if (this.waited >= PATIENCE) this.leaveLogin();
  }

  // ---- into the game

  /** The role data of a login are there: on to the first scene. */
  enterGame(): void {
    globalThis.LoginStep = Step.Loading;
    if (this.configFinish) this.loadScene();
    else this.loadTables(TABLE_TRIES);
  }

  private loadTables(triesLeft: number): void {
    const loaded = this.thisLogin((error?: unknown) => {
      if (!error) this.useTables();
      else if (triesLeft > 1) this.later(() => this.loadTables(triesLeft - 1), TABLE_RETRY_SECONDS);
      else kivra.LoginMgr._reReqHttpTips();
    });
    kivra.ResMgr.initGameConfig(loaded);
  }

  private useTables(): void {
    globalThis.finishInitConfig = true;
    this.configFinish = true;
    kivra.DataMgr.getDataInst('MainBtn').initData();
    setLangArray();
    fillGlobalTables();
    this.loadScene();
  }

  private loadScene(): void {
    kivra.LoginMgr.requestAllData();
    globalThis.LoginStep = Step.Filling;
    this.awaitStage();
  }

  /** The stage that the role has reached decides what the scene shows. A new role has reached stage 0. */
  private awaitStage(): void {
    if (kivra.NewStore.getData('PassLv').passLv === undefined) {
      this.later(() => this.awaitStage(), STAGE_POLL_SECONDS);
      return;
    }
    globalThis.LoginStep = Step.Entering;
    kivra.SceneMgr.enterScene();
  }

  private later(call: () => void, seconds: number): void {
    this.scheduleOnce(this.thisLogin(call), seconds);
  }

  /** The first scene of a login stands. */
  loadFinish(): void {
    const { GuideMgr, PreStartMgr, ViewMgr, NewStore, SdkMgr } = kivra;
    globalThis.LoginStep = Step.Playing;
    GuideMgr.initMgr();
    GuideMgr.startGuide();
    GuideMgr.checkGuideNow();
    PreStartMgr.startLoadPre();
    this.delayCanTouch(1);
    ViewMgr.closeUI('loading_login_sys');
    NewStore.triggerDesignListener('LOGIN_INFO', { ended: true });
    NewStore.triggerDesignListener('LOCAL_ADMONISH_RED_POINT');
    SdkMgr.reportLoadingEnd3();
    SdkMgr.reportCompleteRegister();
  }

  abstract delayCanTouch(frames?: number): void;

  // ---- back to the login screen

  /** The full reset: nothing of the role that was signed in stays, and the login screen begins anew. */
  reconnect(): void {
    this.endSession();
    this._loginJs.swithAccount();
    kivra.Net.close();
  }

  /**
   * The one way out of a login that fails, also of a silent one: the player is told why, and is back where servers are
   * chosen, with the same account.
   */
  leaveLogin(why = NO_ANSWER): void {
    this.endSession();
    this._loginJs.chooseAgain();
    kivra.Net.close();
    kivra.ViewMgr.showAlert({ describe: why, oneButton: true });
  }

  private endSession(): void {
    const { SkillMgr, ViewMgr, SceneMgr, RPMgr, NewStore, GuideMgr, SoundMgr, DataMgr } = kivra;
    this.loginGeneration++;
    // before the link closes: its monitor would bring it back
    renewSession();
    this.awaited = Step.Out;
    this.ndLogin.active = true;
    this._firstEnter = true;
    SkillMgr.cleanBatInfo();
    ViewMgr.closeAllUIContainStatic();
    ViewMgr.forceHideMask();
    SceneMgr.setMainViewNull();
    RPMgr.removeAllPointListener();
    NewStore.resetStore();
    RPMgr.initRedPointMgr();
    GuideMgr.endedGuide();
    ViewMgr.hideTips();
    SoundMgr.cleanBgAudio();
    DataMgr.clear();
  }

  /** The link closed in the middle of a login: the login screen does it again by itself. */
  pressEnter(): void {
    this._loginJs.enterAgain();
  }

  /** Tells the player that the link is being restored, or that it is lost. */
  showReconnect(waiting = false): void {
    if (FirstLogin) return;
    const type = waiting ? 1 : 2;
    kivra.ViewMgr.showWith('login_reconnect_pop', view => view.setData({ type }), CONNECTION_Z);
  }

  hideReconnect(): void {
    kivra.ViewMgr.closeUI('login_reconnect_pop');
  }

  checkClientVer(): void {
    checkClientVersion();
  }
}
