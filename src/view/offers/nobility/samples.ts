/*
 * Made-up state for the nobility views, of a role that stands at level 12 and has not bought the
 * paid track. The page and both popups share the same messages. The task rows are made from the
 * daily tasks of those messages, so the single rows and the page show the same numbers.
 */
import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY, ITEM } from '../../../../content/names';
import { ownRole, running, type Samples } from '../../dev/kit/sample';

const LEVELS = Array.from({ length: 50 }, (_, place) => place + 1);
const LEVEL = 12;
/** Numbers of the rules of the first level on each track, and of the first task. */
const [FREE, PAID, TASK] = [3, 53, 106];

/**
 * Level 11 gives 2, level 12 gives 1 and level 13 gives 0.
 */
const stateOf = (lv: number) => (lv < LEVEL ? 2 : Number(lv === LEVEL));
/**
 * Keys and types run on across the three lists: five daily tasks take the types 1 to 5 and the
 * keys 106 to 110, so the first weekly one, with type 6, gets 106 + 6 + 0 - 1 = 111.
 */
const tasks = (type: number, ...entries: [goal: number, done: number, status: number][]): Activity.OrderTask[] =>
  entries.map(([cond, speed, status], place) => ({
    key: TASK + type + place - 1,
    type: type + place,
    cond,
    speed,
    status,
  }));

const messages = {
  ...ownRole,
  ...running(ACTIVITY.nobility),
  MsgGeneralUpdate: {
    exp: 1220,
    buy: 0,
    lvBuy: [2, 1, 0],
    rwdStatus: LEVELS.map(lv => ({ lv, key: FREE + lv - 1, status: stateOf(lv) })),
    buyStatus: LEVELS.map(lv => ({ lv, key: PAID + lv - 1, status: 0 })),
    dailyTask: tasks(1, [6, 6, 1], [5, 2, 0], [3, 0, 0], [2, 2, 2], [4, 2, 0]),
    weekTask: tasks(6, [7, 7, 2], [10, 6, 0]),
    monthTask: tasks(11, [20, 15, 0], [30, 30, 1]),
  },
};

/**
 * The key fits the numbering above: 53 + 50 - 1 = 102.
 */
const level = { isBuy: 0, buyData: { lv: 50, key: 102, status: 0 } };
const reward = (...ids: number[]) => ({ reward: ids.map(id => ({ type: 'Item', id, count: 20 })) });

export const samples: Samples = {
  actGeneral_sys: { messages },
  actGeneral_unit: {
    rows: [0, 1, 2].map(status => ({
      ...level,
      rwdData: { lv: 50, key: 52, status },
      actCfg: reward(ITEM.zhugeLiangToken, ITEM.legionPacket, ITEM.insightCoin),
      cfgBuyData: reward(ITEM.recruitOrder, ITEM.eliteOrder),
    })),
  },
  actGeneral2_unit: {
    rows: messages.MsgGeneralUpdate.dailyTask.map(task => ({
      ...task,
      proType: 1,
      extraReward: [{ type: 'item', value: '1019:1' }],
      leave() {},
    })),
  },
  actGeneral_pop: { messages },
  actGeneral2_pop: { messages },
};
