/*
 * Adds bought tries to the daily dungeons.
 */
import type { Slices } from '../../../content/made/messages';
import { dataOf } from '../../helpers/data';
import type { Reducers } from '../../newReducer';

/** Tries a day that nobody has told of. */
const TRIES = 2;

/** The daily dungeons. */
export const DailyPass: Reducers<'DailyPass'> = {
  MsgDailyPassBuyCountRsp(dungeons: Slices['DailyCopy'], { type, count }) {
    // Without a type there is no dungeon to find or add.
    if (!type) return dungeons;
    dungeons.list ??= [];
    // One bought try turns 0 into 1 for a listed dungeon; one not listed yet begins with 2 + 1 =
    // 3.
    const dungeon = dataOf(dungeons.list, 'type', type);
    if (dungeon) dungeon.count += count;
    else dungeons.list.push({ type, count: TRIES + count, lv: 1, win: false });
    return dungeons;
  },
};
