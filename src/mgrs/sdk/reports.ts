import type { Role } from '../../../content/made/messages';
import { addHttpLog } from '../../helpers/logs';
import { getServTime } from '../../helpers/time';
import { isIos, nativeBridge } from '../../lib/host';
import { recall, remember } from '../../lib/storage';
import { hostPage } from './host_page';

const CREATE = 2;
const LOGIN = 3;
const LEVEL = 4;
const LOGOUT = 5;
const SECRET = 9;
/** Level that ends the first lesson on levelling. */
const FIRST_LEVEL_UP = '2';
const REPORTED_STAGES = 'localSecret';

/** Reports that only name a moment, by the platform's numbers. 13 to 24 come from tables: `reportFuncOpen`. */
const MOMENTS = {
  reportLoginData: [LOGIN],
  reportLogout: [LOGOUT],
  reportLoader: [7],
  reportRegister: [8],
  reportCorps: [10],
  reportSignin: [11],
  reportSkipPlot: [12, 35],
  reportGuideFight: [25, 40],
  reportGuideUpLv: [26, 41],
  reportClickGetCard: [27],
  reportFirGetFinish: [28],
  reportFirEquipFinish: [29],
  reportSeverPage: [30],
  reportSeverClickStart: [31],
  reportLoadingStart2: [32],
  reportLoadingEnd2: [33],
  reportGuidePlotPage: [34],
  reportCharacterConfirm: [36],
  reportLoadingStart3: [37],
  reportLoadingEnd3: [38],
  reportCompleteRegister: [39],
};

/** What the platform wants to know of a role: texts, and none of them empty. */
export type RoleReport = ReturnType<Reports['getRoleInfoArr']>;
type RoleInfo = ReturnType<Reports['getRoleInfo']>;

const text = (value: unknown, absent = '0') => String(value || absent);
const now = () => String(getServTime());

const Moments = class {} as new () => Record<keyof typeof MOMENTS, () => void>;
for (const [name, kinds] of Object.entries(MOMENTS)) {
  Moments.prototype[name] = function (this: Reports) {
    for (const kind of kinds) this.reportDaDian(kind);
  };
}

/** Tells the publishing platform how far the player has come. */
export abstract class Reports extends Moments {
  /** The last level reported. */
  private parLevel = '';

  abstract getPLANTFORM(): string;
  abstract callNativeMethod(name: string, parameter?: unknown): unknown;

  getRoleData(): Role.MsgRoleDataRsp | undefined {
    return kivra.NewStore?.getData('roleInfo').roleData;
  }

  // ---- the record

  getRoleInfo() {
    const { NewStore } = kivra;
    const role: Partial<Role.MsgRoleDataRsp> = this.getRoleData() ?? {};
    return {
      platform: this.getPLANTFORM(),
      serverid: text(ServerId, '1'),
      servername: text(ServerName, '无'),
      uid: text(Account),
      roleid: text(role.roleId),
      rolename: text(role.name, '无'),
      level: text(role.lv, '1'),
      vip: text(role.viplv, '1'),
      money: text(role.jade),
      power: text(role.power),
      gender: '无',
      createtime: '0',
      partyid: text(role.aid),
      partyname: text(role.aname, '无'),
      professionid: '0',
      profession: '无',
      rechargeid: '0',
      paycount: '0',
      args: '0',
      secretLv: text(NewStore.getData('PassLv').passLv),
      signin: text(NewStore.getData('dayInfo').count),
      roledata: role,
    };
  }

  getRoleInfoArr(info: RoleInfo, kind: number) {
    return { datatype: String(kind), sysos: systemNumber(), ...info };
  }

  reportRoleInfo(info: RoleInfo, kind: number): void {
    const record = this.getRoleInfoArr(info, kind);
    if (nativeBridge()) this.callNativeMethod('report', record);
    else hostPage().report?.(record, () => {});
  }

  reportDaDian(kind: number): void {
    this.reportRoleInfo(this.getRoleInfo(), kind);
  }

  // ---- moments that need more

  reportFuncOpen(kind: number): void {
    this.reportDaDian(kind);
  }

  /** The role has entered the game. */
  reportRoleData(): void {
    if (IsNewRole) this.reportNewRoleData();
    globalThis.IsNewRole = false;
    this.parLevel = '';
    this.reportLoginData();
  }

  reportNewRoleData(): void {
    this.reportRoleInfo({ ...this.getRoleInfo(), createtime: now() }, CREATE);
    this.reportCharacterConfirm();
    this.reportLoadingStart3();
  }

  reportRoleLevelUp(): void {
    const info = this.getRoleInfo();
    if (info.level === this.parLevel) return;
    this.parLevel = info.level;
    this.reportRoleInfo({ ...info, createtime: now() }, LEVEL);
    if (info.level === FIRST_LEVEL_UP) this.reportGuideUpLv();
  }

  /** The role has come further on the idle stage than ever reported. */
  reportSecret(): void {
    const info = this.getRoleInfo();
    const reported = recall<Record<string, number>>(REPORTED_STAGES) ?? {};
    const stage = Number(info.secretLv) || 0;
    if (stage <= (Number(reported[info.roleid]) || 0)) return;
    remember(REPORTED_STAGES, { ...reported, [info.roleid]: stage });
    this.reportRoleInfo(info, SECRET);
  }

  /** Counts the use of a button. */
  dataStatistics(button?: number): void {
    if (!button || button < 0) return;
    const { lv: maxlv, viplv: vip, gold, coin, integral }: Partial<Role.MsgRoleDataRsp> = this.getRoleData() ?? {};
    addHttpLog({ type: 'ButtonAction', button, maxlv, vip, gold, coin, integral });
  }

  /** Passes a measured moment of the login to the host page. */
  wxReportPerformance(moment: number, time: number, extra?: unknown): void {
    hostPage().wxReportPerformance?.(moment, time, extra);
  }
}

/** 2 for iOS, 1 for everything else. */
function systemNumber(): number {
  return isIos() ? 2 : 1;
}
