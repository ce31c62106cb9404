/*
 * Writes all the suits as two rich texts, conditions and gains, coloured by whether the given
 * souls meet them.
 */
import { i18n } from '../../../helpers/i18n';
import { addRtColor } from '../../../helpers/texts/markup';
import { setOneString } from '../../../helpers/things/attributes';
import { ENOUGH, look, SHORT } from '../../../kit/text';
import { Config } from '../../../tables/config';
import type { Piece } from '../gear/piece_after';

const CAPTION = 1001084;
const UNMET = '#8b7a62';

/** What so many souls of a level give together: the condition of each suit, and its attributes. */
export function suitTexts(souls: readonly Piece[]): { conditions: string; gains: string } {
  const texts = Object.values(Config('soulsuit') ?? {}).map(({ count = 0, level = 0, attr = [] }) => {
    // Counts as `soul_suit` does, but the number isn't capped here: four qualifying souls for a
    // suit of three read (4/3).
    const have = souls.filter(({ lv = 1 }) => lv >= level).length;
    const isMet = have >= count;
    const caption = addRtColor(i18n(CAPTION, count, level), isMet ? ENOUGH : look.note.color);
    const progress = addRtColor(`(${have}/${count})`, isMet ? ENOUGH : SHORT);
    const gains = attr.map(attribute => setOneString(attribute)).join(' ');
    return { condition: `${caption}${progress}:`, gains: addRtColor(gains, isMet ? ENOUGH : UNMET) };
  });
  // Both texts keep the order of the table, one line for each suit, so a condition and its gains
  // stand at the same height side by side. An empty table gives two empty strings.
  return {
    conditions: texts.map(({ condition }) => condition).join('\n'),
    gains: texts.map(({ gains }) => gains).join('\n'),
  };
}
