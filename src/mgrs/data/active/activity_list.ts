import type { Activity } from '../../../../content/made/messages';
import type { ButtonsortRow } from '../../../../content/tables/main/guide.rows';
import { getOpenTime } from '../../../helpers/day_windows';
import { change13Timestamp, curSecondToTimestamp, dayOf, getCurDayAndSecond, getServTime } from '../../../helpers/time';
import { Config } from '../../../tables/config';
import { DataClass } from '../data_class';
import type { OpenWindow } from '../data_classes';

type Id = number | string;
type Row = Activity.ActRow;
type Buttons = Record<string, ButtonsortRow>;

/** Kinds of schedule: the first two keep a tab in sight, the others hide buttons that only fit the first. */
const FITTING = [1, 2];
const UNFITTING = [3, 4];

/** Between the two, in seconds or milliseconds; a missing time is never between. */
function isBetween(now: number, start: number, end: number): boolean {
  const time = change13Timestamp(now);
  return change13Timestamp(start) < time && time < change13Timestamp(end);
}

/** The second from which on other activities may be on. */
function nextChange(list: readonly Row[], now: number): number {
  const times = list.flatMap(row => [row.openTimeS, row.openTimeE, row.showTimeS, row.showTimeE]);
  const seconds = times.map(time => change13Timestamp(time) / 1000);
  // one that starts now is on a second later
  return Math.max(now + 1, Math.min(...seconds.filter(second => second >= now)));
}

/** Which activities the server runs for this role, and when. */
export abstract class ActivityList extends DataClass {
  /** By button; a missing one is closed. */
  private openButtons: Record<number, boolean> | undefined;
  /** The activity buttons by the activities behind them. */
  private buttonsByActivity = new Map<number, ButtonsortRow[]>();
  /** What the last look through the buttons was made from. */
  private seen: { buttons?: Buttons; list?: Row[]; length?: number; last?: Row } = {};
  /** The seconds, from one to before the other, for which it holds. */
  private holds = [0, 0];

  private get list(): Row[] | undefined {
    return kivra.NewStore.getData('actListInfo').actDataList?.list;
  }

  /** Of several rows of one activity the first counts. */
  getActivityTime(actId: Id): Row | undefined {
    const id = Number(actId);
    return this.list?.find(row => row.actId === id);
  }

  getActUidByActId(actId: Id): string | false {
    return this.getActivityTime(actId)?.uid ?? false;
  }

  getActIdByActUid(uid: Id): number | false {
    return this.list?.find(row => row.uid === String(uid))?.actId ?? false;
  }

  // ---- windows

  getActivityOpenTimeStart(actId: Id): number {
    return Math.abs(this.getActivityTime(actId)?.openTimeS ?? 0);
  }

  getActivityOpenTimeEnded(actId: Id): number {
    return Math.abs(this.getActivityTime(actId)?.openTimeE ?? 0);
  }

  /** Which of its days it is today, from 1. */
  getActivityDay(actId: Id): number {
    return 1 + dayOf(getServTime()) - dayOf(this.getActivityOpenTimeStart(actId));
  }

  getActivityShowTimeStart(actId: Id): number {
    return Math.abs(this.getActivityTime(actId)?.showTimeS ?? 0);
  }

  getActivityShowTimeEnded(actId: Id): number {
    return Math.abs(this.getActivityTime(actId)?.showTimeE ?? 0);
  }

  isActivityOnOpenTime(now: number, row?: Row): boolean {
    return !!row && isBetween(now, row.openTimeS, row.openTimeE);
  }

  isActivityOnShowTime(now: number, row?: Row): boolean {
    return !!row && isBetween(now, row.showTimeS, row.showTimeE);
  }

  isActivityOnTime(now: number, row?: Row): boolean {
    return this.isActivityOnOpenTime(now, row) || this.isActivityOnShowTime(now, row);
  }

  /** The player can take part. */
  isActivityOpen(actId: Id): boolean {
    return this.isActivityOnOpenTime(getServTime(), this.getActivityTime(actId));
  }

  /** The player can see it, if only to claim what was earned. */
  isActivityShow(actId: Id): boolean {
    return this.isActivityOnShowTime(getServTime(), this.getActivityTime(actId));
  }

  /** Today's window of a daily event, the one that is open or comes next; nothing on its days off. */
  getLimitActOpen(id: Id): OpenWindow | undefined {
    const { opendays, startTime } = Config('limitedtimeactive')?.[id] ?? {};
    if (!startTime?.length || !opendays?.includes(getCurDayAndSecond().day)) return undefined;
    const { start, endl } = getOpenTime(startTime);
    const [timeS, timeE] = [start, endl].map(curSecondToTimestamp);
    const now = getServTime();
    return { timeS, timeE, inside: timeS <= now && now <= timeE };
  }

  // ---- buttons

  /** The buttons with an activity on, as they were when they were last looked through. */
  getActOpenBtnBoolList(): Record<number, boolean> {
    if (!this.openButtons) this.updateActOpenBtn();
    return this.openButtons ?? {};
  }

  /** Looks through all activity buttons. Asked again and again on the main screen. */
  updateActOpenBtn(): Record<number, boolean> | undefined {
    // set first: the buttons' model may ask for it while it is being made
    this.openButtons ??= {};
    const buttons = kivra.DataMgr.getDataInst('MainBtn').getActBtnCfgs();
    const { list, seen } = this;
    const now = getServTime();
    // each change of the list shortens it or puts a row at its end
    const length = list?.length ?? 0;
    const last = list?.[length - 1];
    const isSameList = seen.list === list && seen.length === length && seen.last === last;
    const [from, until] = this.holds;
    if (!isSameList || now < from || now >= until || seen.buttons !== buttons) {
      this.seen = { buttons, list, length, last };
      this.holds = [now, nextChange(list ?? [], now)];
      if (seen.buttons !== buttons) this.indexButtons(buttons);
      this.openButtons = this.findOpenButtons(list ?? [], now);
    }
    return list && this.openButtons;
  }

  private findOpenButtons(list: readonly Row[], now: number): Record<number, boolean> {
    const open: Record<number, boolean> = {};
    for (const row of list) {
      const buttons = this.buttonsByActivity.get(row.actId);
      if (!buttons) continue;
      const isOn = this.isActivityOnTime(now, row);
      for (const { id, fit } of buttons) open[id] ||= isOn && !(fit && UNFITTING.includes(row.timeType));
    }
    return open;
  }

  private indexButtons(rows: Buttons): void {
    this.buttonsByActivity = new Map();
    for (const row of Object.values(rows)) {
      for (const actId of new Set(row.activityId)) {
        const buttons = this.buttonsByActivity.get(actId);
        if (buttons) buttons.push(row);
        else this.buttonsByActivity.set(actId, [row]);
      }
    }
  }

  /** Whether a screen of several activities shows the tab of one of them. */
  isShowComposeAct(parentId: Id, childId: Id): boolean {
    const buttons = Config('buttonsort');
    if (!buttons?.[parentId]?.fit) return true;
    const activities = buttons[childId]?.activityId ?? [];
    return activities.some(actId => FITTING.includes(this.getActivityTime(actId)?.timeType ?? 0));
  }
}
