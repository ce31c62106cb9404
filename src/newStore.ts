import type { Descriptor, Replies, Slices } from '../content/made/messages';
import { engine } from './engine';
import type { Event } from './global/events';
import { RduLists } from './newReducer';

/** A request on its way out: its descriptor and its body. */
export type RequestPair = readonly [Descriptor | undefined, object?];

/** Hand it back to remove the listener. */
export interface ListenerHandle {
  readonly type: string;
  readonly index: number;
}

export type Message = Record<string, unknown>;
type Listener = (message: never) => void;

/** A text that is made, or comes from data. What is written in the code has its own types. */
type Computed<Text extends string> = string extends Text ? Text : never;

interface ListenerTable {
  /** The last index given out; none is ever given twice. */
  uid: number;
  readonly data: Map<number, Listener>;
}

/** The client's copy of the game state that the server has sent, and its hub for messages and events of its own. */
export class NewStore {
  private _dataList: Record<string, unknown> = {};
  readonly _stateListeners: Record<string, ListenerTable> = {};
  private _protoModels: Record<number, string> = {};
  private _protoNames: Record<number, string> = {};
  private _dataKeys: Record<number, readonly string[] | undefined> = {};
  private _delayProto: Record<number, boolean> = {};
  private _delayData: Record<number, [string, Message][]> = {};

  initStore(
    models: Record<number, string>,
    names: Record<number, string>,
    dataKeys: Record<number, string | undefined>,
  ): void {
    this._protoModels = models;
    this._protoNames = names;
    const split = Object.entries(dataKeys).map(([id, keys]) => [id, keys?.split(',')]);
    this._dataKeys = Object.fromEntries(split);
  }

  // ---- slices

  /** The slice, or a new record, which is not stored, when there is none: a closed function has told nothing yet. */
  getData<K extends keyof Slices>(key: K): Partial<Slices[K]>;
  getData<Key extends string>(key: Computed<Key>): Message;
  getData(key: string): unknown {
    return this._dataList[key] || {};
  }

  clearData(key: string): void {
    delete this._dataList[key];
  }

  cleanAppointStore(key: string): void {
    this.clearData(key);
  }

  /** Drops the state of the role that signed out; listeners and message tables stay. */
  resetStore(): void {
    this._dataList = {};
    this._delayProto = {};
    this._delayData = {};
  }

  // ---- messages

  /** How many came: as long as it stays, so does the state. */
  messages = 0;

  /** Merges a message into its slices, then tells its listeners, unless its delivery is held. */
  dispatchData(id: number, message: Message): void {
    this.messages++;
    this.storeData(id, message);
    const name = this._protoNames[id];
    if (this._delayProto[id]) {
      this._delayData[id] ??= [];
      this._delayData[id].push([name, message]);
      return;
    }
    this._callListeners(name, message);
  }

  private storeData(id: number, message: Message): void {
    const keys = this._dataKeys[id];
    if (!keys) return;
    const reduce = this.getDealFunc(id);
    for (const key of keys) {
      const slice = reduce ? reduce(this.getData(key) as never, message as never, key) : message;
      if (slice !== null && slice !== undefined) this._dataList[key] = slice;
    }
  }

  getProDealJs(model: string) {
    return RduLists[model] ?? false;
  }

  getDealFunc(id: number) {
    return RduLists[this._protoModels[id]]?.[this._protoNames[id]] ?? false;
  }

  /** Keeps a message from its listeners; the slices still follow. */
  delayProtoDispatch(id: number): void {
    this._delayProto[id] = true;
  }

  resetProtoDispatch(id: number): void {
    delete this._delayProto[id];
    const held = this._delayData[id] ?? [];
    delete this._delayData[id];
    for (const [name, message] of held) this._callListeners(name, message);
  }

  // ---- listeners

  addStateLister<K extends keyof Replies>(listener: (message: Replies[K]) => void, name: K): ListenerHandle;
  addStateLister(listener: Listener, name: Event): ListenerHandle;
  addStateLister(listener: Listener, name: Event): ListenerHandle {
    if (typeof name !== 'string') throw new Error('Expected actionType to be a string.');
    if (typeof listener !== 'function') throw new Error('Expected listener to be a function.');
    this._stateListeners[name] ??= { uid: -1, data: new Map() };
    const table = this._stateListeners[name];
    table.data.set(++table.uid, listener);
    return { type: name, index: table.uid };
  }

  removeStateLister(handle: ListenerHandle): void {
    if (typeof handle !== 'object' || !handle) throw new Error('Expected lisHandler to be a object.');
    this._stateListeners[handle.type]?.data.delete(handle.index);
  }

  dispatchEvent(name: string, argument?: unknown): void {
    this._callListeners(name, argument);
  }

  /** Raises an event of the client's own. */
  triggerDesignListener(name: Event, argument?: unknown): void {
    this._callListeners(name, argument);
  }

  private _callListeners(name: string, argument: unknown): void {
    const table = this._stateListeners[name];
    if (!table) return;
    const last = table.uid;
    table.data.forEach((listener, index) => {
      if (index <= last) engine.attempt(() => listener(argument as never), `listener of ${name}`);
    });
  }

  // ---- requests

  /** Holds back activity requests, all but the list of activities, until the configurations are there. */
  checkActiveProto(pairs: readonly RequestPair[]): RequestPair[] {
    globalThis.ActProtoDatas = [];
    return pairs.filter(pair => {
      const [descriptor] = pair;
      if (!descriptor) return false;
      if (this._protoModels[descriptor.id] !== 'Activity') return true;
      if (this._protoNames[descriptor.id] === 'MsgActListReq') return true;
      ActProtoDatas.push(pair);
      return false;
    });
  }

  /** Drops the requests of closed functions and notes the functions whose requests go out. */
  getOpenProto(pairs: readonly RequestPair[]): RequestPair[] {
    return pairs.filter(([descriptor]) => {
      const btnId = descriptor?.btnId;
      if (!btnId) return true;
      const open = kivra.DataMgr.getDataInst('Role')?.getButtonOpenOrClose(btnId);
      if (open) reqProtoIds[btnId] = true;
      return open;
    });
  }

  requestByProtoId(id: number): void {
    const models = Proto_MAP as unknown as Record<string, Record<string, Descriptor> | undefined>;
    const descriptor = models[this._protoModels[id]]?.[this._protoNames[id]];
    if (descriptor) kivra.Net.request(descriptor);
  }
}
