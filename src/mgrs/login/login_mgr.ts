import type { NoticeEntry, NoticeReply } from '../../../content/schema/login';
import { Step } from '../../global/session';
import { getErrTxt } from '../../helpers/data';
import { getDateByTimeStamp, getServTime } from '../../helpers/time';
import { lang } from '../../tables/lang_cn';
import { addressOf, platform } from './address';
import { loginBatch } from './login_batch';
import { Servers } from './servers';

const MESSAGES_SECONDS = 0.1;
const UNDER_MAINTENANCE = -4;
/** Rows of `err`: titles of the two alerts. */
const MAINTENANCE_TITLE = 37013;
const OPENING_TITLE = 37031;
/** Moments of the login that the host page measures. */
const CONNECTING = 1001;
const LOGIN_SENT = 1002;
/** Kind of a notice. */
const STRATEGY = 4;

/** The sign-in: account and token, servers, the way into the game, and what the login server has to say. */
export class login_mgr extends Servers {
  /** Absent until the login server has answered, or has failed to. */
  noticeList: NoticeEntry[] | undefined;
  /** There is something to read before playing. */
  noteShow = false;
  /** The last notice that nobody wanted for themselves. */
  notice: string | undefined = '';
  _qqNumber = '';

  /** Forgets who was signed in. */
  clearAll(): void {
    if (!globalThis.SaveAccount || this.clearAccount) this.account = globalThis.Account = globalThis.GameLimit = null;
    this.token = this.expireTime = this.authorInfo = null;
    this.serverInfo = this.selectServer = this.isNewServer = this.isHaveRole = null;
    this.recentlyServer = [];
    globalThis.SpeclServer = false;
    kivra.SkillMgr.removeRotateNd();
  }

  // ---- from the enter button to the batch of requests that fills the store

  /** True when the login is on its way; otherwise the player has been told why not. */
  enterGame(): boolean {
    const { SdkMgr } = kivra;
    SdkMgr.reportSeverClickStart();
    SdkMgr.reportLoadingStart2();
    if (!this.selectServer) return false;
    // closed servers are open to who may test them
    const state = this._isWhite === 1 ? 0 : this.selectServer.state;
    if (state > 0) {
      this.showOpenSeverTips();
      return false;
    }
    if (state === UNDER_MAINTENANCE) {
      tell(MAINTENANCE_TITLE, lang.WeiHu);
      return false;
    }
    globalThis.LoginStep = Step.Asking;
    this.loginOpenSocket();
    return true;
  }

  showOpenSeverTips(): void {
    if (!this.selectServer) return;
    const { name, state } = this.selectServer;
    const { Mo, D, H, Mi } = getDateByTimeStamp(state);
    const { WillStart, MONTH1, DAY1, OpenService } = lang;
    tell(OPENING_TITLE, `${name}${WillStart} ${Mo}${MONTH1}${D}${DAY1} ${H}:${Mi} ${OpenService}`);
  }

  /** Nothing can be sent before the messages are known: a player may be faster than they are. */
  loginOpenSocket(): void {
    if (!this.selectServer) return;
    if (!globalThis.Proto_MAP) {
      this.later(() => this.loginOpenSocket(), MESSAGES_SECONDS);
      return;
    }
    const { Game, Net, SdkMgr } = kivra;
    const { url } = this.selectServer;
    console.log('创建连接: ', url);
    SdkMgr.wxReportPerformance(CONNECTING, TimeGames);
    console.log('链接服务器', TimeGames);
    Net.connect({
      url,
      succ: () => this._loginOpenSocketResult(),
      fail: Game.thisLogin(() => {
        if (LoginStep === Step.Asking) Game.leaveLogin();
      }),
    });
  }

  /** A link stands: tell the game server who is there. */
  _loginOpenSocketResult(): void {
    console.log('连接服务器成功: ', this.selectServer?.url);
    this.requestLoginGame(kivra.SdkMgr.getPlatformData());
  }

  requestLoginGame(platdata: string[]): void {
    if (!this.selectServer) return;
    const message = { platform: platform(), serverId: this.selectServer.id, platdata, subplat: ChannelId || '' };
    console.log('登陆协议: ', message);
    console.log('请求登录', TimeGames);
    kivra.SdkMgr.wxReportPerformance(LOGIN_SENT, TimeGames);
    const proof = { accountId: String(this.account), token: String(this.token) };
    kivra.Net.request(Proto_MAP.Login.MsgLoginReq, { ...message, ...proof });
  }

  /** Asks for all that the role's screens show, except what its closed functions would. */
  requestAllData(): void {
    const { NewStore, Net } = kivra;
    const { roleId = 0 } = NewStore.getData('userInfo').roleInfo ?? {};
    globalThis.RoleId = roleId;
    if (roleId > 0) {
      console.log('请求角色数据 2 : ', RequestRoleData);
      // the role itself goes ahead, unless the login screen has asked already
      if (!RequestRoleData) Net.requestList([[Proto_MAP.Role.MsgRoleDataReq, { roleId }]]);
      Net.requestList(NewStore.getOpenProto(NewStore.checkActiveProto(loginBatch(roleId))));
    }
    Net.online = true;
  }

  // ---- notices and other things to ask for

  requestNoticeList(): void {
    this.noticeList = undefined;
    const keep = (list: NoticeEntry[] = []) => {
      this.noticeList = list;
      this.noteShow = list.some(({ type }) => type !== STRATEGY);
    };
    this.ask(
      'Notice',
      'getNoticeList',
      this.sender(),
      ({ data }: { data?: NoticeEntry[] }) => keep(data),
      () => keep(),
    );
  }

  requestNotice(id?: number | null, done = (reply: NoticeReply) => this.keepNotice(reply)): void {
    this.ask('Notice', 'GetNotice', { id: id ?? undefined, ...this.sender() }, done);
  }

  private keepNotice(reply: NoticeReply): void {
    console.log('公告: ', reply);
    this.notice = (Array.isArray(reply) ? reply[0] : reply)?.notice;
  }

  /** How to reach customer service. */
  requestQQ(
    done = ({ data }: { data?: string }) => {
      this._qqNumber = data ?? this._qqNumber;
    },
  ): void {
    this.ask('Notice', 'getgameqq', { id: globalThis.cpchannelid, platform: platform() }, done);
  }

  /** A number under which a payment can be made. */
  requestOrderId(rechargeid: number, done: (reply: unknown) => void): void {
    const { roleId: roleid } = kivra.NewStore.getData('roleInfo').roleData ?? {};
    const keys = { serverid: ServerId, platform: platform(), roleid, rechargeid, v: getServTime() };
    this.ask('Recharge', 'getOrderId', keys, done);
  }

  private sender() {
    return { subplat: ChannelId, platform: platform(), v: getServTime() };
  }

  private ask<Reply>(
    module: string,
    func: string,
    keys: object,
    done: (reply: Reply) => void,
    failed = () => {},
  ): void {
    const { Game, Http } = kivra;
    Http.sendGetRequest(
      addressOf(module, func, { ...keys }),
      Game.thisLogin(done),
      undefined,
      0,
      Game.thisLogin(failed),
    );
  }
}

function tell(title: number, describe: string): void {
  const { ViewMgr } = kivra;
  ViewMgr.showAlert({
    title: getErrTxt(title),
    describe,
    oneButton: true,
    sureCallback: () => ViewMgr.closeUI('login_reconnect_pop'),
  });
}
