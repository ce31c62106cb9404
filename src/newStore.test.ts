/*
 * Tests the store by itself with small tables of models, names and slice keys in place of the real
 * ones. Messages enter through dispatchData, which updates the slices first and calls the
 * listeners after; the tests read both sides, the slices with getData and the calls through a
 * shared log. The later tests cover the numbering of listeners, held messages and the filters for
 * requests.
 */
import { beforeEach, expect, it } from 'vitest';
import type { Descriptor } from '../content/made/messages';
import { fakeKivra } from '../test/fake_kivra';
import { RduLists } from './newReducer';
import { NewStore } from './newStore';

const BATTLE_REWARD = 4024;
const names = {
  1: 'MsgRoleDataRsp',
  2: 'MsgRawRsp',
  3: 'MsgTickRsp',
  4: 'MsgActListReq',
  5: 'MsgSignReq',
  [BATTLE_REWARD]: 'MsgRewardUpdate',
};
const models = { 1: 'Role', 2: 'Role', 3: 'Role', 4: 'Activity', 5: 'Activity', [BATTLE_REWARD]: 'Bag' };
/**
 * A message may feed two slices, split at the comma, or none: message 3 reaches its listeners
 * alone.
 */
const keys = { 1: 'roleInfo,taskInfo', 2: 'FundInfo,EndLess', 3: undefined, [BATTLE_REWARD]: 'getRwdList' };

let store: NewStore;
let log: unknown[];

beforeEach(() => {
  log = [];
  store = new NewStore();
  store.initStore(models, names, keys);
  // Replaces the whole Role model, so MsgRawRsp has no reducer and is stored as it came. The one
  // reducer returns undefined for taskInfo, which leaves that slice unset.
  RduLists.Role = {
    MsgRoleDataRsp: (old: object, message: { lv?: number }, key: string) =>
      key === 'roleInfo' && message.lv ? { ...old, lv: message.lv } : undefined,
  };
});

it('merges a message through its reducer, once a key, or keeps it as it is, then tells its listeners', () => {
  store.addStateLister(message => log.push(message, store.getData('roleInfo')), 'MsgRoleDataRsp');
  store.dispatchData(1, { lv: 3 });
  expect(log).toEqual([{ lv: 3 }, { lv: 3 }]);
  expect(store.getData('taskInfo')).toEqual({});
  // An unset slice gives a new record at each call, so writing into one does not reach the store.
  expect(store.getData('taskInfo')).not.toBe(store.getData('taskInfo'));
  const raw = { a: 0 };
  store.dispatchData(2, raw);
  expect([store.getData('FundInfo'), store.getData('EndLess')]).toEqual([raw, raw]);
  store.addStateLister(() => log.push('loose'), 'MsgTickRsp');
  store.dispatchData(3, {});
  expect(log.at(-1)).toBe('loose');
});

it('numbers listeners for ever, calls them in that order and skips one that was removed before its turn', () => {
  const add = (name: string) => store.addStateLister(() => log.push(name), 'openChat');
  const [, second] = [add('a'), add('b'), add('c')];
  store.removeStateLister(second);
  // The removed listener had index 1, and its number is not given again: after 0, 1 and 2 comes 3.
  expect(add('d').index).toBe(3);
  store.triggerDesignListener('openChat');
  expect(log.splice(0)).toEqual(['a', 'c', 'd']);
  const last = add('last');
  // The first listener removes 'last' before the third one raises openChat, so the log has a, c
  // and d after 'kept', but not 'last'.
  store.addStateLister(() => store.removeStateLister(last), 'NetReconnected');
  store.addStateLister(() => log.push('kept'), 'NetReconnected');
  store.addStateLister(() => store.triggerDesignListener('openChat'), 'NetReconnected');
  store.triggerDesignListener('NetReconnected');
  expect(log).toEqual(['kept', 'a', 'c', 'd']);
  expect(() => store.addStateLister(() => {}, 5 as never)).toThrow('Expected actionType to be a string.');
  expect(() => store.addStateLister(undefined as never, 'openChat')).toThrow('Expected listener to be a function.');
  expect(() => store.removeStateLister(undefined as never)).toThrow('Expected lisHandler to be a object.');
});

it('holds a message from its listeners, but not from the slices, until it is released or the store reset', () => {
  store.addStateLister((message: { n: number }) => log.push(message.n), 'MsgRewardUpdate');
  store.delayProtoDispatch(BATTLE_REWARD);
  store.dispatchData(BATTLE_REWARD, { n: 1 });
  store.dispatchData(BATTLE_REWARD, { n: 2 });
  // While the message is held, the slice already shows the second one and the log is still empty.
  expect([log, store.getData('getRwdList')]).toEqual([[], { n: 2 }]);
  store.resetProtoDispatch(BATTLE_REWARD);
  expect(log).toEqual([1, 2]);
  store.delayProtoDispatch(BATTLE_REWARD);
  store.dispatchData(BATTLE_REWARD, { n: 3 });
  // Drops message 3 together with the hold, so the release after it delivers nothing and message 4
  // arrives directly.
  store.resetStore();
  store.resetProtoDispatch(BATTLE_REWARD);
  store.dispatchData(BATTLE_REWARD, { n: 4 });
  expect(log).toEqual([1, 2, 4]);
});

it('holds back activity requests and drops those of closed functions', () => {
  const pair = (id: number, btnId?: number) => [{ id, btnId } as Descriptor] as const;
  const [list, sign, role] = [pair(4), pair(5), pair(1)];
  // The list of activities passes although its model is Activity, the sign request waits in
  // ActProtoDatas, and a pair without a descriptor is dropped.
  expect(store.checkActiveProto([list, sign, [undefined], role])).toEqual([list, role]);
  expect(ActProtoDatas).toEqual([sign]);
  globalThis.reqProtoIds = {};
  const role7 = { getButtonOpenOrClose: (id: number) => id === 7 };
  fakeKivra({ DataMgr: { getDataInst: () => role7 } });
  // Function 7 is open and gets noted, 8 is closed and its request falls away. The request without
  // a btnId passes unasked and leaves no note.
  expect(store.getOpenProto([pair(1, 7), pair(2, 8), role])).toEqual([pair(1, 7), role]);
  expect(reqProtoIds).toEqual({ 7: true });
});
