import type { Common } from '../../content/made/messages';
import { lang } from '../tables/lang_cn';
import { i18n } from './i18n';

const TEXTS = { place: 1001571, ranks: 1002583, rest: 1002184 };
/** The last ranks have no end. */
const ENDLESS = 999;

/** The player's rank, from 1; 0 for who has none. Who is not among the first of a list stands at its end. */
export function ownRank(list: readonly Partial<Common.RankEntry>[]): number {
  const place = list.findIndex(({ roleId }) => roleId === RoleId);
  return list[place]?.rank || place + 1;
}

/** Where somebody stands; 0 is nowhere yet. */
export const placeText = (place: number | string = 0): string => (place ? i18n(TEXTS.place, place) : lang.NotOnTheList);

/** One rank, or some: "4~10". */
export const rankRange = (first: number, last: number, to = '~'): string =>
  first === last ? String(first) : first + to + last;

/** A place, or some: "第4-10名". */
export const placesText = (first: number, last: number): string =>
  last < ENDLESS ? placeText(rankRange(first, last, '-')) : i18n(TEXTS.rest, first);

/** Who gets a prize. All who are left take two lines. */
export const prizeRanks = (first: number, last: number): string =>
  last < ENDLESS ? i18n(TEXTS.ranks, rankRange(first, last)) : i18n(TEXTS.rest, first).replace('及', '\n及');
