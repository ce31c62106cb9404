import type { Common } from '../../content/made/messages';
import { placesText } from '../../content/rules/terms';
import { lang } from '../tables/lang_cn';

/** The player's rank, from 1; 0 for who has none. Who is not among the first of a list stands at its end. */
export function ownRank(list: readonly Partial<Common.RankEntry>[]): number {
  const place = list.findIndex(({ roleId }) => roleId === RoleId);
  return list[place]?.rank || place + 1;
}

/** Where somebody stands; 0 is nowhere yet. */
export const placeText = (place = 0): string => (place ? placesText(place) : lang.NotOnTheList);
