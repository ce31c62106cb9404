/*
 * Runs the main page of the order. The chosen tab is the state that steers it: showTab stores it
 * and show() draws the level, the progress, the unlock button, the matching list and the countdown
 * from the store. Store changes run show() too, but without resetting the list's position. Tasks
 * and levels from the server are joined with their rules by key before they go to the rows.
 */
import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY, BUTTON } from '../../../../content/names';
import { nobility } from '../../../../content/rules/activities/nobility';
import { DAY } from '../../../../content/rules/time';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Button, type Label, register, type Sprite } from '../../../engine';
import { READY } from '../../../global/rewards';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { paintingOf } from '../../../helpers/things/figures';
import { sortDatasStatus } from '../../../helpers/things/sorting';
import { curSecondToTimestamp, getCurDayAndSecond } from '../../../helpers/time';
import { openFunction } from '../../../helpers/ways/functions';
import { isEndAct } from '../../../helpers/ways/gates';
import type { countdown } from '../../../kit/controls/countdown';
import { dressButton } from '../../../kit/dress';
import type { progress_bar } from '../../../kit/progress_bar';
import type { tab_bar } from '../../../kit/tab_bar';
import { rulesOf } from '../../../mgrs/data/active/rules';
import { view_base } from '../../view_base';
import type { actGeneral_unit } from './actGeneral_unit';
import type { actGeneral2_unit } from './actGeneral2_unit';
import { orderLevel } from './order_level';

const RULES = 1001271;
const LEVELS = 0;
/** Tabs with tasks, by their places: what the store calls them, their rules, and until when they can be done. */
const LISTS = ['dailyTask', 'weekTask', 'monthTask'] as const;
/**
 * Like LISTS, this starts with the tasks of the day, so tab 1 reads index 0.
 */
const TASKS = [nobility.day, nobility.week, nobility.month];
/**
 * Indexed by the tab itself. Levels and month share a text, because both run until the end of the
 * activity.
 */
const LEFT = [1001260, 1001261, 1001262, 1001260];
const TODAY = 1;
const THIS_WEEK = 2;
const CHANGES = ['MsgGeneralUpdate', 'GeneralUpdateByType', 'GeneralRwdUpdate', 'UpdateActData'] as const;

/** The way to nobility: tasks of the day, the week and the month raise it, each level is rewarded. */
export class actGeneral_sys extends view_base {
  spOwn!: Sprite;
  lbLevel!: Label;
  progress!: progress_bar;
  btnUnlock!: Button;
  lbUnlock!: Label;
  tabs!: tab_bar;
  svLevels!: ScrollView<actGeneral_unit>;
  svTasks!: ScrollView<actGeneral2_unit>;
  lbLeft!: Label;
  time!: countdown;
  private tab = LEVELS;

  override initWidget(): void {
    const head = kivra.DataMgr.getDataInst('Role').getRoleData()?.head;
    const look = paintingOf(head);
    if (look) this.autoSetSprite(this.spOwn, look);
    // Listening starts before the request, so its answer cannot be missed.
    this.followState(() => this.show(), ...CHANGES);
    kivra.Net.request(Proto_MAP.Activity.MsgGeneralInfoReq);
    // With HideRecBtn set the tab of levels is hidden, and the page opens on the daily tasks
    // instead.
    const isForSale = !globalThis.HideRecBtn;
    this.tabs.tabs[LEVELS].active = isForSale;
    this.tabs.choose(isForSale ? LEVELS : TODAY);
  }

  showTab(tab: number): void {
    this.tab = tab;
    this.svLevels.node.active = tab === LEVELS;
    this.svTasks.node.active = tab !== LEVELS;
    // The true marks a newly chosen tab, which lets the list of levels move to a useful row.
    this.show(true);
  }

  private show(isNew = false): void {
    const order = kivra.NewStore.getData('ActGenInfo');
    const { level, done, needed, isMost } = orderLevel(order.exp);
    this.lbLevel.string = String(level);
    // The check of needed avoids dividing by zero. With 30 done of 120 the bar stands at 0.25 and
    // reads 30/120.
    this.progress.setProgress(needed ? done / needed : 0, isMost ? 'MAX' : `${done}/${needed}`);
    this.lbUnlock.string = order.buy ? '已解锁' : '解锁';
    this.btnUnlock.interactable = !order.buy;
    dressButton(this.btnUnlock.node, order.buy ? 'off' : 'jade');
    // Only a new tab passes the level on; an update while the player scrolls leaves it undefined.
    if (this.tab === LEVELS) this.showLevels(order, isNew ? level : undefined);
    else this.showTasks(order[LISTS[this.tab - 1]]);
    this.countDown();
  }

  private showLevels({ buyStatus = [], rwdStatus, buy = 0 }: Partial<Activity.MsgGeneralUpdate>, level?: number): void {
    const [free, paid] = [nobility.free, nobility.paid].map(kind => rulesOf(ACTIVITY.nobility, kind));
    // The paid track decides which rows exist. The free status is found by level and may be
    // missing, in which case its rule is missing too.
    const rows = buyStatus.map(buyData => {
      const rwdData = dataOf(rwdStatus, 'lv', buyData.lv);
      const actCfg = free.find(({ key }) => key === rwdData?.key);
      const cfgBuyData = paid.find(({ key }) => key === buyData.key);
      return { actCfg, cfgBuyData, rwdData, buyData, isBuy: buy };
    });
    // A reward that is ready on either track counts, and the first such row wins.
    const first = rows.findIndex(({ rwdData, buyData }) => [rwdData?.status, buyData.status].includes(READY));
    // Opened at level 12 with row 3 ready, the list gets 3; with nothing ready it gets 12. Without
    // a level it gets no position at all.
    this.svLevels.showItem(rows, level === undefined ? undefined : first < 0 ? level : first);
  }

  private showTasks(tasks: readonly Activity.OrderTask[] = []): void {
    const rules = rulesOf(ACTIVITY.nobility, TASKS[this.tab - 1]);
    // Each task is copied, so the added fields and the sorting below do not touch the store.
    const rows = tasks.map(task => ({
      ...task,
      proType: this.tab,
      extraReward: rules.find(({ key }) => key === task.key)?.reward,
      leave: () => this.close(),
    }));
    // The result is not used: the call has to sort rows in place.
    sortDatasStatus(rows);
    this.svTasks.showItem(rows);
  }

  private countDown(): void {
    const end = kivra.DataMgr.getDataInst('Active').getActivityOpenTimeEnded(ACTIVITY.nobility);
    const midnight = curSecondToTimestamp(DAY);
    // The remainder makes day 0 and day 7 both give 0, so the last day of the week ends at the
    // coming midnight; day 3 gives 4 more days.
    const daysLeft = (7 - getCurDayAndSecond().day) % 7;
    const ends: Record<number, number> = { [TODAY]: midnight, [THIS_WEEK]: midnight + daysLeft * DAY };
    this.lbLeft.string = i18n(LEFT[this.tab], '');
    // Tabs without an entry in ends run to the end of the activity, and that end also cuts short a
    // day or week reaching beyond it. When time is up the text before the clock is emptied.
    this.time.countTo(Math.min(end, ends[this.tab] ?? end), () => {
      this.lbLeft.string = '';
    });
  }

  didClickBuyLevels(): void {
    if (!isEndAct(ACTIVITY.nobility)) kivra.ViewMgr.showUI('actGeneral2_pop');
  }

  didClickUnlock(): void {
    if (!isEndAct(ACTIVITY.nobility)) kivra.ViewMgr.showUI('actGeneral_pop');
  }

  /** The coupons of its tasks buy something there. */
  didClickShop(): void {
    openFunction(BUTTON.limitedExchange);
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(i18n(RULES));
  }
}

register(actGeneral_sys);
