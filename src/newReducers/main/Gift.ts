import type { Gift as Messages, Slices } from '../../../content/made/messages';
import { dataOf } from '../../helpers/data';
import type { Reducers } from '../../newReducer';
import { change, copy } from '../shared/slices';

/** The local world sends none of this. */
export const Gift: Reducers<'Gift'> = {
  /** Whether the gift of the day is there, and whether it was taken. */
  MsgGetDailyGiftRsp: (gift: Slices['DailyInfo'], _message) => change(gift, { list: [gift.list?.[0] ?? 0, 1] }),

  MsgGetLevelGiftRewardRsp(gifts: { list?: Messages.LevelGift[] }, { list: [gift] = [] }) {
    gifts.list ??= [];
    const known = dataOf(gifts.list, 'id', gift?.id);
    if (known) copy(...(Object.keys(known) as (keyof Messages.LevelGift)[]))(known, gift);
    else if (gift && !gifts.list.length) gifts.list.push(gift);
    return gifts;
  },
};
