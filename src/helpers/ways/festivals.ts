import { ACTIVITY, BUTTON } from '../../../content/names';
import { festivalOn } from '../../../content/rules/days';
import { dayOf } from '../time';

/** The screens of all festivals, by their looks. */
export const FESTIVALS: readonly number[] = [
  BUTTON.lanternFestival,
  BUTTON.springFestival,
  BUTTON.boatFestival,
  BUTTON.moonFestival,
  BUTTON.newYearFestival,
];

/** The screen of the festival that runs. */
export function festivalNow(): number {
  const begin = kivra.DataMgr.getDataInst('Active').getActivityOpenTimeStart(ACTIVITY.festivalTasks);
  const { look = 1 } = festivalOn(dayOf(begin)) ?? {};
  return FESTIVALS[look - 1];
}
