/*
 * Updates the slices of sign-ins, time online, monthly cards and the general's order in place.
 * Responses and updates of the same kind share one handler, so both must bring their data in the
 * same form.
 */
import type { Activity as Messages, Slices } from '../../../../content/made/messages';
import { TAKEN } from '../../../global/rewards';
import type { Reducers } from '../../../newReducer';
import { changeList, Opt } from '../../shared/lists';
import { change, copy, filled } from '../../shared/slices';
import { setStates } from './states';

type Order = Slices['ActGenInfo'];

const MONTH = 1;
const FOREVER = 2;

function changeSigns(days: Slices['dayInfo'], { awdStatus, ...counts }: Messages.MsgSignRwdUpdate) {
  // States that come before the list exists are dropped, while the counts are still taken over.
  if (days.awdStatus) setStates(days.awdStatus, awdStatus);
  return change(days, counts);
}

/** Entries take the places of those with their keys, in the lists that the message names. */
function changeOrder(order: Order, { list = [], ...rest }: Messages.GeneralUpdateByType) {
  for (const { type, value = [] } of list) {
    const known = (order as unknown as Record<string, Messages.OrderEntry[] | undefined>)[type];
    // For a list that the order lacks, the entry meets an empty array that nobody keeps; as
    // replacing adds nothing, entries with unknown keys vanish as well.
    for (const entry of value) changeList(known ?? [], Opt.REPLACE, entry, 'key');
  }
  // Fields of 0 are left out: after an exp of 5, an exp of 0 keeps the 5.
  return change(order, filled(rest));
}

/** Rewards for being there, and for what is done every day. */
export const welfare: Reducers<'Activity'> = {
  MsgSignRwdRsp: changeSigns,
  MsgSignRwdUpdate: changeSigns,

  MsgOnLineRwdRsp: copy('awdStatus'),
  MsgOnceOnLineRwdRsp: (online: Slices['OnceLineInfo'], { awdStatus }) => change(online, { time: 0, awdStatus }),

  MsgMonthRunRsp: copy('expired'),
  MsgMonthCardRwdRsp: (cards: Slices['monthInfo'], { type }) =>
    change(cards, { ...(type === MONTH && { monStatus: TAKEN }), ...(type === FOREVER && { superStatus: TAKEN }) }),

  GeneralRwdUpdate: changeOrder,
  GeneralUpdateByType: changeOrder,
};
