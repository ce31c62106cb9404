/*
 * Builds a flat record of the role from the store and the login globals, and sends it to the
 * native shell or else to the host page, marked with the number of the moment it describes. Most
 * exports are such moments; a few add a creation time or first check that there is something new
 * to tell. What was already told is kept in `parLevel` for the level and in the device's storage
 * for the idle stage. `sdk_mgr` copies the exports onto a prototype, so each export name is also a
 * member of the manager.
 */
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
/**
 * Storage key of a record from role id to the highest stage reported for that role.
 */
const REPORTED_STAGES = 'localSecret';

/** What the platform wants to know of a role: texts, and none of them empty. */
export type RoleReport = ReturnType<typeof getRoleInfoArr>;
type RoleInfo = ReturnType<typeof getRoleInfo>;

/**
 * Every falsy value counts as absent, so a level of 0 gives '1', just as a missing one does.
 */
const text = (value: unknown, absent = '0') => String(value || absent);
const now = () => String(getServTime());

/** The last level reported. */
let parLevel = '';

export function getRoleData(): Role.MsgRoleDataRsp | undefined {
  // The store itself may still be missing, but once it exists it must hold a `roleInfo` slice.
  return kivra.NewStore?.getData('roleInfo').roleData;
}

// ---- the record

export function getRoleInfo() {
  // Before the role's data arrive an empty record takes their place and the fallbacks fill the
  // texts. The store, however, must exist here with its `PassLv` and `dayInfo` slices. `roledata`
  // hands on the role's own record, not a text or a copy.
  const { NewStore, SdkMgr } = kivra;
  const role: Partial<Role.MsgRoleDataRsp> = getRoleData() ?? {};
  return {
    platform: SdkMgr.getPLANTFORM(),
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

export function getRoleInfoArr(info: RoleInfo, kind: number) {
  // `info` is spread last, so a `datatype` or `sysos` inside it would win over the values set
  // here.
  return { datatype: String(kind), sysos: systemNumber(), ...info };
}

export function reportRoleInfo(info: RoleInfo, kind: number): void {
  const record = getRoleInfoArr(info, kind);
  // The shell gets the record as JSON text through `callNativeMethod`, the page gets the object
  // itself. A page without `report` drops it silently.
  if (nativeBridge()) kivra.SdkMgr.callNativeMethod('report', record);
  else hostPage().report?.(record, () => {});
}

export function reportDaDian(kind: number): void {
  reportRoleInfo(getRoleInfo(), kind);
}

// ---- moments, by the platform's numbers; 13 to 24 come from tables

const moment =
  (...kinds: number[]) =>
  (): void => {
    // The record is built anew for each number when the moment occurs, not when the constant is
    // defined.
    for (const kind of kinds) reportDaDian(kind);
  };

export const reportLoginData = moment(LOGIN);
export const reportLogout = moment(LOGOUT);
export const reportLoader = moment(7);
export const reportRegister = moment(8);
export const reportCorps = moment(10);
export const reportSignin = moment(11);
/**
 * Two numbers make two reports, sent in this order: 12, then 35.
 */
export const reportSkipPlot = moment(12, 35);
export const reportGuideFight = moment(25, 40);
export const reportGuideUpLv = moment(26, 41);
export const reportClickGetCard = moment(27);
export const reportFirGetFinish = moment(28);
export const reportFirEquipFinish = moment(29);
export const reportSeverPage = moment(30);
export const reportSeverClickStart = moment(31);
export const reportLoadingStart2 = moment(32);
export const reportLoadingEnd2 = moment(33);
export const reportGuidePlotPage = moment(34);
export const reportCharacterConfirm = moment(36);
export const reportLoadingStart3 = moment(37);
export const reportLoadingEnd3 = moment(38);
export const reportCompleteRegister = moment(39);

/**
 * Takes the number as an argument, for the moments whose numbers come from tables.
 */
export { reportDaDian as reportFuncOpen };

// ---- moments that need more

/** The role has entered the game. */
export function reportRoleData(): void {
  // A new role gives 2, 36, 37 and then 3. Clearing the flag keeps the next entry from announcing
  // the role as new again, and clearing `parLevel` lets another role of the same level be
  // reported.
  if (IsNewRole) reportNewRoleData();
  globalThis.IsNewRole = false;
  parLevel = '';
  reportLoginData();
}

export function reportNewRoleData(): void {
  reportRoleInfo({ ...getRoleInfo(), createtime: now() }, CREATE);
  reportCharacterConfirm();
  reportLoadingStart3();
}

export function reportRoleLevelUp(): void {
  const info = getRoleInfo();
  // Makes repeated calls harmless: reaching level 2 sends 4, 26 and 41 once, and further calls at
  // that level send nothing.
  if (info.level === parLevel) return;
  parLevel = info.level;
  reportRoleInfo({ ...info, createtime: now() }, LEVEL);
  if (info.level === FIRST_LEVEL_UP) reportGuideUpLv();
}

/** The role has come further on the idle stage than ever reported. */
export function reportSecret(): void {
  const info = getRoleInfo();
  const reported = recall<Record<string, number>>(REPORTED_STAGES) ?? {};
  const stage = Number(info.secretLv) || 0;
  // Stage 0 never passes, since an unknown role counts as reported up to 0. With 12 stored, 13
  // passes and is then stored itself.
  if (stage <= (Number(reported[info.roleid]) || 0)) return;
  // The spread keeps the stages of the other roles that played on this device.
  remember(REPORTED_STAGES, { ...reported, [info.roleid]: stage });
  reportRoleInfo(info, SECRET);
}

/** Counts the use of a button. */
export function dataStatistics(button?: number): void {
  // Without a positive button number nothing is logged. Missing role data do not stop the log;
  // those fields are then undefined.
  if (!button || button < 0) return;
  const { lv: maxlv, viplv: vip, gold, coin, integral }: Partial<Role.MsgRoleDataRsp> = getRoleData() ?? {};
  addHttpLog({ type: 'ButtonAction', button, maxlv, vip, gold, coin, integral });
}

/** Passes a measured moment of the login to the host page. */
export function wxReportPerformance(moment: number, time: number, extra?: unknown): void {
  hostPage().wxReportPerformance?.(moment, time, extra);
}

/** 2 for iOS, 1 for everything else. */
function systemNumber(): number {
  return isIos() ? 2 : 1;
}
