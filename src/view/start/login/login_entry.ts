import type { Replies } from '../../../../content/made/messages';
import { getErrTxt } from '../../../helpers/data';
import { Config } from '../../../tables/config';
import { LoginBoard } from './login_board';

export const LoginState = { DEFAULT: 0, CHECK_ACCOUNT: 1, CHECK_AUTHOR: 2, CHECK_SEVER: 3, CHECK_SELECT: 4 } as const;

const NOTICE = 37031;
const NO_ANSWER = '连接服务器失败，请稍后再试';
/** Seconds that a game server may take to answer a login. */
const PATIENCE = 30;
const WORLD_CHAT = 2;
const LOADING = 'loading_login_sys';
const LOADING_Z = 999;
/** Step of the host page's own log: a role was created. */
const ROLE_CREATED = 40;
/** What the host page may measure: how long the steps of a login take. */
const MILESTONE = { roleId: 1003, created: 1004, asked: 1005, roleData: 1008, loading: 1009 };

/** The enter button was pressed, and the game server has not answered yet. */
const isAwaited = () => IsLogin && FirstLogin;

/** The part of the login from the enter button to the role's data, with the way back when it fails. */
export abstract class LoginEntry extends LoginBoard {
  protected state: number = LoginState.DEFAULT;
  /** A new role is being made: its story and creation are open. */
  private haveCreateRole = false;
  private awaited = 0;

  protected hearGameServer(): void {
    this.addStateLister(message => this.onRoleId(message), 'MsgLoginRsp');
    this.addStateLister(message => this.onRoleCreated(message), 'MsgCreateRoleRsp');
    this.addStateLister(message => this.onRoleData(message), 'MsgRoleDataRsp');
    this.addStateLister(() => this.onError(), 'MsgError');
  }

  protected watchLogin(dt: number): void {
    this.awaited = isAwaited() ? this.awaited + dt : 0;
    if (this.awaited >= PATIENCE) this.enterFailed();
  }

  /** False when the server does not let the player in. */
  protected enter(): boolean {
    if (!kivra.LoginMgr.enterGame()) return false;
    this.state = LoginState.DEFAULT;
    this.openLoading();
    return true;
  }

  /** The game server did not answer the login. */
  enterFailed(): void {
    if (!isAwaited()) return;
    this.endLogin();
    this.tellNoAnswer();
  }

  private tellNoAnswer(): void {
    const title = getErrTxt(NOTICE);
    kivra.ViewMgr.showAlert({ title, describe: NO_ANSWER, oneButton: true });
  }

  /** Whatever a login has begun is taken back; the player may choose another server. */
  private endLogin(): void {
    // `reconnect` first: else the link would be restored as soon as it closes
    Object.assign(globalThis, { reconnect: true, FirstLogin: true, Loading: false, IsLogin: false });
    kivra.Net.close();
    kivra.ViewMgr.closeUI(LOADING);
    this.state = LoginState.CHECK_SELECT;
    this.showSelectServer();
    this.showEnterBtn();
  }

  private openLoading(): void {
    const opened = () => {
      this.reach(MILESTONE.loading);
      console.log('打开进度条界面');
    };
    kivra.ViewMgr.showUI(LOADING, opened, LOADING_Z);
  }

  private reach(milestone: number): void {
    kivra.SdkMgr.wxReportPerformance(milestone, TimeGames);
  }

  // ---- answers of the game server

  private onError(): void {
    if (!isAwaited()) return;
    this.endLogin();
    // without its texts the error itself could not be shown
    if (!Config('err')) this.tellNoAnswer();
    // the token may be what was refused: it ends after some hours
    kivra.LoginMgr.requestGameToken();
  }

  private onRoleId({ roleId = 0 }: Replies['MsgLoginRsp']): void {
    const isFirst = FirstLogin;
    // the answer to a login that was given up
    if (isFirst && !IsLogin) return;
    console.log(`收到角色id${TimeGames}`);
    this.reach(MILESTONE.roleId);
    globalThis.RoleId = roleId;
    globalThis.reconnect = false;
    for (const line of globalThis.ChatDatas?.[WORLD_CHAT] ?? []) if (line.roleId === roleId) line.read = true;
    if (isFirst) this.firstLogin(roleId);
    else this.loginAgain();
  }

  private firstLogin(roleId: number): void {
    const { LoginMgr } = kivra;
    Object.assign(globalThis, { FirstLogin: false, FirstLoadEnd: false, IsNewRole: false });
    if (roleId > 0) {
      this.requestRole();
    } else if (!roleId && (LoginMgr.selectServer?.state ?? 0) > 0) {
      this.endLogin();
      LoginMgr.showOpenSeverTips();
    } else if (!roleId) {
      this.createRole();
    }
  }

  /** Over a new link the player goes on where they were. */
  private loginAgain(): void {
    const { ViewMgr, Net } = kivra;
    ViewMgr.closeUI('login_reconnect_pop');
    ViewMgr.closeUI('qualifier_matching_sys');
    Net.sendSaveProto();
  }

  /** An account without a role here first reads the story; its end opens the creation. */
  private createRole(): void {
    const { ViewMgr, SdkMgr } = kivra;
    globalThis.IsNewRole = true;
    ViewMgr.hideUI(LOADING);
    SdkMgr.reportLoadingEnd2();
    SdkMgr.reportGuidePlotPage();
    ViewMgr.showUI('login_story_sys', () => {
      this.node.active = false;
      this.haveCreateRole = true;
    });
  }

  private onRoleCreated({ msg = 0 }: Replies['MsgCreateRoleRsp']): void {
    console.log(`收到创角信息${TimeGames}`);
    this.reach(MILESTONE.created);
    // this screen is hidden by now, and its own timers rest
    kivra.Game.scheduleOnce(() => globalThis.addPointLog?.(ROLE_CREATED), 0.1);
    if (msg > 0) this.requestRole();
  }

  private requestRole(): void {
    console.log(`请求角色信息${TimeGames}`);
    this.reach(MILESTONE.asked);
    const { roleInfo } = kivra.NewStore.getData('userInfo');
    if (RequestRoleData || !roleInfo) return;
    const { roleId } = roleInfo;
    Object.assign(globalThis, { RequestRoleData: true, RoleId: roleId });
    kivra.Net.request(Proto_MAP.Role.MsgRoleDataReq, { roleId });
    this.openLoading();
  }

  private onRoleData({ lv }: Replies['MsgRoleDataRsp']): void {
    console.log(`收到角色信息${TimeGames}`);
    this.reach(MILESTONE.roleData);
    // they also come after each payment
    if (!IsLogin) return;
    globalThis.IsLogin = false;
    if (this.haveCreateRole) {
      kivra.ViewMgr.closeUI('role_create');
      kivra.ViewMgr.closeUI('login_story_sys');
      this.haveCreateRole = false;
    }
    kivra.Game.enterGame();
    this.node.active = false;
    globalThis.oldLv = lv;
  }
}
