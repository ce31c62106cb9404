import { CURRENCY } from '../names';

/** What a battle of the hegemony brings, and as many points. */
export const VICTORY = { id: CURRENCY.contestPoint, count: 40 };
export const DEFEAT = { id: CURRENCY.contestPoint, count: 20 };

/** Who stands here or higher may challenge those before. */
export const LAST_CHALLENGER = 20;
