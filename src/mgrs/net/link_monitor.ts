import { engine } from '../../engine';
import type { Net } from './net';
import { logLink } from './net_log';
import { Relogin } from './relogin';

const CHECK_SECONDS = 0.1;
/** A page that slept wakes with one long step: it must not use up the time for new attempts. */
const LONGEST_STEP = 1;
const NONE = 0;
const LINKED = 1;
const RELINKING = 2;

/** Keeps the link alive with heartbeats, notices when it is dead, and brings it back. */
export class LinkMonitor {
  /** Seconds between heartbeats. */
  tickTime = 5;
  /** Seconds between attempts to link again. */
  reconnectTick = 1;
  /** Seconds without a link before the player is told to wait. */
  showReconnectTick = 5;
  /** Seconds without a link before giving up. */
  tastConnectTime = 30;

  private _netState = NONE;
  private _openTickTock = false;
  private _openLinkListen = false;
  /** A message has arrived on the present link. */
  private _login = false;
  /** A message has arrived since the last heartbeat. */
  private _protoBack = false;
  /** When the last heartbeat went out. */
  private _sendTime: number | undefined;
  private _linkTimeCount = 0;
  private _testConnectCount = 0;
  private _tastConnectTimeCount = 0;
  private _showReconnect = false;
  private readonly relogin: Relogin;

  constructor(private readonly net: Net) {
    this.relogin = new Relogin(net);
  }

  opened(): void {
    this._openLinkListen = true;
    this.fresh();
    if (this._netState === NONE) this._netState = LINKED;
    if (this._openTickTock) return;
    this._openTickTock = true;
    engine.scheduler.schedule(this, this.check, CHECK_SECONDS);
  }

  heard(): void {
    this._login = true;
    this._protoBack = true;
  }

  /** Watches nothing until the next socket opens. */
  stop(): void {
    this._openLinkListen = false;
  }

  private check(dt: number): void {
    if (!this._openLinkListen) return;
    if (this._netState === RELINKING) this.relink(Math.min(dt, LONGEST_STEP));
    else if (this._login && !this.net._isNetLinking) this.beat();
  }

  private fresh(): void {
    this._sendTime = undefined;
    this._protoBack = true;
  }

  private beat(): void {
    const age = this._sendTime === undefined ? this.tickTime : engine.time - this._sendTime;
    if (age < this.tickTime && this.net._isNetLink) return;
    const alive = this.net._isNetLink && this._protoBack && age < 2 * this.tickTime;
    if (!alive) {
      this.lose();
    } else if (RoleId) {
      this._protoBack = false;
      this._sendTime = engine.time;
      this.net.beat(RoleId);
    }
  }

  private lose(): void {
    this.net.lose();
    this.relogin.stop();
    this._login = false;
    this._linkTimeCount = 0;
    this._testConnectCount = 0;
    this._tastConnectTimeCount = 0;
    this._showReconnect = false;
    this._netState = RELINKING;
  }

  private relink(dt: number): void {
    if (this._login) {
      this.fresh();
      this._netState = LINKED;
      kivra.Game.hideReconnect();
      return;
    }
    this._linkTimeCount += dt;
    this._tastConnectTimeCount += dt;
    if (this._linkTimeCount >= this.reconnectTick) this.attempt();
    if (!this._showReconnect && this._tastConnectTimeCount >= this.showReconnectTick) {
      this._showReconnect = true;
      kivra.Game.showReconnect(true);
    }
    if (this._tastConnectTimeCount >= this.tastConnectTime) this.giveUp();
  }

  /** A slow attempt is left to finish: else no connection that takes longer than a step could ever succeed. */
  private attempt(): void {
    const seconds = Math.floor(this._tastConnectTimeCount);
    logLink(`正在重新连接...  ${this._testConnectCount}  次${seconds}`);
    if (this.net._isNetLinking || this.net._isNetLink) return;
    this._linkTimeCount = 0;
    this._testConnectCount++;
    console.log('登录 1 请求重新登录');
    this.net.connect({ url: this.net._severAd, succ: () => this.relogin.start() });
  }

  private giveUp(): void {
    this._tastConnectTimeCount = 0;
    this.net.lose();
    this.stop();
    kivra.Game.showReconnect();
  }
}
