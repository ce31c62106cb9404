import type { Replies } from '../../../../content/made/messages';
import type { Listening } from '../../../core/component/listening';
import { Step } from '../../../global/session';
import { errorText } from '../../../helpers/texts/errors';

const WORLD_CHAT = 2;
const LOADING = 'loading_login_sys';
const LOADING_Z = 999;
const ROLE_IS_GONE = '您在本服的角色已不在，请重新进入游戏';
/** Step of the host page's own log: a role was created. */
const ROLE_CREATED = 40;
/** What the host page may measure: how long the steps of a login take. */
const MILESTONE = { roleId: 1003, created: 1004, asked: 1005, roleData: 1008, loading: 1009 };
/** Steps at which an error is the answer to the login: no other request goes out then. */
const REFUSABLE = [Step.Asking, Step.Fetching, Step.Returning];

/** The part of the login from the enter button to the role's data: the game server's answers lead through it. */
export class LoginEntry {
  /** The screen is hidden as soon as something else fills the window. */
  constructor(private readonly screen: Listening) {}

  hearGameServer(): void {
    const { screen } = this;
    screen.addStateLister(message => this.onRoleId(message), 'MsgLoginRsp');
    screen.addStateLister(message => this.onRoleCreated(message), 'MsgCreateRoleRsp');
    screen.addStateLister(message => this.onRoleData(message), 'MsgRoleDataRsp');
    screen.addStateLister(message => this.onError(message), 'MsgError');
  }

  openLoading(): void {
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

  private onError(error: Replies['MsgError']): void {
    if (!REFUSABLE.includes(LoginStep)) return;
    kivra.Game.leaveLogin(errorText(error));
    // the token may be what was refused: it ends after some hours
    kivra.LoginMgr.requestGameToken();
  }

  private onRoleId({ roleId = 0 }: Replies['MsgLoginRsp']): void {
    console.log(`收到角色id${TimeGames}`);
    this.reach(MILESTONE.roleId);
    if (LoginStep === Step.Returning) this.goOn(roleId);
    // else it answers a login that was given up
    else if (LoginStep === Step.Asking) this.arrive(roleId);
  }

  private arrive(roleId: number): void {
    const { Game, LoginMgr } = kivra;
    if (roleId > 0) {
      this.requestRole(roleId);
    } else if (roleId < 0) {
      Game.leaveLogin();
    } else if ((LoginMgr.selectServer?.state ?? 0) > 0) {
      Game.leaveLogin();
      LoginMgr.showOpenSeverTips();
    } else {
      this.createRole();
    }
  }

  /** Over a new link the player goes on where they were, unless the role is another one now. */
  private goOn(roleId: number): void {
    const { Game, ViewMgr, Net } = kivra;
    if (roleId !== RoleId) {
      Game.leaveLogin(ROLE_IS_GONE);
      return;
    }
    globalThis.LoginStep = Step.Playing;
    for (const line of ChatDatas[WORLD_CHAT]) if (line.roleId === roleId) line.read = true;
    ViewMgr.closeUI('login_reconnect_pop');
    Net.sendSaveProto();
  }

  /** An account without a role here first reads the story; its end opens the creation. */
  private createRole(): void {
    const { Game, ViewMgr, SdkMgr } = kivra;
    globalThis.IsNewRole = true;
    globalThis.LoginStep = Step.Creating;
    ViewMgr.hideUI(LOADING);
    SdkMgr.reportLoadingEnd2();
    SdkMgr.reportGuidePlotPage();
    const opened = () => {
      this.screen.node.active = false;
    };
    ViewMgr.showUI('login_story_sys', opened);
    ViewMgr.ifFailed('login_story_sys', () => Game.leaveLogin());
  }

  private onRoleCreated({ msg = 0 }: Replies['MsgCreateRoleRsp']): void {
    console.log(`收到创角信息${TimeGames}`);
    this.reach(MILESTONE.created);
    // this screen is hidden by now, and its own timers rest
    kivra.Game.scheduleOnce(() => globalThis.addPointLog?.(ROLE_CREATED), 0.1);
    if (msg > 0 && LoginStep === Step.Creating) this.requestRole(msg);
  }

  private requestRole(roleId: number): void {
    console.log(`请求角色信息${TimeGames}`);
    this.reach(MILESTONE.asked);
    Object.assign(globalThis, { RoleId: roleId, LoginStep: Step.Fetching });
    kivra.Net.request(Proto_MAP.Role.MsgRoleDataReq, { roleId });
    this.openLoading();
  }

  private onRoleData({ lv }: Replies['MsgRoleDataRsp']): void {
    console.log(`收到角色信息${TimeGames}`);
    this.reach(MILESTONE.roleData);
    // they also come after each payment
    if (LoginStep !== Step.Fetching) return;
    const { Game, ViewMgr } = kivra;
    ViewMgr.closeUI('role_create');
    ViewMgr.closeUI('login_story_sys');
    Game.enterGame();
    this.screen.node.active = false;
    globalThis.oldLv = lv;
  }
}
