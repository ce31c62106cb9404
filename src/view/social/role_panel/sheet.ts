/*
 * Turns raw numbers into pairs of name and text for attribute lists. A hero's values are picked by
 * the fixed tables below through `lines`, while `gains` takes the tuples that gear yields. Nothing
 * is kept between calls, and the order of the input is the order of the output.
 */
import type { Common } from '../../../../content/made/messages';
import type { RatedAttributes } from '../../../../content/tables/forms';
import { Attrs, OccupationEquipType } from '../../../global/attributes';
import type { Attribute } from '../../../kit/values/attribute_list';
import { lang } from '../../../tables/lang_cn';

/**
 * A number is looked up in the language table, a string is shown as it stands.
 */
type Line = readonly [field: keyof Common.Member, name: number | string];

/**
 * Serves as a key of `lang.EquipMentType`, just like the members of `Attrs`.
 */
const CRITICAL_DAMAGE = 18;
const NUMBERS: readonly Line[] = [
  ['attack', Attrs.atAttack],
  ['phyDef', Attrs.atPhyDef],
  ['maxHP', Attrs.atMaxHP],
  ['magDef', Attrs.atMagDef],
  ['energy', Attrs.atEnergy],
  ['body', Attrs.atBody],
];
const SHARES: readonly Line[] = [
  ['hitRate', Attrs.atHitRate],
  ['dodge', Attrs.atDodge],
  ['crit', Attrs.atCrit],
  ['tough', Attrs.atTough],
  ['damageEnhancePerc', Attrs.atDamageEnhancePerc],
  ['damageReductionPerc', Attrs.atDamageReductionPerc],
  ['skillEnhance', Attrs.atSkillEnhance],
  ['skillResist', Attrs.atSkillResist],
  ['critDamageUp', CRITICAL_DAMAGE],
  ['critDamageDown', '暴伤减免'],
];

/**
 * An attribute without a text gets an empty name, so its value still appears.
 */
const nameOf = (attribute: number) => (lang.EquipMentType as Record<number, string>)[attribute] ?? '';

/**
 * A field the hero lacks is written as 0, so the list keeps its length for each hero.
 */
const lines = (hero: Common.Member, list: readonly Line[], write: (value: number) => string): Attribute[] =>
  list.map(([field, name]) => ({
    name: typeof name === 'number' ? nameOf(name) : name,
    value: write(Number(hero[field] ?? 0)),
  }));

/** What a hero fights with: plain numbers, and shares with two decimals. */
export const heroNumbers = (hero: Common.Member) => lines(hero, NUMBERS, String);
/**
 * Shares are stored in hundredths of a percent: 1250 becomes "12.50%", 5 becomes "0.05%".
 */
export const heroShares = (hero: Common.Member) => lines(hero, SHARES, value => `${(value / 100).toFixed(2)}%`);

/** What gear gives, with no more decimals than there are. */
export const gains = (list: RatedAttributes): Attribute[] =>
  list.map(([attribute, value, percent]) => ({
    name: `${nameOf(attribute)}:`,
    value: !percent && OccupationEquipType.has(attribute) ? value : `${value / 100}%`,
  }));
