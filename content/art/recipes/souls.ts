import { inside, view } from '../kit';
import { picture } from '../picture';

const WIDTH = 692;
const SOULS = { height: 474, x: 346, y: 231 };

/** Stars over a land at night, where a hero stands among his war souls. */
export function souls(): string {
  const { height, x, y } = SOULS;
  const land = picture(
    [
      ['bg-sky', 0, -120],
      ['bg-peaks-far', 0, 20],
      ['bg-peaks-near', 0, 90],
    ],
    WIDTH,
    height,
  );
  const ring = picture(
    [
      ['soul-ring', x, y, 444 / 460],
      ['soul-stand', x + 2 - 115, y + 134, 230 / 300],
    ],
    WIDTH,
    height,
  );
  const night = [
    ['0', '#152a6a', 0.72],
    ['.55', '#16235a', 0.78],
    ['1', '#101a40', 1],
  ].map(([offset, colour, opacity]) => `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`);
  const dusk = `<defs><linearGradient id="souls-night" x2="0" y2="1">${night.join('')}</linearGradient></defs>
<path d="M0 0H${WIDTH}V${height}H0Z" fill="url(#souls-night)"/>`;
  return view(`<svg>${inside(land)}${dusk}${inside(ring)}</svg>`, [0, 0, WIDTH, height]);
}
