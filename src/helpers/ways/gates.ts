import type { ButtonsortRow } from '../../../content/tables/main/guide.rows';
import { Config } from '../../tables/config';
import { i18n } from '../i18n';
import { refuse, tell } from '../tell';
import { getLvName } from '../texts/colors';

type Buttons = Record<string, ButtonsortRow>;

/** What opens a function: `openType` of its button. */
const BY = { level: 1, stage: 2, stageAndDay: 3, day: 4, dayAndLevel: 5 };

const TEXT = {
  levelNeeded: 1001391,
  stageNeeded: 1001156,
  dayNeeded: 1001185,
  opensAtLevel: 1036431,
  notOpen: 1006065,
  activityNotRunning: 1036640,
  activityOver: 1001358,
};

const role = () => kivra.DataMgr.getDataInst('Role');
const active = () => kivra.DataMgr.getDataInst('Active');
const button = (btnId: number): ButtonsortRow | undefined => Config('buttonsort')?.[btnId];

// ---- function buttons

export function isBtnOpen(btnId: number, skipActivity?: boolean): boolean {
  return role().getButtonOpenOrClose(btnId, skipActivity);
}

export function getBtnOpenLv(btnId: number): number | false {
  return role().getButtonOpenLevel(btnId);
}

/** False only for a button that waits for a higher level of the lead hero. */
export function getButtonOpenLevel(btnId: number): boolean {
  const { openType, key } = button(btnId) ?? {};
  return openType !== BY.level || !key || key[0] <= (kivra.DataMgr.getDataInst('Card').getMyHeroCardData()?.level ?? 0);
}

/** Why a button is closed, false when there is nothing to say. */
export function getBtnOpenTips(btnId: number, levelText = TEXT.levelNeeded): string | false {
  const { openType, key = [] } = button(btnId) ?? {};
  const [first, second] = key;
  const isBefore = (day: number) => (role().getRoleData()?.openSerDay ?? 0) + 1 < day;
  const level = (needed: number) => i18n(levelText, getLvName(needed));
  const stage = (needed: number) => i18n(TEXT.stageNeeded, needed);
  const day = (needed: number) => i18n(TEXT.dayNeeded, needed);
  switch (openType) {
    case BY.level:
      return level(first);
    case BY.stage:
      return stage(first);
    case BY.stageAndDay:
      return isBefore(second) ? day(second) : stage(first);
    case BY.day:
      return day(first);
    case BY.dayAndLevel:
      return isBefore(first) ? day(first) : level(second);
    default:
      return false;
  }
}

/** What a closed button will be good for, if anything is told of it, and why it is closed. */
export function showBtnOpenTips(btnId: number): void {
  // whoever has come far enough only waits for the activity
  if (!isBtnOpen(btnId) && isBtnOpen(btnId, true)) {
    tell(TEXT.activityNotRunning);
    return;
  }
  const { name, text: use } = Config('buttonrwd')?.[btnId] ?? {};
  if (use) kivra.ViewMgr.showTips(`${name}：${use}`);
  const text = getBtnOpenTips(btnId);
  if (text) refuse(text);
  else tell(TEXT.notOpen);
}

/** The same in a word, for a small label: the level or the stage. */
export function getBtnOpenMark(btnId: number): string {
  const { openType, key = [] } = button(btnId) ?? {};
  return openType === BY.level ? getLvName(key[0]) : `第${key[0]}关`;
}

/** The level at which a closed button opens, in words; false when it is open. */
export function btnOpenLevel(btnId: number): string | false {
  if (isBtnOpen(btnId)) return false;
  const level = getBtnOpenLv(btnId);
  return level ? i18n(TEXT.opensAtLevel, getLvName(level)) : i18n(TEXT.notOpen);
}

/** What the player opens next: by victories first, then by levels. */
export function nextFunction(): ButtonsortRow | undefined {
  const rows = Object.keys(Config('buttonrwd') ?? {}).flatMap(id => button(Number(id)) ?? []);
  const [next] = rows
    .filter(row => !isBtnOpen(row.id))
    .sort((a, b) => (b.openType ?? 0) - (a.openType ?? 0) || (a.key?.[0] ?? 0) - (b.key?.[0] ?? 0));
  return next;
}

export function isButtonShow(btnId: number): boolean {
  const row = button(btnId);
  return !!row && !row.hide;
}

/** The buttons of one group by their ids, nothing when it has none. */
export function getPosBtnCfgs(posType: number, buttons: Buttons | null = Config('buttonsort')): Buttons | undefined {
  const members = Object.values(buttons ?? {}).filter(row => row.posType === posType);
  return members.length ? Object.fromEntries(members.map(row => [row.id, row])) : undefined;
}

// ---- activities

/** Tells the player when an activity is over. */
export function isEndAct(id: number): boolean {
  if (active().isActivityOpen(id)) return false;
  tell(TEXT.activityOver);
  return true;
}

/** Whether a daily event is on now. */
export function getActOpen(id: number): boolean {
  return !!active().getLimitActOpen(id)?.inside;
}

// ---- the role's level

export function getRealLevel(): number {
  return role().getRoleData()?.lv || 1;
}

export function isLvOpen([lowest, highest]: readonly [number, number]): boolean {
  const level = getRealLevel();
  return lowest <= level && level <= highest;
}
