import type { Common } from '../../../../content/made/messages';
import { i18n } from '../../../helpers/i18n';
import type { Attribute } from '../../../kit/values/attribute_list';
import { rowWith } from '../../../tables/row_with';

const BONUS = 1002213;

export type FlagRecord = Common.Flag | undefined;

/** What a flag has reached in each of its three ways. One that is not there yet begins like this. */
const stepsOf = (flag: FlagRecord) => ({
  level: flag?.flagLv ?? 0,
  skill: flag?.skillLv ?? 1,
  fed: flag?.strengLv ?? 0,
});

/** The rows of a flag's level, its skill and its feeding; `more` steps on. */
export const levelRow = (id: number, flag: FlagRecord, more = 0) =>
  rowWith('flag', { flagid: id, lv: stepsOf(flag).level + more });
export const skillRow = (id: number, flag: FlagRecord, more = 0) =>
  rowWith('flagskill', { flagid: id, lv: stepsOf(flag).skill + more });
export const feedingRow = (id: number, flag: FlagRecord, more = 0) =>
  rowWith('flagexp', { flagid: id, lv: stepsOf(flag).fed + more });

/** Percentages are stored in 1/10000. */
export const percent = (rate = 0) => `${rate / 100}%`;

/** What the hero at the flag gets of everything. */
export const bonusLine = (rate?: number): Attribute => ({ name: i18n(BONUS, ''), value: percent(rate) });
