/*
 * Supplies sample data for the welfare views: messages for the pages, rows for the units.
 * `welfare` is one set of replies that the pages share, and `opened` dispatches a message that
 * this set does not hold. The rows are built from common pieces, with the status varied so that
 * each state of a unit can be seen.
 */
import type { Replies } from '../../../../content/made/messages';
import { ACTIVITY, BUTTON, CURRENCY, ITEM } from '../../../../content/names';
import { ownRole, running, type Samples } from '../../dev/kit/sample';

const tab = { name: '每日签到', cfgBtn: { id: BUTTON.welfare, icon: 'welfare' }, clickBack() {} };
/**
 * `canSign` decides whether the day stands in its own `signList`. `signDay(5, 0, false)` is a
 * missed day that can no longer be made up, `signDay(2, 0)` one that can.
 */
const signDay = (day: number, status: number, canSign = true) => ({
  day,
  status,
  count: 0,
  month: 1,
  supDays: 0,
  signList: canSign ? [day] : [],
  reward: [{ type: 'Item', id: 1000 + day, count: 40 }],
});

/** Nine days into a month. */
const welfare: Partial<Replies> = {
  ...ownRole,
  ...running(ACTIVITY.signIn, ACTIVITY.online, ACTIVITY.sevenDays, ACTIVITY.sevenSigns),
  MsgMainPassLvUpdate: { passLv: 127 },
  MsgSignInfoRsp: {
    count: 7,
    month: 1,
    supSign: 1,
    awdStatus: Array.from({ length: 30 }, (_, day) => (day === 8 ? 1 : day > 8 || day === 4 ? 0 : 2)),
  },
  MsgSevenLoginInfoUpdate: { awdStatus: [2, 2, 1, 0, 0, 0, 0] },
  MsgGetTaskCompletedRsp: { taskId: [200205] },
  MsgTaskListRsp: {
    list: [
      { id: 200101, value: 5 },
      { id: 200206, value: 87 },
      { id: 200301, value: 2 },
    ],
  },
};

const reward = [
  { type: 'Item', id: CURRENCY.coin, count: 20_000 },
  { type: 'Item', id: ITEM.rankPill, count: 10 },
];
/**
 * Status and times are left out, as the rows below add them to this base.
 */
const onlineRow = { actId: ACTIVITY.online, reward, name: '在线奖励二', showType: 3, click() {} };
/**
 * Three of three days are reached whatever status a row adds, so the count does not vary with the
 * state.
 */
const dayRow = { ...onlineRow, name: '登录第三天', allNum: 3, needNum: 3 };

const sevenDays = { reward: { id: ITEM.recruitOrder, count: 3 }, dayNum: 3 };

export const samples: Samples = {
  active_sevenday_sys: {
    messages: welfare,
    // The same seven statuses as in `MsgSevenLoginInfoUpdate`, but under the message of another
    // event.
    opened: () =>
      kivra.NewStore.dispatchData(Proto_MAP.Activity.MsgSevenSignInfoRsp.id, { awdStatus: [2, 2, 1, 0, 0, 0, 0] }),
  },
  active_sevenday_unit: { rows: [2, 1, 0].map(state => ({ ...sevenDays, state })) },
  active_lastday_unit: { rows: [{ ...sevenDays, state: 0 }] },
  welfare_base_sys: { messages: welfare },
  welfare_group_unit: { rows: [tab, tab] },
  sign_sys: { messages: welfare },
  task_day_sys: {
    messages: welfare,
    // Here a status is wrapped in an object, unlike the plain numbers of the login messages. From
    // `time` the page takes a beginning 1104 seconds ago, which reads as 18 whole minutes.
    opened: () => {
      const awdStatus = [2, 1, 0, 0, 0].map(status => ({ status }));
      kivra.NewStore.dispatchData(Proto_MAP.Activity.MsgOnLineInfoRsp.id, { time: 1104, awdStatus });
    },
  },
  task_every_sys: { messages: welfare },
  task_achieve_sys: { messages: welfare },
  main_welfare_unit: { rows: [2, 1, 0].map(status => ({ ...onlineRow, status, needNum: 1800, onlineTime: 1104 })) },
  welfare_day_unit: { rows: [2, 1, 0].map(status => ({ ...dayRow, status })) },
  welfare_feat_unit: { rows: [{ id: 200101, finished: false, canGet: true, click() {} }] },
  main_sign_unit: { rows: [signDay(1, 2), signDay(2, 0), signDay(3, 1), signDay(5, 0, false)] },
};
