import type { Descriptor, Sent } from '../../../content/made/messages';
import { packFrame, readFrame } from '../../../content/schema/wire';
import { type ProtoMapFile, ProtoTool } from '../../3rdpart/prototool';
import { refusalCame, replyCame, requestSent } from '../../core/buttons/turns';
import { engine } from '../../engine';
import { Step } from '../../global/session';
import type { Message, RequestPair } from '../../newStore';
import { LinkMonitor } from './link_monitor';
import { logLink, logReceived, logSent } from './net_log';
import { type Numbered, SavedRequests } from './saved_requests';

const HEADER = 'Head.Msghead';
const BATCH_ID = 0;
const [ARCHIVE, MAP] = ['comp.tif', 'ProtoMap.json'];
const MAP_TRIES = 5;
const MAP_RETRY_SECONDS = 2;
const ENTER_AGAIN_SECONDS = 0.5;

interface Batch {
  head?: Uint8Array[];
  data?: Uint8Array[];
}

interface ConnectOptions {
  /** Host and port, without a scheme. */
  url: string;
  succ?: (event: Event) => void;
  fail?: (event: Event) => void;
}

/** The client's only link to the game server: frames out and in, and the requests that outlive a lost link. */
export class Net {
  /** The link stands and the login batch has gone out. */
  online = false;
  /** An attempt is in flight. */
  _isNetLinking = false;
  _isNetLink = false;
  /** Once the socket has closed, log in anew through the login screen. */
  _relink = false;
  /** Address of the last attempt. */
  _severAd = '';

  private readonly _protoMessage: Record<number, string> = {};
  private readonly tool = new ProtoTool();
  private readonly saved = new SavedRequests();
  private readonly monitor = new LinkMonitor(this);
  private _firstOpen = false;
  private sio: WebSocket | undefined;

  /** Loads the protocol map, without which nothing can be sent; the callback runs when every table is built. */
  registerAllProtoMap(callback: () => void, triesLeft = MAP_TRIES): void {
    const came = (file: ProtoMapFile) => this.tool.loadJsonFinish(callback, this._protoMessage, file);
    const missing = () => {
      if (triesLeft <= 1) kivra.LoginMgr._reReqHttpTips();
      else engine.scheduler.once({}, () => this.registerAllProtoMap(callback, triesLeft - 1), MAP_RETRY_SECONDS);
    };
    if (globalThis.LOCAL_DEBUG) kivra.ResMgr.initOpenData(came, `${RES_SERVER}proto/${MAP}`, ARCHIVE, missing);
    else kivra.ResMgr.initJsonData(came, ARCHIVE, MAP, missing);
  }

  // ---- the socket

  /** Opens a socket, unless one is open. An attempt still under way is dropped: its login is not wanted any more. */
  connect({ url, succ, fail }: ConnectOptions): void {
    if (this.isOpen) return;
    this.drop();
    this._isNetLinking = true;
    this._severAd = url;
    const socket = new WebSocket((WSS ? 'wss://' : 'ws://') + url);
    socket.binaryType = 'arraybuffer';
    socket.onopen = event => this.onOpen(event, succ);
    // its close event always follows
    socket.onerror = () => logLink('WebSocket connect err');
    socket.onclose = event => this.onClose(event, fail);
    socket.onmessage = event => this.onMessage(new Uint8Array(event.data as ArrayBuffer));
    this.sio = socket;
  }

  /** Closes the socket. One that is still connecting is left to finish, except in a full reset. */
  close(): void {
    this.online = false;
    if (reconnect) this.monitor.stop();
    if (this.sio && this.sio.readyState !== WebSocket.CONNECTING) {
      logLink('主动关闭连接: ');
      this.sio.close();
      return;
    }
    if (reconnect) this.drop();
    if (this._relink) {
      console.log('登录 3 主动关闭连接');
      this.enterAgain();
    }
  }

  /** The link is dead. Waiting for the socket's own end could take minutes. */
  lose(): void {
    this.online = false;
    this.drop();
  }

  /** Lets go of the socket, whatever its state: nothing of it is heard any more. */
  private drop(): void {
    const socket = this.sio;
    this.saved.linkLost();
    this.sio = undefined;
    this._isNetLink = false;
    this._isNetLinking = false;
    if (!socket) return;
    socket.onopen = socket.onerror = socket.onclose = socket.onmessage = null;
    socket.close();
  }

  private get isOpen(): boolean {
    return this._isNetLink && this.sio?.readyState === WebSocket.OPEN;
  }

  private onOpen(event: Event, succ?: (event: Event) => void): void {
    console.log('############ WebSocket Open ############');
    this._isNetLink = true;
    this._isNetLinking = false;
    this.monitor.opened();
    succ?.(event);
    if (!this._firstOpen) {
      this._firstOpen = true;
      globalThis.InitChatDatas?.();
    }
    kivra.Game.checkClientVer();
  }

  private onClose(event: Event, fail?: (event: Event) => void): void {
    logLink('############ WebSocket Close ############');
    this.drop();
    if (this._relink) {
      console.log('登录 3 被动关闭连接');
      this.enterAgain();
    }
    fail?.(event);
  }

  /** Back through the login screen: its enter button logs in anew. */
  private enterAgain(): void {
    this._relink = false;
    console.log('登录 4 登录界面重新登录');
    engine.scheduler.once(this, () => kivra.Game.pressEnter(), ENTER_AGAIN_SECONDS);
  }

  // ---- out

  /** Sends one message. One with a `back` is kept until its reply, and sent again after a lost link. */
  request<M>(descriptor: Descriptor<M>, body?: Sent<M>): void {
    const pair: RequestPair = [descriptor as Descriptor, body ?? {}];
    // what cannot be encoded must not be kept: it would spoil the batch that is sent again
    const data = this.encode(pair);
    const goesOut = this.isOpen && isAdmitted(descriptor.id);
    const { number } = this.saved.save(pair, goesOut);
    if (goesOut || number) requestSent(descriptor);
    if (!goesOut) return;
    logSent([pair]);
    this.send(descriptor.id, data, number);
  }

  /** Sends all in one frame. None of them is kept. */
  requestList(pairs: readonly RequestPair[]): void {
    this.sendTogether(pairs.map(pair => ({ pair })));
  }

  private sendTogether(requests: readonly Numbered[]): void {
    logSent(requests.map(({ pair }) => pair));
    if (!this.isOpen) return;
    const head = requests.map(({ pair: [descriptor], number }) => this.header(descriptor?.id ?? BATCH_ID, number));
    const data = requests.map(({ pair }) => this.encode(pair));
    this.send(BATCH_ID, this.tool.createProtoBuf(this._protoMessage[BATCH_ID], { head, data }));
  }

  /** A silent login over a new link is done: ask for everything again, and for what was still waiting. */
  sendSaveProto(): void {
    kivra.ViewMgr.cleanAllBroadcast();
    kivra.LoginMgr.requestAllData();
    const again = this.saved.takeAgain();
    if (again.length) this.sendTogether(again);
    kivra.NewStore.dispatchEvent('NetReconnected');
  }

  beat(roleId: number): void {
    this.request(Proto_MAP.System.MsgTickReq, { roleId });
    this.saved.beatSent();
  }

  private header(protoId: number, number?: number): Uint8Array {
    return this.tool.createProtoBuf(HEADER, { protoId, number });
  }

  private encode([descriptor, body]: RequestPair): Uint8Array {
    return this.tool.createProtoBuf(this._protoMessage[descriptor?.id ?? BATCH_ID], body ?? {});
  }

  private send(id: number, body: Uint8Array, number?: number): void {
    this.sio?.send(packFrame(this.header(id, number), body) as Uint8Array<ArrayBuffer>);
  }

  // ---- in

  private onMessage(frame: Uint8Array): void {
    this.monitor.heard();
    try {
      const { header, body } = readFrame(frame);
      if (this.protoId(header) === BATCH_ID) this.receiveBatch(body);
      else this.receive(header, body);
    } catch (error) {
      reportBadMessage(error);
    }
  }

  private receiveBatch(body: Uint8Array): void {
    const { head = [], data = [] } = this.parse(BATCH_ID, body) as Batch;
    for (let i = 0; i < head.length; i++) this.receive(head[i], data[i]);
  }

  /** One bad message, or one bad listener, must not take the others with it. */
  private receive(header: Uint8Array, body: Uint8Array): void {
    try {
      const id = this.protoId(header);
      const message = this.parse(id, body);
      logReceived(this._protoMessage[id], message);
      this.saved.settle(id);
      if (id === Proto_MAP.System.MsgError.id) refusalCame();
      else replyCame(id);
      if (id === Proto_MAP.System.MsgTickRsp.id) this.saved.beatAnswered();
      kivra.NewStore.dispatchData(id, message);
    } catch (error) {
      reportBadMessage(error);
    }
  }

  private protoId(header: Uint8Array): number {
    return (this.tool.parseProtoBuf(HEADER, header).data.protoId as number) ?? BATCH_ID;
  }

  private parse(id: number, body: Uint8Array): Message {
    const name = this._protoMessage[id];
    if (!name) throw new Error(`no message has the id ${id}`);
    return this.tool.getMessageData(this.tool.parseProtoBuf(name, body));
  }
}

/** While the game server does not know yet who is there, ordinary requests wait as they do without a link. */
function isAdmitted(id: number): boolean {
  const { Login, System } = Proto_MAP;
  const isKnown = LoginStep !== Step.Asking && LoginStep !== Step.Returning;
  return isKnown || id === Login.MsgLoginReq.id || id === System.MsgTickReq.id;
}

function reportBadMessage(error: unknown): void {
  console.error('############# 协议接受错误 ################', error);
}
