import type { Alliance } from '../../../content/made/messages';
import type { ButtonsortRow } from '../../../content/tables/main/guide.rows';
import { dataOf } from '../../helpers/data';
import { getCurTime, getDaysDiffAtTimeStamp } from '../../helpers/time';
import { recall, remember } from '../../lib/storage';
import { Config } from '../../tables/config';
import { DataClass } from './data_class';
import type { main_btn_data } from './main_btn_data';

type Id = number | string;

interface DailyValue {
  /** Device clock in seconds. */
  time: number;
  value: unknown;
}

/** The day's values by role, then by name. */
type DailyValues = Record<Id, Record<string, DailyValue>>;

const DAILY_VALUES = 'dailyValue';
const SHARING_TASK = 600001;
const BY_LEVEL = 1;

/** Questions about the own role, first of all which functions are open to it. */
export class role_data extends DataClass {
  private mainBtn: main_btn_data | undefined;

  /** From now on the buttons' own conditions count as well. */
  setMainBtnData(model: main_btn_data): void {
    this.mainBtn = model;
  }

  // ---- function buttons

  /** Whether a function is open. What has no button, or no condition, is. */
  getButtonOpenOrClose(btnId?: Id, skipActivity = false): boolean {
    if (!btnId) return true;
    const row = Config('buttonsort')?.[btnId];
    if (!row) {
      console.log(`${btnId} 按钮未配置`);
      return true;
    }
    if (!row.key) return true;
    if (!skipActivity && row.activityId?.length && !this.isActivityOn(row.id)) return false;
    return this.hasReached(row.openType, row.key);
  }

  getBtnListOpen(btnIds: readonly Id[]): boolean {
    return btnIds.some(id => this.getButtonOpenOrClose(id));
  }

  /** The level that opens a button; false when something else does. */
  getButtonOpenLevel(btnId: Id): number | false {
    const row = Config('buttonsort')?.[btnId];
    if (!row) return 1;
    return row.openType === BY_LEVEL && (row.key?.[0] ?? false);
  }

  private isActivityOn(btnId: number): boolean {
    const flags = kivra.DataMgr.getDataInst('Active').getActOpenBtnBoolList();
    return !!flags[btnId] && (this.mainBtn?.meetsExtraRule(btnId) ?? true);
  }

  /** Before the role's data have come, nothing is reached: comparisons with `NaN` fail. */
  private hasReached(openType: ButtonsortRow['openType'], [first, second]: number[]): boolean {
    switch (openType) {
      case BY_LEVEL:
        return this.getParMaxLevel() >= first;
      case 2:
        return this.stage >= first;
      case 3:
        return this.stage >= first && this.serverDay >= second;
      case 4:
        return this.serverDay >= first;
      case 5:
        return this.serverDay >= first && this.getParMaxLevel() >= second;
      case 6:
        return (this.getRoleData()?.mergeSerDay ?? 0) >= Math.max(1, first);
      default:
        return true;
    }
  }

  private get stage(): number {
    return kivra.NewStore.getData('PassLv').passLv ?? Number.NaN;
  }

  /** 1 on the day on which the server opened. */
  private get serverDay(): number {
    return (this.getRoleData()?.openSerDay ?? Number.NaN) + 1;
  }

  // ---- records

  /** The live record; absent before it has come. */
  getRoleData() {
    return kivra.NewStore.getData('roleInfo').roleData;
  }

  getTaskInfo() {
    return kivra.NewStore.getData('taskCompInfo');
  }

  getTaskData() {
    return kivra.NewStore.getData('taskInfo');
  }

  getParInfo() {
    return kivra.NewStore.getData('partnerInfo');
  }

  getParMaxLevel(): number {
    return this.getRoleData()?.lv ?? 0;
  }

  // ---- tasks

  isTaskFinish(id: Id): boolean {
    return this.getTaskInfo().taskId?.includes(Number(id)) ?? false;
  }

  /** Done in one step, and not claimed yet. */
  isCanGetAwardTask(id: Id): boolean {
    return dataOf(this.getTaskData().list, 'id', id)?.value === 1;
  }

  getSharePoint(): boolean {
    return this.isCanGetAwardTask(SHARING_TASK);
  }

  // ---- legions

  getMyAliData(): Alliance.Legion | false {
    return this.getAliData(this.getRoleData()?.aid ?? 0);
  }

  getAliData(id: Id): Alliance.Legion | false {
    return dataOf(kivra.NewStore.getData('allianceListinfo').list, 'id', id) ?? false;
  }

  // ---- what a view remembers until the day ends

  setDailyValue(name: string, value: unknown): void {
    if (!RoleId) return;
    const kept = recall<DailyValues>(DAILY_VALUES) ?? {};
    kept[RoleId] = { ...kept[RoleId], [name]: { time: getCurTime(), value } };
    remember(DAILY_VALUES, kept);
  }

  getDailyValue(name: string): unknown {
    const kept = RoleId && recall<DailyValues>(DAILY_VALUES)?.[RoleId]?.[name];
    return kept && getDaysDiffAtTimeStamp(kept.time, getCurTime()) === 0 ? kept.value : undefined;
  }
}
