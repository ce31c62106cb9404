/*
 * Turns payment messages of activities into changes of their slices: purchases, payment info,
 * reward states, packs of the week and the fund. Handlers change the slice in place and return it,
 * apart from those made by keepIn, which return a new object, and the two claims that return
 * nothing because they only alter a nested list. A claim for which no info was kept before does
 * nothing. Purchases, packs and fund rewards are matched by id or key, plain states by positions
 * that count from 1.
 */
import type { Slices } from '../../../../content/made/messages';
import { TAKEN } from '../../../global/rewards';
import { dataOf, isAlike } from '../../../helpers/data';
import type { Reducers } from '../../../newReducer';
import { changeRecord } from '../../shared/lists';
import { change, copy, filled, keepIn } from '../../shared/slices';
import { setStates } from './states';

/** What a change of the purchases asks for. */
const ADD = 1;
/**
 * Here 2 removes and 3 changes, the other way round than in Opt of the shared lists, so the two
 * sets of codes cannot stand in for each other.
 */
const REMOVE = 2;
const CHANGE = 3;

/** Rewards of the fund that levels earn; all others ask for buyers. */
const BY_LEVEL = 1;

/** What payments bring. */
export const recharge: Reducers<'Activity'> = {
  MsgDoubleRechargeUpdate(purchases: Slices['DoubleRecharge'], { opt, list = [] }) {
    purchases.list ??= [];
    for (const purchase of list) {
      if (opt === ADD) purchases.list.push(purchase);
      // A known purchase keeps the fields that the message leaves out; an unknown id adds nothing.
      if (opt === CHANGE) changeRecord(purchases.list, purchase, 'id');
      // Only the first match goes: with ids 1, 1, 2, removing 1 leaves 1, 2. Other codes get -1,
      // so nothing is cut out.
      const place = opt === REMOVE ? purchases.list.findIndex(({ id }) => isAlike(id, purchase.id)) : -1;
      if (place >= 0) purchases.list.splice(place, 1);
    }
    return purchases;
  },

  MsgNewRechargeInfoRsp: keepIn('rechargeInfo'),

  MsgGetNewRechargeRwdRsp({ rechargeInfo }: Partial<Slices['newRechargeInfo']>, { result, pos }) {
    if (result && rechargeInfo?.status) rechargeInfo.status[pos - 1] = TAKEN;
  },

  MsgDailyRechargeInfoUpdate: (payments: Slices['dRechargeUpInfo'], message) =>
    change(payments, { [message.actId]: message }),

  MsgDailyRechargeUpdate(payments: Slices['dRechargeUpInfo'], { awdStatus, ...fields }) {
    payments[fields.actId] ??= {} as (typeof payments)[number];
    // The states are kept out of these fields, as their pairs of position and status would
    // overwrite the list of plain numbers.
    const own = change(payments[fields.actId], fields);
    own.awdStatus ??= [];
    setStates(own.awdStatus, awdStatus);
    return payments;
  },

  MsgLinkRechargeAwdRsp: copy('awdStatus'),

  MsgLinkRechargeUpdate(link: Slices['lRechargeUpInfo'], { awdStatus, ...fields }) {
    link.awdStatus ??= [];
    setStates(link.awdStatus, awdStatus);
    return change(link, fields);
  },

  /** States without packs that they belong to come too early; so does the rest of their message. */
  MsgWeekParcelUpdate(packs: Slices['ActWeekGiftInfo'], { list, weeks }) {
    if (list && !packs.list) return packs;
    for (const { id, status } of list ?? []) changeRecord(packs.list, { id, status }, 'id');
    // A 0 for the weeks is filtered out and leaves the old number.
    return change(packs, filled({ weeks }));
  },

  MsgConsumeInfoUpdate: keepIn('consumeInfo'),

  MsgGetConsumeRwdRsp({ consumeInfo }: Partial<Slices['consumeInfo']>, { result, pos }) {
    if (result && consumeInfo?.awdStatus) consumeInfo.awdStatus[pos - 1] = TAKEN;
  },

  MsgFundDataUpdate(fund: Slices['FundInfo'], { lvRwd = [], numberRwd = [], ...fields }) {
    fund.lvRwd ??= [];
    fund.numberRwd ??= [];
    for (const reward of lvRwd) changeRecord(fund.lvRwd, reward, 'key');
    for (const reward of numberRwd) changeRecord(fund.numberRwd, reward, 'key');
    return change(fund, fields);
  },

  MsgGetFundRwdRsp(fund: Slices['FundInfo'], { type, pos }) {
    const reward = dataOf(type === BY_LEVEL ? fund.lvRwd : fund.numberRwd, 'key', pos);
    if (reward) reward.status = TAKEN;
    return fund;
  },

  MsgLoopRechargeUpdate(loop: Slices['LoopDayRecharge'], { awdStatus = [], ...fields }) {
    loop.awdStatus ??= [];
    for (const reward of awdStatus) changeRecord(loop.awdStatus, reward, 'key');
    return change(loop, fields);
  },

  MsgLoopRechargeRwdRsp: copy('awdStatus'),
};
