/*
 * Works out what ornaments and silk bags give at their level, for one piece, for the next level or
 * for many added up. Both kinds go through one function whose flag picks the table, and the score
 * and the single-attribute lookup read its result.
 */
import { SETTING } from '../../../../../content/names';
import { WHOLE } from '../../../../../content/rules/attributes';
import { ornamentGains } from '../../../../../content/rules/gear';
import type { RatedAttributes } from '../../../../../content/tables/forms';
import { Attrs, type GearRecord } from '../../../../global/attributes';
import { merged } from '../../../../helpers/things/attributes';
import { Config } from '../../../../tables/config';
import { setting } from '../../../../tables/setting';

/** What an ornament's score counts, by the places of its weights in `configvalue`. */
const SCORED = [Attrs.atAttack, Attrs.atPhyDef, Attrs.atMagDef, Attrs.atMaxHP];

/**
 * Takes the first line of the attribute and gives undefined if there is none, which the score
 * turns into 0.
 */
const valueIn = (list: RatedAttributes, attribute: number) => list.find(([id]) => id === attribute)?.[1];

/** What an ornament gives at a level, or with `isSilkBag` a silk bag. */
export const getErnamentsData = (id: number, level?: number, isSilkBag: number | boolean = false): RatedAttributes =>
  ornamentGains(Config(isSilkBag ? 'jewely' : 'specialty')?.[id], level);

export function getNowAndNextErnamentsData({ id, lv = 0 }: GearRecord, isSilkBag: number | boolean = false) {
  return { nowData: getErnamentsData(id, lv, isSilkBag), nextData: getErnamentsData(id, lv + 1, isSilkBag) };
}

/**
 * Only the name differs: the flag still defaults to ornaments, so callers have to pass it for a
 * silk bag.
 */
export { getNowAndNextErnamentsData as getNowAndNextSilkbagData };

export const getAllErnamentsAttr = (ornaments: readonly GearRecord[]): RatedAttributes =>
  merged(ornaments.flatMap(({ id, lv }) => getErnamentsData(id, lv)));

export const getAllSilkbagAttr = (silkBags: readonly GearRecord[]): RatedAttributes =>
  merged(silkBags.flatMap(({ id, lv }) => getErnamentsData(id, lv, true)));

/** Ranks an ornament among others. */
export function getErnamentScore({ id, lv }: GearRecord): number {
  const attributes = getErnamentsData(id, lv);
  // Weights are matched to SCORED by place, so both orders must agree; a missing weight counts as
  // 0. Values 200 and 50 with weights 3 and 2 add up to 700 before the division.
  const weights = setting(SETTING.ornamentWeights, []).map(Number);
  const score = SCORED.reduce(
    (sum, attribute, place) => sum + (valueIn(attributes, attribute) ?? 0) * (weights[place] ?? 0),
    0,
  );
  // Rounded down once, after all parts are summed.
  return Math.floor(score / WHOLE);
}

/** What a silk bag gives of one attribute. */
export const getSkilBagData = ({ id, lv }: GearRecord, attribute: number): number | undefined =>
  valueIn(getErnamentsData(id, lv, true), attribute);
