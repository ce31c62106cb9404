import { DAY } from '../../../content/rules/time';
import type { RoleEntry, ServerEntry, ServerList } from '../../../content/schema/login';
import { dataOf } from '../../helpers/data';
import { getServTime } from '../../helpers/time';
import { Account } from './account';
import { addressOf, platform } from './address';

const RETRY_SECONDS = 3;
/** States from here on are opening times. */
const OPENS_LATER = 3;

const newest = (servers: ServerEntry[]): ServerEntry | undefined => servers.toSorted((a, b) => b.servid - a.servid)[0];

/** The servers that the account sees, and the one it enters. */
export abstract class Servers extends Account {
  serverInfo: ServerList | null = null;
  /** 1: the account may enter servers that are closed to others. */
  _isWhite = 0;
  selectServer: ServerEntry | null = null;
  /** The server was chosen for somebody who starts anew. */
  isNewServer: boolean | null = null;
  /** How many roles the account has. */
  isHaveRole: number | null = null;
  /** Servers on which it has one. */
  _enterList: number[] = [];
  /** Servers on which the account has a role, the last one played first. */
  recentlyServer: ServerEntry[] = [];
  /** A new server has been entered without the enter button: that happens once. */
  firstEnterGame = false;

  abstract enterGame(): boolean;

  requestServerInfo(): void {
    const { account, token, authorInfo } = this;
    if (!authorInfo) return;
    const keys = { account, platform: platform(), testver: TestVer || '0', token, v: getServTime() };
    console.log('Http请求服务器信息: ');
    this.askForAccount(addressOf('Auth', 'GetServer', keys), (reply: ServerList) => {
      if (reply.result) {
        this.serverInfo = reply;
        this._isWhite = reply.white ?? 0;
        this.selectDefaultServer();
        return;
      }
      // a login server that has started anew no longer knows the token
      this.requestGameToken();
      this.later(() => this.requestServerInfo(), RETRY_SECONDS);
    });
  }

  // ---- the choice

  /** The server played last, or the newest one for who has none or was away too long. */
  selectDefaultServer(): void {
    if (!this.serverInfo) return;
    const roles = this.serverInfo.accounlist ?? [];
    if (isAwayTooLong(roles)) globalThis.SpeclServer = true;
    this.isHaveRole = roles.length;
    this._enterList = roles.filter(({ roleid }) => roleid).map(({ serverid }) => serverid);
    const played = SpeclServer ? undefined : this.getOldServerList()[0];
    this.isNewServer = !played;
    if (!played) kivra.SdkMgr.reportRegister();
    const server = played ?? this._selectNewServer();
    if (!server) return;
    this.setSelectServer(server);
    if (!globalThis.EnterNewServer || !this.isNewServer || this.firstEnterGame) return;
    this.firstEnterGame = true;
    this.enterGame();
  }

  setSelectServer(server?: ServerEntry | null): void {
    if (!server) return;
    this.selectServer = server;
    globalThis.ServerId = server.id;
    globalThis.ServId = server.servid;
    globalThis.ServerName = server.name;
  }

  getOldServerList(): ServerEntry[] {
    if (this.recentlyServer.length) return this.recentlyServer;
    const roles = this.serverInfo?.accounlist ?? [];
    for (const { serverid } of roles.toSorted((a, b) => b.lastlogin - a.lastlogin)) {
      const server = this.getSeverDataAtId(serverid);
      if (server) this.recentlyServer.push(server);
      else console.log('There is no selected server number!', serverid);
    }
    return this.recentlyServer;
  }

  setRecentlyServer(server: ServerEntry): void {
    if (!dataOf(this.recentlyServer, 'id', server.id)) this.recentlyServer.push(server);
  }

  /** One under maintenance counts as open. */
  _selectNewServer(): ServerEntry | undefined {
    const servers = this.serverInfo?.serverlist ?? [];
    return newest(servers.filter(({ state }) => state < OPENS_LATER)) ?? newest(servers);
  }

  getSeverDataAtId(id: number): ServerEntry | undefined {
    return dataOf(this.serverInfo?.serverlist, 'id', id);
  }
}

function isAwayTooLong(roles: RoleEntry[]): boolean {
  const days = globalThis.PlayerLoginTimeout;
  if (!days) return false;
  const last = Math.max(0, ...roles.map(({ lastlogout }) => lastlogout));
  return !last || getServTime() - last > days * DAY;
}
