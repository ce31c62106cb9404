import * as city from './city';
import * as common from './common';
import * as heroes from './heroes';
import * as main from './main';
import * as offers from './offers';
import * as social from './social';
import * as war from './war';

export { GEAR } from './gear';
export { CURRENCY, HERO, ITEM } from './items';

/**
 * Names of the numbers that tables, client and server share. Each system has its own file, and so have things,
 * which all systems give and take; the check compares all of them with the tables.
 */

/** What opens by its number, as `TaskViewNum` tells. */
export const VIEW = {
  ...common.VIEW,
  ...main.VIEW,
  ...heroes.VIEW,
  ...city.VIEW,
  ...war.VIEW,
  ...social.VIEW,
  ...offers.VIEW,
};

/** Functions, by their rows in `buttonsort`. */
export const BUTTON = {
  ...main.BUTTON,
  ...heroes.BUTTON,
  ...city.BUTTON,
  ...war.BUTTON,
  ...social.BUTTON,
  ...offers.BUTTON,
};

/** What can be done so often a day: rows of `globalcount`. */
export const COUNTER = { ...city.COUNTER, ...war.COUNTER, ...social.COUNTER, ...offers.COUNTER };

/** When something goes on each day: rows of `limitedtimeactive`. */
export const HOURS = { ...city.HOURS, ...social.HOURS };

/** Kinds of battles, as reports and the global `BattleType` number them. */
export const BATTLE = { ...main.BATTLE, ...city.BATTLE, ...war.BATTLE, ...social.BATTLE };

export const ACTIVITY = { ...main.ACTIVITY, ...offers.ACTIVITY };

/** Rows of `configvalue`. */
export const SETTING = {
  ...common.SETTING,
  ...main.SETTING,
  ...heroes.SETTING,
  ...city.SETTING,
  ...war.SETTING,
  ...social.SETTING,
  ...offers.SETTING,
};
