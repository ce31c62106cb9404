import { SETTING } from '../../../content/names';
import type { AccessRow } from '../../../content/tables/common/basis.rows';
import type { ViewNumber } from '../../../content/tables/forms';
import type { DataOf, ScriptOf } from '../../global/view_names';
import {
  BotUINum,
  CONTAINER,
  type NameByNumber,
  TaskViewNum,
  type ViewCondition,
  type ViewEntry,
  type ViewId,
} from '../../global/views';
import { Config } from '../../tables/config';
import { setting } from '../../tables/setting';
import { i18n } from '../i18n';
import { refuse, tell } from '../tell';
import { isBtnOpen, showBtnOpenTips } from './gates';

/** What the way to a view reads of the data that the view gets; all else passes untouched. */
interface OpenData {
  /** The tab, for the view. */
  goData?: number;
  chooseNum?: number;
  superrule?: AccessRow['superrule'];
  /** Tab counted from 1. */
  botNum?: number;
}

/** What a view gets from its entry and from the way to it. */
type Given = keyof ViewEntry | keyof OpenData;
/** What a caller tells a view: whatever else the view needs. */
type Told<Name extends string> = unknown extends DataOf<Name> ? object : OpenData & Rest<Extract<DataOf<Name>, object>>;
type Rest<Data> = [Data] extends [never] ? unknown : Omit<Data, Given> & Partial<Pick<Data, Given & keyof Data>>;
type NeedsNothing<Name extends string> =
  undefined extends DataOf<Name> ? true : object extends Told<Name> ? true : false;

/** How a view opens: its data, its place among the others, and whether touches pass through it. */
type Manner = [openData: OpenData, z: number, noTouchBlock?: boolean];

/** Kind of the link, view, tab counted from 1. */
type Link = readonly [key: number | string, viewId: ViewNumber, tab?: number | string];

const TEXT = { notOpen: 1006065, activityNotRunning: 1036640, notice: 1006207, goThere: 1006208 };

export function getMainSys(): ScriptOf<'main_sys'> | null {
  return kivra.ViewMgr.getUIJsByName('main_sys');
}

// ---- views by number

/**
 * Opens a view by its name in `VIEW`, or by what a table says, or tells the player why not. The view gets the open data
 * and all of its entry.
 */
export function openDesignatedUI<Id extends ViewId | ViewNumber | undefined>(
  viewId: Id,
  ...[openData, z = 0, noTouchBlock]: NeedsNothing<NameByNumber<Id>> extends true
    ? [openData?: Told<NameByNumber<Id>>, z?: number, noTouchBlock?: boolean]
    : [openData: Told<NameByNumber<Id>>, z?: number, noTouchBlock?: boolean]
): void {
  const id = Number(viewId);
  if (!id) {
    refuse('功能未开放');
    return;
  }
  const entry: ViewEntry | undefined = TaskViewNum[id];
  if (!entry) return;
  const data: OpenData = openData ?? {};
  if (Object.getPrototypeOf(data) !== Object.prototype) {
    console.log("warring!!!!!!   It's Not A Object!!!!!!");
    return;
  }
  const tab = chooseTab(data) ?? entry.chooseNum;
  Object.assign(data, { goData: tab }, entry, { chooseNum: tab });
  const order = BotUINum.includes(id) ? setting(SETTING.overBottomBar, z) : z;
  const manner: Manner = [data, order, noTouchBlock];
  const unmet = entry.cond?.find(condition => !isMet(condition, data));
  if (unmet) explain(unmet, manner);
  else if (entry.viewName && isOpen(entry)) show(entry.viewName, manner);
}

/** The tab that the caller asks for, if any. */
function chooseTab({ chooseNum, superrule, botNum }: OpenData): number | undefined {
  if (chooseNum) return chooseNum;
  if (superrule) return Number(superrule[0]?.key);
  return botNum ? botNum - 1 : undefined;
}

/** Tests the role; a condition may also choose the tab. */
function isMet({ name = '', value, defChoose, roleFunc }: ViewCondition, data: OpenData): boolean {
  const role = kivra.DataMgr.getDataInst('Role');
  const field = (role.getRoleData() as unknown as Record<string, number | string>)[name];
  if (defChoose) data.goData = Number(field) - 1;
  else if (roleFunc) data.goData = (role as unknown as Record<string, (self: object) => number>)[roleFunc](role) - 1;
  if (value && typeof value === 'string') return field === value;
  const number = Number(field);
  return !!Math.floor(number) && (!value || number > Number(value));
}

function explain(condition: ViewCondition, manner: Manner): void {
  const { tips, alart } = condition;
  if (tips) tell(tips);
  const sureCallback = () => redirect(condition, manner);
  if (!alart) sureCallback();
  else {
    const texts = { title: i18n(TEXT.notice), describe: i18n(alart), sureText: i18n(TEXT.goThere) };
    kivra.ViewMgr.showAlert({ ...texts, sureCallback });
  }
}

function redirect({ viewId, ViewName }: ViewCondition, manner: Manner): void {
  if (viewId) openDesignatedUI(viewId, ...manner);
  else if (ViewName) show(ViewName, manner);
  else tell(TEXT.notOpen);
}

/** Otherwise it tells why not. */
function isOpen({ btnId, activeId }: ViewEntry): boolean {
  if (btnId && !isBtnOpen(btnId)) showBtnOpenTips(btnId);
  else if (activeId && !kivra.DataMgr.getDataInst('Active').isActivityShow(activeId)) tell(TEXT.activityNotRunning);
  else return true;
  return false;
}

function show(name: string, [data, z, noTouchBlock]: Manner): void {
  // a view that is open gets no new data
  if (name === CONTAINER) kivra.ViewMgr.closeUI(name);
  kivra.ViewMgr.showUI(name, null, z, data, noTouchBlock);
}

// ---- ways to an item

/** Leads to where an item comes from. */
export function goToTheWay(access: number | AccessRow, openData?: object): void {
  const row = typeof access === 'object' ? access : Config('access')?.[access];
  if (!row) return;
  const { superrule, type, link = [] } = row;
  gotoLink(link, superrule?.length ? Object.assign(openData ?? {}, { superrule, type }) : openData);
}

/** Follows the first link of a list. */
export function gotoLink([link]: NonNullable<AccessRow['link']>, openData?: object): void {
  if (link) goToDesignatedUI([link.key, link.value, link.botnum], openData);
}

export function goToDesignatedUI([key, viewId, tab]: Link, openData?: object): void {
  switch (String(key)) {
    case '1':
      openDesignatedUI(viewId, tab ? Object.assign(openData ?? {}, { botNum: Number(tab) }) : openData);
      break;
    case '2':
      pointAtBottomBar();
      break;
    default:
      console.log("Don't Know where to go!!");
  }
}

/** The campaign is where to go. */
export function pointAtBottomBar(): void {
  kivra.ViewMgr.closeAllUI();
  const bar = getMainSys()?.getDesignJS('Bot');
  if (bar) bar.showTipsArrow();
}

/** False only for a way whose first rule is 0. */
export function accessCanOpenSys(access: number): boolean {
  return Config('access')?.[access]?.superrule?.[0]?.key !== 0;
}
