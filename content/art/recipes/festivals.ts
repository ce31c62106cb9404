import { heroes } from '../figures/heroes';
import { piece, view } from '../kit';
import { boundsOf } from '../render';
import { composed } from '../scenes';
import { type Mount, mountFigure } from '../things/mount';
import mounts from '../things/mounts.json';
import type { Folder } from './folder';

/** Who is fought in the middle of a month, and on what he rides. */
const TYRANTS = [
  ['huaxiong', 'xiliang-horse'],
  ['lvbu', 'red-hare'],
  ['dongzhuo', 'black-steed'],
] as const;
const SCALE = 0.8;
const BELOW_HOOVES = 30 / SCALE;

/** In the saddle under his flags, with the hooves in the middle of the width. */
function tyrant(name: string, mount: keyof typeof mounts): string {
  const rider = { ...heroes[name], flags: true };
  const svg = `<svg xmlns="http://www.w3.org/2000/svg">${mountFigure(mounts[mount] as Mount, rider)}</svg>`;
  const { x, y, width } = boundsOf(svg);
  const side = Math.ceil(Math.max(-x, x + width));
  const top = Math.floor(y);
  return view(svg, [-side, top, side * 2, BELOW_HOOVES - top], SCALE);
}

export const tyrants = Object.fromEntries(
  TYRANTS.map(([name, mount], i) => [`tyrant-${i + 1}`, () => tyrant(name, mount)]),
);

/** Of each festival: its name in letters, and where its people stand. */
export const actbg: Folder = name => {
  const [, kind, festival] = /^(title_name|rechange_bg)_([1-5])$/.exec(name) ?? [];
  if (!kind) return undefined;
  return kind === 'title_name' ? piece(`festival-title-${festival}`) : composed(`festival-place-${festival}`);
};

/** Of each tyrant: his battlefield, and his name, whatever his state. */
export const yuezhong: Folder = name => {
  const [, kind, number] = /^(field|name)-([1-3])\d?$/.exec(name) ?? [];
  if (!kind) return undefined;
  return kind === 'name' ? piece(`tyrant-name-${number}`) : composed(`tyrant-field-${number}`);
};

/** The stages of the game of cards. */
export const chapters = Object.fromEntries(
  [1, 2, 3, 4, 5].map(stage => [`chapter-${stage}`, () => composed(`chapter-${stage}`)]),
);
