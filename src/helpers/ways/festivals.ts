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

/** The festival that runs, or else has run last. */
export const festivalNow = () =>
  festivalOn(dayOf(kivra.DataMgr.getDataInst('Active').getActivityOpenTimeStart(ACTIVITY.festivalTasks)));

/** Its screen. */
export const festivalScreen = (): number => FESTIVALS[(festivalNow()?.look ?? 1) - 1];
