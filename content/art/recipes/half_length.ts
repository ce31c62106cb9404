import { figure } from '../figures/figure';
import { view } from '../kit';
import { boundsOf } from '../render';
import { ofHeroes } from './folder';

/** Makes a head some 350 units high. */
const SCALE = 1.4;
/** Of the cut, above the feet. */
const HIP = 70;

/** Heroes down to the hip, for a talk. The body stands in the middle of the width. */
export const halfLengths = ofHeroes(hero => {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg">${figure(hero, 'idle', 0, { shadow: false })}</svg>`;
  const { x, y, width } = boundsOf(svg);
  const side = Math.ceil(Math.max(-x, x + width));
  const top = Math.floor(y);
  return view(svg, [-side, top, side * 2, -HIP - top], SCALE);
});
