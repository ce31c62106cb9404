/*
 * Sample replies and rows for the list of daily dungeons and its cards.
 */
import type { Replies } from '../../../../content/made/messages';
import { farStage, ownRole, type Samples } from '../../dev/kit/sample';

/**
 * Between them the six have 2, 1 and 0 tries left, both won and not won.
 */
const messages: Partial<Replies> = {
  ...ownRole,
  ...farStage,
  MsgDailyPassRsp: {
    list: [
      { type: 1, lv: 12, count: 2, win: true },
      { type: 2, lv: 12, count: 1, win: true },
      { type: 3, lv: 6, count: 2, win: false },
      { type: 4, lv: 12, count: 0, win: true },
      { type: 5, lv: 4, count: 2, win: false },
      { type: 6, lv: 5, count: 2, win: false },
    ],
  },
};

/**
 * The first single card has no table row, so its condition is 0; the second has no server data and
 * so shows full tries.
 */
export const samples: Samples = {
  daily_copy_sys: { messages },
  daily_copy_unit: {
    messages,
    rows: [
      { type: 1, lv: 12, dailyData: { type: 1, lv: 12, count: 1, win: true } },
      { type: 6, lv: 5, dailyCfg: { type: 6, lv: 5, condition: 130 } },
    ],
  },
};
