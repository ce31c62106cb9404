import { type Node, register } from '../../../engine';
import { RoleNameLength } from '../../../global/limits';
import { getErrTxt } from '../../../helpers/data';
import { getCountDownByTimeStamp } from '../../../helpers/time';
import { setErrArray } from '../../../tables/lang_cn';
import { fetchAhead } from './login_ahead';
import { LoginBoard } from './login_board';
import { LoginEntry } from './login_entry';
import { askForTexts } from './login_texts';

const LoginState = { DEFAULT: 0, CHECK_ACCOUNT: 1, CHECK_AUTHOR: 2, CHECK_SEVER: 3, CHECK_SELECT: 4 } as const;

const TEXT = { health: 37011, nameLength: 37039 };
const TABLE_RETRY_SECONDS = 3;
/** By then this screen has what it needs itself. */
const AHEAD_SECONDS = 2;
const OPEN = -3;
const AGE_RATING = 2;
const NOTICE_POP = 'login_GongG_pop';

/**
 * The login screen leads from an account to the game server. It is part of the start scene, shown and hidden but never
 * opened or closed; each frame it looks whether what its present state waits for has come.
 */
export class login_sys extends LoginBoard {
  static readonly LoginState = LoginState;

  /** Buttons, by what they do. */
  btnServer!: Node;
  btnEnter!: Node;

  private readonly entry = new LoginEntry(this);
  private state: number = LoginState.DEFAULT;
  private hasBegun = false;
  private hasAsked = false;
  /** Presses enter by itself as soon as a server is selected. */
  private entersAgain = false;

  override onLoad(): void {
    super.onLoad();
    this.btnServer.on('click', this.didClickSevetBtn, this);
    this.btnEnter.on('click', this.didClickCloseBtn, this);
    this.ndNewServer.on('click', this.didClickNewSevet, this);
    this.ndGongGaoBtn.on('click', () => this.didClickShowGongG(), this);
    this.ndBtnAgreement.on('click', this.didClickAgreement, this);
    // what the old account has under way must stop too
    this.ndRelogin.on('click', () => kivra.Game.reconnect(), this);
  }

  override update(dt: number): void {
    super.update(dt);
    if (!GameInit) return;
    this.startUp();
    this.openInTime();
    this.step();
    this.askTexts();
  }

  // ---- once after start-up

  private startUp(): void {
    if (this.hasBegun) return;
    this.hasBegun = true;
    this.loadTexts();
    this.loadAlert();
    this.entry.hearGameServer();
    this.txtPlateTips.string = '';
    this.txtPlateTips.node.active = PlateTipsOpen;
    this.state = LoginState.CHECK_ACCOUNT;
    kivra.SdkMgr.reportLoader();
  }

  private loadTexts(): void {
    const { ResMgr } = kivra;
    ResMgr.initLoginConfig(error => {
      if (error) {
        this.scheduleOnce(() => this.loadTexts(), TABLE_RETRY_SECONDS);
        return;
      }
      setErrArray();
      this.txtTips.string = `[${getErrTxt(TEXT.health)}]`;
      RoleNameLength.MAX = Number(getErrTxt(TEXT.nameLength)) || RoleNameLength.MAX;
    });
  }

  /** When the servers are out of reach, the dialog that says so could not be loaded any more. */
  private loadAlert(): void {
    kivra.ResMgr.loadPref('common_alert6_pop', (_error, node) => node?.destroy());
  }

  private askTexts(): void {
    if (this.hasAsked || !kivra.LoginMgr.account) return;
    this.hasAsked = true;
    askForTexts(this.txtPlateTips);
  }

  // ---- the way to a server

  private step(): void {
    if (this.state === LoginState.CHECK_ACCOUNT) this.checkAccount();
    else if (this.state === LoginState.CHECK_AUTHOR) this.checkAuthor();
    else if (this.state === LoginState.CHECK_SEVER) this.checkServer();
    else if (this.state === LoginState.CHECK_SELECT) this.checkSelect();
  }

  private checkAccount(): void {
    const { SdkMgr, LoginMgr } = kivra;
    if (!SdkMgr.login() || !LoginMgr.account) return;
    LoginMgr.authorInfo = null;
    this.state = LoginState.CHECK_AUTHOR;
    LoginMgr.requestGameToken();
  }

  private checkAuthor(): void {
    const { LoginMgr } = kivra;
    if (!LoginMgr.authorInfo || !FirstLogin) return;
    this.state = LoginState.CHECK_SEVER;
    LoginMgr.requestNoticeList();
    LoginMgr.requestServerInfo();
  }

  private checkServer(): void {
    const { selectServer, isHaveRole, isNewServer, noteShow, noticeList } = kivra.LoginMgr;
    // without notices there is a list without any
    if (!selectServer || !noticeList) return;
    this.state = LoginState.CHECK_SELECT;
    this.scheduleOnce(fetchAhead, AHEAD_SECONDS);
    if (globalThis.NewServerRole && !isHaveRole && isNewServer && this.enter()) return;
    this.setSeverInfo(selectServer);
    this.showEnterBtn();
    if (!NoticeAuToOpen || !noteShow || this.entersAgain) {
      this.ndGongGaoBtn.active = noteShow;
      this.showSelectServer();
    } else if (!isNewServer || !globalThis.EnterNewServer) {
      this.didClickShowGongG(undefined, noticeList, () => this.showSelectServer());
    }
  }

  private checkSelect(): void {
    const { LoginMgr, ViewMgr } = kivra;
    this.setSeverInfo(LoginMgr.selectServer);
    this.setNewServerInfo(LoginMgr._selectNewServer());
    if (!this.entersAgain) return;
    this.entersAgain = false;
    ViewMgr.closeUI(NOTICE_POP);
    this.enter();
  }

  /** A server that was to open later opens on the screen too. */
  private openInTime(): void {
    const server = kivra.LoginMgr.selectServer;
    if (server && server.state > 0 && !getCountDownByTimeStamp(server.state)) server.state = OPEN;
  }

  /** False when the server does not let the player in. */
  private enter(): boolean {
    if (!kivra.LoginMgr.enterGame()) return false;
    this.state = LoginState.DEFAULT;
    this.entry.openLoading();
    return true;
  }

  /** A login has failed: the player may try again, or choose another server. */
  chooseAgain(): void {
    this.state = LoginState.CHECK_SELECT;
    this.showSelectServer();
    this.showEnterBtn();
  }

  /** Back to the beginning, for another account. */
  swithAccount(): void {
    kivra.LoginMgr.clearAll();
    Object.assign(globalThis, { IsShowLogin: false, IsShowSdkLogin: false, IsShowLoginCallCount: 0 });
    this.entersAgain = false;
    this.hideServer();
    this.state = LoginState.CHECK_ACCOUNT;
  }

  /** The link was lost in the middle of a login: does it again, once a server is selected. */
  enterAgain(): void {
    this.entersAgain = true;
  }

  // ---- buttons

  didClickSevetBtn(): void {
    kivra.ViewMgr.showUI('login_sever_pop');
  }

  didClickNewSevet(): void {
    const { LoginMgr } = kivra;
    LoginMgr.setSelectServer(LoginMgr._selectNewServer());
    this.setSeverInfo(LoginMgr.selectServer);
  }

  didClickCloseBtn(): void {
    this.enter();
  }

  didClickAgreement(): void {
    const texts = globalThis.AgreementJson;
    if (!texts) return;
    texts.type = AGE_RATING;
    kivra.ViewMgr.showUI('login_agreement_sys', null, 0, texts);
  }

  didClickShowGongG(_event?: unknown, list = kivra.LoginMgr.noticeList, onOpen?: () => void): void {
    if (!list) {
      onOpen?.();
      return;
    }
    kivra.ViewMgr.showUI(NOTICE_POP, onOpen, 0, list);
    if (onOpen) kivra.ViewMgr.ifFailed(NOTICE_POP, onOpen);
    this.ndGongGaoBtn.active = true;
  }
}

register(login_sys);
