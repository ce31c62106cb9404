import type { SkeletonFile } from '../../schema/animation';
import { PIXELS_PER_UNIT } from '../render';
import { at, disc, fire, flat, gold, INK, line } from './shapes';

/** Each picture around its own middle, in units. */
const PICTURES: Record<string, { width: number; height: number; svg: string }> = {
  glow: {
    width: 140,
    height: 140,
    svg: `<g opacity=".35">${flat(disc(68), gold.light)}</g><g opacity=".5">${flat(disc(50), gold.light)}</g>`,
  },
  lantern: {
    width: 84,
    height: 88,
    svg:
      line('M0-44V-30', INK, 5) +
      flat('M0-30C26-30 36-16 36 0S26 30 0 30S-36 16-36 0S-26-30 0-30Z', '#e2422c', INK, 4) +
      line('M-14-27C-24-12-24 12-14 27M14-27C24-12 24 12 14 27M0-28V28', fire.rim, 3) +
      line('M-24-14C-28-6-28 4-26 10', '#ff9a78', 5) +
      flat('M-16-36H16V-27H-16ZM-16 27H16V36H-16Z', gold.deep, INK, 4),
  },
  tassel: {
    width: 28,
    height: 64,
    svg:
      line('M0-30V-16', INK, 4) +
      flat('M-6-16H6L9 26L4 22L0 28L-4 22L-9 26Z', '#e2422c', INK, 3.5) +
      flat(disc(6, 0, -15), gold.light, INK, 3.5),
  },
};

/** All pictures side by side, and the lines that tell where. */
function page(): { svg: string; text: string } {
  const lines = ['skeleton.png'];
  let [svg, x, tallest] = ['', 0, 0];
  for (const [name, { width, height, svg: drawing }] of Object.entries(PICTURES)) {
    svg += at(x + width / 2, height / 2, drawing);
    lines.push([name, ...[x, 0, width, height].map(units => units * PIXELS_PER_UNIT)].join(' '));
    x += width;
    tallest = Math.max(tallest, height);
  }
  return {
    svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${x}" height="${tallest}">${svg}</svg>`,
    text: lines.join('\n'),
  };
}

const { svg, text } = page();

/** A lantern that sways in the wind; its tassel follows a little later. */
export const lantern: { svg: string; file: SkeletonFile } = {
  svg,
  file: {
    bones: [{ name: 'hook' }, { name: 'string', parent: 'hook', y: -80 }],
    slots: [
      { name: 'glow', bone: 'hook', picture: 'glow', y: -44 },
      { name: 'tassel', bone: 'string', picture: 'tassel', y: -30 },
      { name: 'lantern', bone: 'hook', picture: 'lantern', y: -44 },
    ],
    animations: {
      sway: {
        seconds: 3,
        bones: {
          hook: { rotation: sway(9, 0) },
          string: { rotation: sway(14, 0.14) },
        },
        slots: {
          glow: {
            opacity: [
              [0, 0.7],
              [0.8, 1],
              [1.7, 0.6],
              [2.3, 0.9],
              [3, 0.7],
            ],
          },
        },
      },
    },
    z: text,
  },
};

/** There and back in three seconds, `late` by a part of them. */
function sway(degrees: number, late: number): [number, number][] {
  const STEPS = 12;
  return Array.from({ length: STEPS + 1 }, (_, i) => {
    const angle = degrees * Math.sin((i / STEPS - late) * 2 * Math.PI);
    return [(i / STEPS) * 3, Math.round(angle * 10) / 10];
  });
}
