import { getRealNameTipsData } from '../../helpers/play_time';
import { getGoldAtPayId, getPriceAtPayId, getRealNameBuy } from '../../helpers/things/prices';
import { nativeBridge } from '../../lib/host';
import { hostPage } from './host_page';

/** A row of `recharge` that is to be bought, and who waits for the end. */
export interface Purchase {
  payId: number;
  /** What the server has to know besides: a choice of the player. */
  args?: number;
  succ?: (answer?: unknown) => void;
  fail?: (answer?: unknown) => void;
}

const RECHARGE = 6;
const TEST_GOLD = 10;
const CLOSED = '当前无法充值';

let pending: Purchase | undefined;
/** The server books it unpaid: its own word says whether it did. */
let isBookedOnly = false;

/** Buys something for real money. Whatever was still to be paid is forgotten. */
export function requestRecharge(pay: number | Purchase, args?: number): void {
  const { ViewMgr, Game } = kivra;
  const purchase = typeof pay === 'object' ? pay : { payId: pay, args };
  const price = getPriceAtPayId(purchase.payId);
  pending = undefined;
  if (globalThis.RechargeClose) {
    ViewMgr.showAlert({ describe: globalThis.RechargeCloseTips });
    return;
  }
  if (!price) {
    console.error('err: recharge ID error, id =', purchase.payId);
    return;
  }
  const cost = Math.floor(Number(price));
  const str = getRealNameBuy(cost);
  if (str) {
    ViewMgr.showRealNamePop({ ...getRealNameTipsData(), str });
    return;
  }
  const { succ, fail } = purchase;
  pending = { ...purchase, succ: succ && Game.thisLogin(succ), fail: fail && Game.thisLogin(fail) };
  globalThis.CurPayCost = cost;
  take(pending);
}

function take(purchase: Purchase): void {
  const { SdkMgr, ViewMgr } = kivra;
  const page = hostPage();
  isBookedOnly = !nativeBridge() && !page.pay;
  if (nativeBridge()) SdkMgr.callNativeMethod('pay', recordOf(purchase));
  else if (page.pay) page.pay(recordOf(purchase), answer => answered(purchase, answer));
  else if (globalThis.FreePurchases) askServer(purchase);
  else {
    ViewMgr.showTips(CLOSED);
    vornPayFailed();
  }
}

function answered(purchase: Purchase, answer?: { result?: unknown }): void {
  // the role's data tell what came of one that was replaced
  if (purchase !== pending) globalThis.RechargeSuccess = true;
  else if (answer?.result) vornPaySuccess(answer);
  else vornPayFailed(answer);
}

function recordOf({ payId, args }: Purchase) {
  const { SdkMgr } = kivra;
  const gold = getGoldAtPayId(payId);
  const paid = globalThis.SdkPayTest ? TEST_GOLD : Math.floor(Number(gold));
  const facts = { rechargeid: String(payId), paycount: String(gold ? paid : 1), args: String(args || 0) };
  return SdkMgr.getRoleInfoArr({ ...SdkMgr.getRoleInfo(), ...facts }, RECHARGE);
}

function askServer({ payId, args }: Purchase): void {
  kivra.Net.request(Proto_MAP.Activity.MsgRechargeReq, { id: payId, choice: args });
}

/** The server tells of every purchase that it has booked, and why it does not book one. */
export function hearOfPurchases(): void {
  const { NewStore } = kivra;
  NewStore.addStateLister(({ id }) => {
    if (id === pending?.payId) vornPaySuccess();
    else globalThis.RechargeSuccess = true;
  }, 'MsgRechargeRsp');
  NewStore.addStateLister(() => {
    if (isBookedOnly && pending) vornPayFailed();
  }, 'MsgError');
}

export function vornPaySuccess(answer?: unknown): void {
  // the role's data are asked for anew
  globalThis.RechargeSuccess = true;
  const limit = globalThis.GameLimit;
  if (limit) limit.AllPay = (limit.AllPay || 0) + CurPayCost;
  end()?.succ?.(answer);
}

export function vornPayFailed(answer?: unknown): void {
  end()?.fail?.(answer);
}

function end(): Purchase | undefined {
  const purchase = pending;
  pending = undefined;
  globalThis.CurPayCost = 0;
  return purchase;
}
