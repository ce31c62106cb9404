/*
 * Turns a hero's growth numbers and its `card` row into attribute values, into the gains of a
 * rank, star or study step, and into the text of the next extra bonus. Nothing is kept between
 * calls: the row is looked up anew for each question, and the hero or card id comes from the
 * caller. Only the hit points by uid reach into the bag, through `hero_lists`, and then take the
 * same path as any hero's attributes.
 */
import { SETTING } from '../../../../content/names';
import { attributesOf, times, UNTRAINED, WHOLE } from '../../../../content/rules/attributes';
import type { Attributes, RatedAttributes } from '../../../../content/tables/forms';
import type { CardRow } from '../../../../content/tables/heroes/heroes.rows';
import { Attrs } from '../../../global/attributes';
import { setOneString } from '../../../helpers/things/attributes';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { getBagCardByUid, type Hero } from './hero_lists';

/** Values by attribute. */
type Values = Record<number, number>;
/**
 * Columns of a `card` row whose entries begin with a threshold, followed by the attribute that it
 * brings.
 */
type Bonus = 'lvextra' | 'advanceextra' | 'starextra' | 'studyextra' | 'awakenextra';

/**
 * `isPer` stays undefined when the attribute list has no third number.
 */
interface AttributeRow {
  attrName: number;
  value: number;
  isPer?: number;
}

const card = (id: number): CardRow | undefined => Config('card')?.[id];

/**
 * The attributes of a hero in the bag, not rounded. `extra` raises them further: "attribute:share|…", in hundredths
 * of a percent.
 */
export function getCardAttr({ id, ...growth }: Hero, extra?: string): Values {
  // "1:1000|2:500" becomes { 1: 1000, 2: 500 }; of an attribute named twice the last share counts.
  // Without `extra` the split still yields one pair, but its value is undefined and the `?? 0`
  // below makes it no raise.
  const extras: Values = Object.fromEntries((extra || '').split('|').map(pair => pair.split(':').map(Number)));
  // The hero's own fields come last and win, so `UNTRAINED` fills in only those that are absent.
  const attributes = attributesOf(card(id) ?? {}, { ...UNTRAINED, ...growth });
  // Only attributes that the hero has are raised: 1000 with a share of 1000 gives 1100, while a
  // share for a missing attribute adds nothing.
  return Object.fromEntries(
    Object.entries(attributes).map(([attribute, value]) => [
      attribute,
      value * (1 + (extras[Number(attribute)] ?? 0) / WHOLE),
    ]),
  );
}

export function getCardHpByUid(uid: number): number {
  const hero = getBagCardByUid(uid);
  // A uid that the bag's `cardUidData` lacks counts as 0 hit points, so sums over several uids go
  // on.
  if (!hero) {
    console.log('没这个武将 uid', uid);
    return 0;
  }
  return getCardAttr(hero)[Attrs.atMaxHP] ?? 0;
}

// ---- now and one step on

export const getRankData = (cardId: number, rank: number): RatedAttributes => times(card(cardId)?.advanceattr, rank);

export const getStarData = (cardId: number, star: number): RatedAttributes => times(card(cardId)?.starattr, star);

export const getStudyData = (cardId: number, study: number): RatedAttributes => times(card(cardId)?.studyattr, study);

/**
 * A hero without a rank counts as rank 0, so the next step is then a single one.
 */
export const getNowAndNextRankData = ({ id, rank = 0 }: Hero) => ({
  nowData: getRankData(id, rank),
  nextData: getRankData(id, rank + 1),
});

export const getNowAndNextStarData = ({ id, star = 0 }: Hero) => ({
  nowData: getStarData(id, star),
  nextData: getStarData(id, star + 1),
});

export const getNowAndNextStudyData = ({ id, study = 0 }: Hero) => ({
  nowData: getStudyData(id, study),
  nextData: getStudyData(id, study + 1),
});

/** The next bonus in words, its threshold, and which threshold that is, from 1; the last one when all are reached. */
export function getExtraAttr(
  cardId: number,
  column: Bonus,
  level: number,
): { str: string; temp: number; index: number } | undefined {
  const row = card(cardId);
  if (!row) return undefined;
  const bonuses = row[column] ?? [];
  // A threshold equal to the level is already reached: with 10, 20 and 30, level 10 leads on to
  // 20. `find` takes the first match, so the rows must stand in ascending order.
  const next = bonuses.find(([threshold]) => threshold > level);
  // Several rows may share a threshold, and the index counts steps, not rows: 5, 10, 10 makes two
  // steps.
  const thresholds = [...new Set(bonuses.map(([threshold]) => threshold))];
  // With no bonuses at all `temp` is 0, which is not found among the thresholds, so the index
  // becomes 0 too.
  const temp = next?.[0] ?? thresholds.at(-1) ?? 0;
  const [, ...attribute] = next ?? bonuses[0] ?? [];
  const [name, value] = [SETTING.growthNameColor, SETTING.growthValueColor].map(id => setting(id, ''));
  return {
    str: setOneString(attribute as RatedAttributes[number], [name, value]),
    temp,
    index: thresholds.indexOf(temp) + 1,
  };
}

// ---- rows of attribute lists

export const getAttrChangeData = (attributes: Attributes | RatedAttributes): AttributeRow[] =>
  attributes.map(([attrName, value, isPer]) => ({ attrName, value, isPer }));

/** Only these attributes, in this order. */
export function getAttrByPos(
  attributes: Attributes | RatedAttributes,
  ids: readonly (number | string)[],
): AttributeRow[] {
  const rows = getAttrChangeData(attributes);
  // Both sides go through `Number` because ids may come as text, such as '2'. An id without a row
  // drops out, and of repeated attributes only the first row is taken.
  return ids.flatMap(id => rows.find(({ attrName }) => Number(attrName) === Number(id)) ?? []);
}
