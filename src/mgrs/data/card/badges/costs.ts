import { itemEnough } from '../../../../helpers/things/prices';
import { getItemDataAtStr, type RewardDefinition } from '../../../../helpers/things/rewards';
import { setting } from '../../../../tables/setting';

/** Whether something can still be raised; what has no cap cannot. */
export const isBelow = (level = 0, caps: number, place: number) => level < Number(setting(caps, [])[place]);

/** Whether the player has all that the next step takes. Without a row there is none. */
export const canPay = (row?: { cost?: RewardDefinition }): boolean =>
  !!row && getItemDataAtStr(row.cost, false).every(cost => itemEnough(cost));

/** The same of a single part of the price. */
export const canPaySome = (row?: { cost?: RewardDefinition }): boolean =>
  getItemDataAtStr(row?.cost, false).some(cost => itemEnough(cost));
