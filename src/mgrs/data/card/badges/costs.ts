import { itemEnough } from '../../../../helpers/things/prices';
import { getItemDataAtStr, type RewardDefinition } from '../../../../helpers/things/rewards';
import { setting } from '../../../../tables/setting';

/** Functions that have to be open. */
export const BUTTON = { equipment: 1001, ornaments: 1002, mounts: 1003, weapons: 1004, silkBags: 1005, souls: 1074 };

/** Rows of `configvalue` with the highest levels of all that is raised. */
export const CAPS = { hero: 10005, equipment: 10006, ornaments: 10007, mounts: 10008, weapons: 10009 };

/** Whether something can still be raised; what has no cap cannot. */
export const isBelow = (level = 0, caps: number, place: number) => level < Number(setting(caps, [])[place]);

/** Whether the player has all that the next step takes. Without a row there is none. */
export const canPay = (row?: { cost?: RewardDefinition }): boolean =>
  !!row && getItemDataAtStr(row.cost, false).every(cost => itemEnough(cost));

/** The same of a single part of the price. */
export const canPaySome = (row?: { cost?: RewardDefinition }): boolean =>
  getItemDataAtStr(row?.cost, false).some(cost => itemEnough(cost));
