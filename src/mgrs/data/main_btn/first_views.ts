import { BUTTON } from '../../../../content/names';
import type { ButtonsortRow } from '../../../../content/tables/main/guide.rows';
import { getCurTime, getDaysDiffAtTimeStamp } from '../../../helpers/time';
import { recall, remember } from '../../../lib/storage';
import { Config } from '../../../tables/config';

/** By button: true until the player has opened it today. */
type Flags = Record<number, boolean>;
/** `time` is when the day's record began; the other members are the flags of the roles. */
type DayRecord = { time: number } & Record<number, Flags>;

const KEY = 'actRedInfo';
/** Every day begins with a badge on these. */
export const LoginRedBtnIds: readonly number[] = [
  BUTTON.adventures,
  BUTTON.monthCard,
  BUTTON.dailyGift,
  BUTTON.treasureGift,
];

/** Activities do the same, unless their badges know when there is something to do. */
export function callsDaily({ id, activityId, quiet }: ButtonsortRow): boolean {
  return !quiet && (!!activityId?.length || LoginRedBtnIds.includes(id));
}

function save(record: DayRecord): void {
  if (RoleId) remember(KEY, { ...record, [RoleId]: FirstRedBtnIds });
}

/** Takes the role's flags of today. A new day drops those of all roles. */
export function loadFirstViews(activityButtons: readonly ButtonsortRow[]): void {
  const kept = recall<DayRecord>(KEY);
  const isSameDay = !!kept && getDaysDiffAtTimeStamp(kept.time, getCurTime()) === 0;
  const record = isSameDay ? kept : { time: getCurTime() };
  const flags: Flags = isSameDay
    ? (RoleId && kept[RoleId]) || {}
    : Object.fromEntries(LoginRedBtnIds.map(id => [id, !Config('buttonsort')?.[id]?.quiet]));
  for (const button of activityButtons) if (callsDaily(button)) flags[button.id] ??= true;
  globalThis.FirstRedBtnIds = flags;
  save(record);
}

export function saveActFirstRed(btnId: number, isUnseen: boolean): void {
  if (FirstRedBtnIds[btnId] === isUnseen) return;
  FirstRedBtnIds[btnId] = isUnseen;
  save(recall<DayRecord>(KEY) ?? { time: getCurTime() });
}
