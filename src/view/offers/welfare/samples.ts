import type { Replies } from '../../../../content/made/messages';
import type { Samples } from '../../dev/kit/sample';
import { ownRole } from '../../dev/kit/sample';

const tab = { name: '每日签到', cfgBtn: { id: 1044, icon: 'welfare' }, clickBack() {} };
const signDay = (day: number, status: number, canSign = true) => ({
  ...{ day, status, count: 0, month: 1, supDays: 0, signList: canSign ? [day] : [] },
  reward: [{ type: 'Item', id: 1000 + day, count: 40 }],
});

/** Nine days into a month. */
const activities = [10079, 10077, 10072, 10201].map(actId => {
  const [start, end] = [1, 4_000_000_000];
  const windows = { openTimeS: start, openTimeE: end, showTimeS: start, showTimeE: end };
  return { uid: `${actId}-1`, actId, ...windows, timeType: 1 };
});
const welfare: Partial<Replies> = {
  ...ownRole,
  MsgActListRsp: { list: activities },
  MsgMainPassLvUpdate: { passLv: 127 },
  MsgSignInfoRsp: {
    ...{ count: 7, month: 1, supSign: 1 },
    awdStatus: Array.from({ length: 30 }, (_, day) => (day === 8 ? 1 : day > 8 || day === 4 ? 0 : 2)),
  },
};

export const samples: Samples = {
  welfare_base_sys: { messages: welfare },
  welfare_group_unit: { rows: [tab, tab] },
  welfare_page_unit: { rows: [tab, tab] },
  sign_sys: { messages: welfare },
  main_sign_unit: { rows: [signDay(1, 2), signDay(2, 0), signDay(3, 1), signDay(5, 0, false)] },
};
