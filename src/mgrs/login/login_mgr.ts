import { getServTime } from '../../helpers/time';
import { addressOf, platform } from './address';
import { Entering } from './entering';
import type { NoticeEntry, NoticeReply } from './replies';

const STRATEGY = 4;

/** The sign-in: account and token, servers, the way into the game, and what the login server has to say. */
export class login_mgr extends Entering {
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
