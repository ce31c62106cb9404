/*
 * Runs purchases from request to end with stubbed globals and a fake `kivra`, ending them by a
 * server message, by the lack of anyone to pay, or by the callback given to the host page. `succ`
 * and `fail` count how each purchase ended. The purchase under way is kept in the tested module
 * and outlives a test, so each test starts with a request that replaces it.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import '../../global';
import { useTables } from '../../tables/config';
import { hearOfPurchases, requestRecharge } from './purchases';
import { sdk_mgr } from './sdk_mgr';

const request = vi.fn();
const succ = vi.fn();
const fail = vi.fn();
const Game = {
  logins: new Set(),
  thisLogin(call: () => void) {
    this.logins.add(call);
    return call;
  },
};
const rows = { 2: { currency: '1:30|2:60', diamonds: '5:300' }, 285: { currency: '1:6' }, 9: {} };

beforeEach(() => {
  vi.clearAllMocks();
  vi.unstubAllGlobals();
  vi.stubGlobal('Proto_MAP', { Activity: { MsgRechargeReq: 'recharge' } });
  vi.stubGlobal('FreePurchases', true);
  vi.stubGlobal('PLANTFORM', 'VOKSAL');
  useTables({ text: name => (name === 'recharge.json' ? JSON.stringify(rows) : null) });
  fakeKivra({ Game, Net: { request }, SdkMgr: new sdk_mgr() });
  // Has to follow `fakeKivra`, because it adds its listeners to the store found in `kivra` at that
  // moment.
  hearOfPurchases();
});

const hear = (name: string, message: object) => kivra.NewStore.dispatchEvent(name, message);
const calls = () => [succ, fail].map(call => call.mock.calls.length);

it('has the server book what no platform is paid for, and believes only its word', () => {
  requestRecharge({ payId: 285, args: 7, succ, fail });
  expect(request).toHaveBeenCalledExactlyOnceWith('recharge', { id: 285, choice: 7 });
  // Row 2 is not the purchase under way, so this only sets `RechargeSuccess` and calls nobody.
  hear('MsgRechargeRsp', { id: 2 });
  expect(calls()).toEqual([0, 0]);
  hear('MsgRechargeRsp', { id: 285 });
  // The purchase has already ended, so the error finds nothing pending and `fail` stays at 0.
  hear('MsgError', { errorId: 19 });
  expect([...calls(), RechargeSuccess]).toEqual([1, 0, true]);
  requestRecharge({ payId: 285, succ, fail });
  hear('MsgError', { errorId: 19 });
  expect(calls()).toEqual([1, 1]);
});

it('buys nothing without a price, or where nobody takes the money', () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  // Row 9 has no price, so the request ends before anything becomes pending.
  requestRecharge(9);
  expect(log).toHaveBeenCalledExactlyOnceWith('err: recharge ID error, id =', 9);
  vi.stubGlobal('FreePurchases', false);
  requestRecharge({ payId: 2, fail });
  expect([...calls(), request.mock.calls.length]).toEqual([0, 1, 0]);
});

it('has the host page paid, for the latest purchase only', () => {
  const pay = vi.fn();
  vi.stubGlobal('pay', pay);
  vi.stubGlobal('GameLimit', { Age: 3, AllPay: 0, OncePay: 100, MonthPay: 100 });
  requestRecharge({ payId: 285, succ, fail });
  requestRecharge(2);
  const [[, doneFirst], [record, done]] = pay.mock.calls;
  // The second request has replaced the first, so this late answer calls no `succ` and adds
  // nothing to `AllPay`, which ends at the 30 of row 2 alone.
  doneFirst({ result: true });
  expect(record).toMatchObject({ datatype: '6', rechargeid: '2', paycount: '300', args: '0' });
  done({ result: true });
  expect([...calls(), GameLimit!.AllPay, CurPayCost]).toEqual([0, 0, 30, 0]);
});
