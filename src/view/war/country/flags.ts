import { getCampName } from '../../../helpers/texts/colors';

/** What belongs to a country is drawn in its colour: endings of the names of pictures, the last one for nobody. */
const FLAGS = ['wei', 'shu', 'wu', 'none'];
/** Colours of the characters on their banners. */
export const BANNER_INKS = ['#2a5596', '#2a7a48', '#a83c28'];
const FIRST_RAIDERS = 10;

export const flagOf = (country = 0): string => FLAGS[country - 1] ?? FLAGS[3];

export const isRaiders = (country = 0): boolean => country >= FIRST_RAIDERS;

/** Whose a team is. */
export const sideName = (country?: number): string => (isRaiders(country) ? '黄巾' : getCampName(country));

/** A town has roofs in the colour of who holds it; capitals never change. */
export function townOf({ citybuild = '', type }: { citybuild?: string; type?: number }, country?: number): string {
  return `art/warbuild/${citybuild}${type ? '' : `-${flagOf(country)}`}`;
}
