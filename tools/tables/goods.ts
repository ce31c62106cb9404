import { gearValue, HERO_TOKENS, HERO_VALUES, itemValue } from '../../content/rules/values';
import type { ItemType } from '../../content/tables/forms';
import card from '../../content/tables/heroes/card.json';
import { pieces, piecesOf } from './pieces';

/** A thing, or a handful of it, and what that is worth in gold. */
export interface Good {
  id: number;
  count: number;
  value: number;
  /** Nobody needs it twice. */
  once?: boolean;
}

/** The cheapest things are sold by the hundred, cheap ones by tens. */
const [CHEAPEST, CHEAP] = [0.3, 2];
const BLUE = 3;

export const materials = (...ids: number[]): Good[] =>
  ids.map(id => {
    const value = itemValue(id);
    const count = value <= CHEAPEST ? 100 : value <= CHEAP ? 10 : 1;
    return { id, count, value: count * value };
  });

/** Trigrams with stars end in a 4 or more: these have to be earned. */
const LAST_WITHOUT_STAR = 3;

/** All gear of a type from blue on. */
export const gear = (type: ItemType): Good[] =>
  pieces(type)
    .filter(({ quality, kind }) => quality >= BLUE && (type !== 'TRIGRAM' || kind <= LAST_WITHOUT_STAR))
    .map(({ id, quality }) => ({ id, count: 1, value: gearValue(quality) }));

export const machines: Good[] = piecesOf(70).map(({ id, quality }) => ({
  id,
  count: 1,
  value: gearValue(quality),
  once: true,
}));

/** The troops that have a price by their quality. */
export const troopsFor = (prices: Record<number, number>): Good[] =>
  piecesOf(42)
    .filter(({ quality }) => prices[quality])
    .map(({ id, quality }) => ({ id, count: 1, value: prices[quality] }));

/** Advisers, who have to be found one by one. */
export const advisers: Good[] = piecesOf(41).map(({ id, quality }) => ({ id, count: 1, value: gearValue(quality) }));

const heroes = Object.entries(card)
  .filter(([, hero]) => !('lead' in hero))
  .map(([id, { quality, group }]) => ({ id: Number(id), quality, group }));

/** The heroes of a quality, of all camps or of one. */
export const heroesOf = (quality: number, camp?: number): number[] =>
  heroes.filter(hero => hero.quality === quality && (!camp || hero.group === camp)).map(({ id }) => id);

/** The heroes that have a price by their quality, the cheapest first. */
export const heroesFor = (prices: Record<number, number>, camp?: number): Good[] =>
  Object.entries(prices).flatMap(([quality, value]) =>
    heroesOf(Number(quality), camp).map(id => ({ id, count: 1, value })),
  );

/** From a hero's id to that of its tokens. */
export const tokenOf = (hero: number) => hero + 10_000;

/** Ten tokens of heroes from green to purple, who are made of 10, 20 and 30. */
export const lesserTokens: Good[] = Object.entries({ 2: 8, 3: 10, 4: 20 }).flatMap(([quality, value]) =>
  heroesOf(Number(quality)).map(id => ({ id: tokenOf(id), count: 10, value })),
);

/** Tokens of the heroes from orange on. */
export const heroTokens: Good[] = heroes
  .filter(({ quality }) => HERO_TOKENS[quality])
  .map(({ id, quality }) => ({ id: tokenOf(id), count: 1, value: HERO_VALUES[quality] / HERO_TOKENS[quality] }));
