import type { Activity } from '../../../../content/made/messages';
import type { Node } from '../../../engine';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { lang } from '../../../tables/lang_cn';
import { rowWith } from '../../../tables/row_with';

/** As the towers stand beside each other. */
export const JOBS = [4, 3, 1, 2];

const ONLY = 1002873;

/** Who may fight in a tower. */
export const ruleOf = (job: number): string => i18n(ONLY, lang.OccupationType[job]);

/** The highest floor that the player has cleared. */
export const clearedOf = (job: number): number => kivra.NewStore.getData('FirstData').layer?.[job - 1] ?? 0;

/** Who was the first on a floor, or has the seat. */
export function victorOf(job: number, layer: number): Activity.Floor | undefined {
  const victor = dataOf(kivra.NewStore.getData('FirstData').firstPass?.[job - 1]?.data ?? [], 'layer', layer);
  return victor?.roleId ? victor : undefined;
}

/** What a floor or the seat brings. */
export const gainsOf = (job: number, level: number) =>
  getItemDataAtStr(rowWith('zqphreward', { job, level })?.reward, false);

/** What a challenge is to the player. */
export enum Chance {
  Next,
  Done,
  Locked,
}

export function showChance(buttons: readonly Node[], chance: Chance): void {
  for (const [place, button] of buttons.entries()) button.active = place === chance;
}
