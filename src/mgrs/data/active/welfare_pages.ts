import type { Slices } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { logins } from '../../../../content/rules/activities/logins';
import { online } from '../../../../content/rules/activities/online';
import { signIn } from '../../../../content/rules/activities/sign_in';
import { deepCopyObj } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import type { ActivityConfig } from './activity_configs';
import { ruleOf, rulesOf } from './rules';

const MOST_DAYS = 30;
/** Names of the first rewards, in `i18n`. */
const [ONLINE_NAME, SEVEN_DAYS_NAME] = [1001186, 1001193];
/** How the rows of a page look. */
const [BY_TIME, BY_DAY] = [3, 4];

export const getSignData = (): Partial<Slices['dayInfo']> => deepCopyObj(kivra.NewStore.getData('dayInfo'));
export const getOnline = (): Partial<Slices['onlineInfo']> => deepCopyObj(kivra.NewStore.getData('onlineInfo'));
export const getEvent = (): Partial<Slices['SevenDay']> => deepCopyObj(kivra.NewStore.getData('SevenDay'));

// ---- signing in

/** A day of the month. `signList` has the days that a tap would sign. */
export interface SignDay extends Partial<ActivityConfig> {
  day: number;
  status: number;
  count: number;
  month: number;
  supDays: number;
  signList: number[];
}

/** The days of this month with their rewards. */
export function setEveryDay(): SignDay[] {
  const { data: rules } = kivra.DataMgr.getDataInst('Active').getActCacheCfgsById(ACTIVITY.signIn);
  if (!rules) return [];
  const { awdStatus = [], month = 0, count = 0, supSign = 0 } = getSignData();
  const keyOf = rulesByDay(month);
  const days: SignDay[] = awdStatus.slice(0, MOST_DAYS).map((status, place) => {
    const day = place + 1;
    return { day, status, count, month, supDays: 0, signList: [], ...rules[keyOf(day) - 1] };
  });
  // on the 31st all of them are
  let isBefore = awdStatus.slice(MOST_DAYS).some(Boolean);
  let left = supSign;
  // the last missed days are made up for first
  for (const each of days.toReversed()) {
    if (each.status) isBefore = true;
    else if (!isBefore || left-- <= 0) continue;
    each.signList = [each.day];
  }
  return days;
}

/** Tells the key of a day's rule: special days have a reward of the month, or else the everyday one. */
function rulesByDay(month: number): (day: number) => number {
  const { days = [] } = ruleOf(ACTIVITY.signIn, signIn.special);
  const special = rulesOf(ACTIVITY.signIn, signIn.ofMonth).filter(
    rule => rule.month === month && days.includes(rule.day) && rule.reward?.length,
  );
  const all = [...special, ...rulesOf(ACTIVITY.signIn, signIn.everyday)];
  return day => all.find(rule => rule.day === day)?.key ?? 0;
}

// ---- time and days in the game

/** What time online and the first seven days bring. */
export interface WelfareRow {
  actId: number;
  reward: ActivityConfig['reward'];
  status: number;
  /** Seconds online, or the day. */
  needNum: number;
  /** Days that were reached. */
  allNum?: number;
  onlineTime?: number;
  showType: number;
  name: string;
  click(): void;
}

export function getonlineData(): WelfareRow[] {
  const { time = 0, awdStatus = [] } = getOnline();
  return rulesOf(ACTIVITY.online, online.reward).map(({ seconds, reward, key }, place) => ({
    actId: ACTIVITY.online,
    reward,
    status: awdStatus[place]?.status ?? 0,
    needNum: seconds,
    onlineTime: time,
    showType: BY_TIME,
    name: i18n(ONLINE_NAME + place),
    click: () => kivra.Net.request(Proto_MAP.Activity.MsgOnLineRwdReq, { pos: key }),
  }));
}

export function getSevenData(): WelfareRow[] {
  const { awdStatus = [] } = getEvent();
  const missing = awdStatus.indexOf(0);
  return rulesOf(ACTIVITY.sevenDays, logins.day).map(({ reward, key }, place) => ({
    actId: ACTIVITY.sevenDays,
    reward,
    status: awdStatus[place] ?? 0,
    needNum: place + 1,
    allNum: missing < 0 ? awdStatus.length : missing,
    showType: BY_DAY,
    name: i18n(SEVEN_DAYS_NAME + place),
    click: () => kivra.Net.request(Proto_MAP.Activity.MsgSevenLoginRwdReq, { pos: key }),
  }));
}
