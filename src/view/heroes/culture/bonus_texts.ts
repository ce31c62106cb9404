import { type Color, cssColor } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getColor } from '../../../helpers/texts/colors';
import { addRtColor, setRtColor } from '../../../helpers/texts/markup';
import { setOneString } from '../../../helpers/things/attributes';
import type { HeroRecord } from '../detail/hero_record';
import { bonusesOf, isFull, stepsOf, type Track, tracks } from './tracks';

/** Of the threshold and of its place in the row, over lacquer. */
const [GREEN, RED] = ['#2cd000', '#d72900'];
/** Rows of `color` for bonuses in force, with their numbers, and for those to come. */
const [IN_FORCE, NUMBER, TO_COME] = [1, 5, 8];

type Colors = readonly [threshold: string, place: string];

const sentence = (track: Track, threshold: number, place: number, [one, other]: Colors) =>
  i18n(tracks[track].texts.next, one, Math.floor(threshold / tracks[track].unit), other, place);

const ALL_IN_FORCE = '各重加成均已激活';

/** Which step brings the next bonus, and what it is. */
export function nextBonus(track: Track, hero: HeroRecord): string {
  const bonus = kivra.DataMgr.getDataInst('Card').getExtraAttr(hero.id, tracks[track].bonuses, stepsOf(track, hero));
  if (!bonus?.index) return '';
  if (isFull(track, hero)) return ALL_IN_FORCE;
  return setRtColor(null, `${sentence(track, bonus.temp, bonus.index, [GREEN, RED])}\n${bonus.str}`);
}

/** All bonuses one below the other, for the silk of the rules. */
export function bonusList(track: Track, hero: HeroRecord): string {
  const onSilk = (row: number): Color => getColor(row).bright;
  const reached = stepsOf(track, hero);
  return bonusesOf(track, hero)
    .map(([threshold, ...attribute], place) => {
      const isInForce = threshold <= reached;
      const [line, number] = isInForce ? [IN_FORCE, NUMBER] : [TO_COME, TO_COME];
      const colors: Colors = [cssColor(onSilk(line)), cssColor(onSilk(number))];
      return addRtColor(`${sentence(track, threshold, place + 1, colors)} ${setOneString(attribute)}`, onSilk(line));
    })
    .join('\n');
}
