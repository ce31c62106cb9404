import { heroOf, portrait, standing } from '../figures/heroes';
import { type Folder, NO_GROUND } from './folder';

const FULL = /-full$/;
/** Makes a figure some 550 units high. */
const FULL_SCALE = 1.15;

/** Head and shoulders of a hero; "NAME-full" is the whole figure, as `standing` puts it. */
const figuresOn =
  (ground?: [string, string]): Folder =>
  name => {
    const hero = heroOf(name.replace(FULL, ''));
    if (!hero) return undefined;
    return FULL.test(name) ? standing(hero, FULL_SCALE) : portrait(hero, 184, 196, ground);
  };

export const figures = figuresOn();
/** For frames that bring a ground of their own. */
export const roleImages = figuresOn(NO_GROUND);
