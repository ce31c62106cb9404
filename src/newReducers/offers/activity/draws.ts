/*
 * Keeps the state of draws, exchanges and prize choices. Most messages copy the named fields into
 * a slice or merge as a whole; the choice of prizes is reshaped first, and collected items are
 * changed one by one.
 */
import type { Activity as Messages, Slices } from '../../../../content/made/messages';
import type { Reducers } from '../../../newReducer';
import { changeList, Opt } from '../../shared/lists';
import { change, copy, filled, merge } from '../../shared/slices';

type Choice = Slices['ChoiceData'];

/** Each prize with its state. */
function choose(choice: Choice, { status, count, rewardList = [] }: Messages.MsgUpdataChoiceRsp) {
  // Only the first reward of an entry is kept, flattened beside its status. The status comes last
  // so that it wins over a field of that name in the reward; an entry without rewards keeps its
  // status alone.
  const prizes = rewardList.map(({ reward = [], status }) => ({ ...reward[0], status }));
  return change(choice, { status, count, rewardList: prizes });
}

/** Draws and exchanges. */
export const draws: Reducers<'Activity'> = {
  MsgCorpsDrawInfoRsp: merge,

  UpdateCollectItem(collection: Slices['CollectInfo'], { awdStatus = [], serStatus = [] }) {
    // Entries are found by key. With no list in the slice, the change goes to a throwaway array
    // and is lost.
    for (const each of awdStatus) changeList(collection.awdStatus ?? [], Opt.REPLACE, each, 'key');
    for (const each of serStatus) changeList(collection.serStatus ?? [], Opt.REPLACE, each, 'key');
    return collection;
  },

  MsgCollectBoxRwdRsp: copy('serStatus'),

  MsgRuyiInfoRsp: merge,
  MsgUpdateRuyiRsp: copy('rwdList', 'rwdStatus', 'lucknum'),
  MsgRefreshRwdRsp: copy('rwdList'),
  MsgLuckRuyiRwdRsp: copy('rwdStatus'),

  MsgNewLuckRwdRsp: copy('times', 'costCount', 'free', 'rwdStatus'),
  MsgUpdateLuckRwdRsp: copy('rwdStatus'),
  MsgUpdateLuckFreeRsp: copy('free'),
  MsgUpdateLuckCountRsp: (luck: Slices['LuckyInfo'], { count, costCount }) =>
    change(luck, { count, ...filled({ costCount }) }),

  MsgDrawHeroRwdRsp: copy('rwdStatus'),

  MsgNextTurnCardRsp: copy('turnCard', 'eventList'),

  // With a reward list the message must take the same shape as an update. Without one, choose
  // would set the prizes to an empty list, so the message is merged instead.
  MsgChoiceRwdInfoRsp: (choice: Choice, message) =>
    message.rewardList ? choose(choice, message) : merge(choice, message),
  MsgUpdataChoiceRsp: choose,
};
