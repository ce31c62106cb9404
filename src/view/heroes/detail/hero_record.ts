import type { Bag, Common } from '../../../../content/made/messages';
import { dataOf } from '../../../helpers/data';
import { Config } from '../../../tables/config';
import { rowWith } from '../../../tables/row_with';

/** A hero of the team, of the bag, or one that the player does not have. */
export type HeroRecord = { id: number } & Partial<Common.Member & Bag.BagHero>;

/** Attributes by their numbers, as fields of a hero in the team. */
const FIELDS = {
  1: 'maxHP',
  2: 'attack',
  3: 'hitRate',
  4: 'dodge',
  5: 'phyDef',
  6: 'magDef',
  7: 'crit',
  8: 'tough',
  9: 'energy',
  10: 'backEnergy',
  11: 'damageEnhancePerc',
  12: 'damageReductionPerc',
  13: 'skillEnhance',
  14: 'skillResist',
} as const;
export type HeroAttribute = keyof typeof FIELDS;

export const levelOf = ({ level, lv = 1 }: HeroRecord) => level ?? lv;

/** What the server reckoned for the team, else the value given. */
export function valueOfHero(hero: HeroRecord, attribute: HeroAttribute, base: Record<number, number>): number {
  return hero[FIELDS[attribute]] || Math.floor(base[attribute] ?? 0);
}

/** The hero's own skill and the ordinary blow: awakening and enlightenment bring better ones. */
export function skillsOf(hero: HeroRecord): readonly number[] {
  const card = Config('card')?.[hero.id];
  return (card?.lead ? enlightened(card.type) : awakened(hero))?.skill ?? card?.skill ?? [];
}

function awakened({ id, awaken = 0 }: HeroRecord) {
  return rowWith('cardawaken', { cardid: id, lv: awaken });
}

function enlightened(job = 0) {
  const { dressed, list = [] } = kivra.NewStore.getData('KaiwuData');
  const insight = dressed ? dataOf(list, 'id', dressed) : undefined;
  return insight && rowWith('cardsatorrank', { job, itemid: dressed, lv: insight.rank });
}
