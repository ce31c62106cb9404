import { view } from '../kit';
import { boundsOf } from '../render';
import { figure, type Hero } from './figure';
import generals from './generals.json';
import list from './heroes.json';
import monsters from './monsters.json';
import outfits from './outfits.json';
import people from './people.json';
import players from './players.json';

/** The recipes of all heroes by name, with the player's own for each job and sex. */
export const heroes = { ...list, ...generals, ...players, ...monsters, ...people } as Record<string, Hero>;

/** Some hair is cut for a helmet. */
const UNDER_OUTFITS: Record<string, string> = { young: 'swept' };

/** A hero by name; the player's own in an outfit is named after both: player-bow-1-dragon. */
export function heroOf(name: string): Hero | undefined {
  if (Object.hasOwn(heroes, name)) return heroes[name];
  const [, wearer, outfit] = /^(.+)-([a-z]+)$/.exec(name) ?? [];
  if (!Object.hasOwn(players, wearer) || !Object.hasOwn(outfits, outfit)) return undefined;
  const hero = heroes[wearer];
  const worn = outfits[outfit as keyof typeof outfits];
  return { ...hero, hair: hero.hair && (UNDER_OUTFITS[hero.hair] ?? hero.hair), arm: undefined, scarf: false, ...worn };
}

/** Where a head is, in the space of the parts. */
const HEADS = { human: '-130 -486 268 286', beast: '-34 -372 268 286' };
/** The same with more room, for cards. */
const CARD_HEAD = '-145 -488 298 317';

/** The same without weapon and flags: at home, at a banquet, among horses. */
export const unarmed = (hero: Hero): Hero => ({ ...hero, weapon: undefined, off: undefined, flags: false });

/** Head and shoulders, filling `width` x `height`, unarmed. */
export function portrait(
  hero: Hero,
  width = 92,
  height = 98,
  [light, dark] = ['#ffe0a0', '#cf6a12'],
  head = HEADS[hero.beast ? 'beast' : 'human'],
): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${head}" preserveAspectRatio="xMidYMid slice">
<defs><radialGradient id="lit" cy=".4" r=".7"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient></defs>
<path d="M-400-700H400V200H-400Z" fill="url(#lit)"/>${figure(unarmed(hero), 'idle', 0, { shadow: false })}</svg>`;
}

/** For the card of a hero, whose quality shows behind the head. */
export const cardHead = (hero: Hero) => portrait(hero, 94, 100, ['transparent', 'transparent'], CARD_HEAD);

/** Room below the feet of a standing hero, for the shadow and the end of a bow. */
const BELOW_FEET = 64;

/**
 * A hero with weapon in a tight box. The feet stand in the middle of its width,
 * `below` x `scale` above its lower edge.
 */
export function standing(hero: Hero, scale = 0.7, below = BELOW_FEET): string {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg">${figure(hero)}</svg>`;
  const { x, y, width } = boundsOf(svg);
  const side = Math.ceil(Math.max(-x, x + width));
  const top = Math.floor(y);
  return view(svg, [-side, top, side * 2, below - top], scale);
}
