import { inside, piece } from '../kit';
import { pictures } from './folder';
import { itemIcon } from './item_icon';

const GROUND = '#2f7d92';
const SIZE = 96;
/** Items are drawn in a square of this side. */
const ITEM = 128;
/** Of the picture in the middle, as a part of the width. */
const SHARE = 0.6;

/** A school of thought: what stands for it on a medallion of its colour. */
const school = (ground: string, emblem: () => string | undefined) => () => {
  const place = `translate(${SIZE / 2} ${SIZE / 2}) scale(${(SIZE * SHARE) / ITEM}) translate(${-ITEM / 2} ${-ITEM / 2})`;
  const medal = inside(piece('insight')).replaceAll(GROUND, ground);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">${medal}<g transform="${place}">${inside(emblem() ?? '')}</g></svg>`;
};

const item = (name: string) => () => itemIcon(name);
const taiji = () => `<svg><g transform="translate(64 64)">${inside(piece('crest-taiji'))}</g></svg>`;

/** What the player's own hero may be enlightened by. */
export const insight = pictures({
  'insight-1': school('#b5382e', item('tiger-tally')),
  'insight-2': school(GROUND, item('book-classic')),
  'insight-3': school('#4a4a8c', taiji),
  'insight-4': school('#7a5a30', item('hegemon-point')),
  'insight-5': school('#4a6a44', item('gear-bronze')),
  'insight-6': school('#6a3a6e', item('jade-seal')),
});
