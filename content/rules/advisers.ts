import { Attribute } from './attributes';
import { byQuality, MEASURE } from './economy';

/** After so many refinings the next one surely brings a great skill. */
export const REFININGS = 15;
/** `type` of the great skills, which are told of from this quality on. */
export const [GREAT, GREAT_QUALITY] = [4, 4];
/** Only these can be joined to a better one, and each raises the chance by so much percent. */
export const [BEST_JOINED, CHANCE_EACH] = [4, 20];

/** How many attributes an adviser has, each another one. */
export const LINES = 4;
/** What a blue adviser gives at most of each attribute that luck can choose; the last two in 1/10000. */
const MOST: readonly (readonly [Attribute, number])[] = [...MEASURE, [Attribute.Crit, 200], [Attribute.DamageUp, 100]];
const LEAST = 0.25;

/** What luck can give to an adviser of a quality: `from` and `to` may both come up. */
export const adviserLines = (quality: number) =>
  MOST.map(([type, most]) => {
    const to = Math.round(0.8 * most * byQuality(quality));
    return { type, from: Math.ceil(LEAST * to), to };
  });
