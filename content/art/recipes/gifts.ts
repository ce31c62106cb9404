import { dyed } from '../dyed';
import { inside, view } from '../kit';
import { type Layer, picture } from '../picture';

type Size = [width: number, height: number];

const SCENE: Size = [664, 640];
const CARD: Size = [632, 380];
/** What they go on with above that, for high windows. */
const ABOVE = { scene: 240, card: 150 };

/** From the top to the mountains. */
const SKIES = {
  day: ['#4a9fb4', '#f4e4b4'],
  night: ['#2a1858', '#8a5ac0'],
  moon: ['#16204f', '#3a6aa8'],
  morning: ['#f2a458', '#fce6b4'],
};

interface Land {
  sky: keyof typeof SKIES;
  hills: Layer[];
  clouds: Layer[];
  /** Lies over the hills. */
  shade?: string;
}

/** Hills below a clear sky, for words to be written on it. */
function land({ sky, hills, clouds, shade }: Land, size: Size, above: number): string {
  const area = `M0 0H${size[0]}V${size[1]}H0Z`;
  const [top, low] = SKIES[sky];
  const rise = inside(picture(hills, ...size));
  const veil = shade
    ? `<mask id="hills"><g filter="url(#white)">${rise}</g></mask><path d="${area}" fill="${shade}" opacity=".6" mask="url(#hills)"/>`
    : '';
  return `<defs><linearGradient id="${sky}" x2="0" y2="1"><stop stop-color="${top}"/><stop offset=".8" stop-color="${low}"/></linearGradient>
<filter id="white"><feColorMatrix values="0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 0 0 0 1 0"/></filter></defs>
<path d="M0 1V${-above}H${size[0]}V1Z" fill="${top}"/><path d="${area}" fill="url(#${sky})"/>${rise}${veil}${inside(picture(clouds, ...size))}`;
}

const higher = (markup: string, [width, height]: Size, above: number) =>
  view(`<svg>${markup}</svg>`, [0, -above, width, height + above]);

/** Around a point. */
const shine = (x: number, y: number, radius: number) =>
  `<defs><radialGradient id="shine"><stop stop-color="#fff0b0" stop-opacity=".8"/><stop offset="1" stop-color="#fff0b0" stop-opacity="0"/></radialGradient></defs>
<circle cx="${x}" cy="${y}" r="${radius}" fill="url(#shine)"/>`;

const plain: Pick<Land, 'hills' | 'clouds'> = {
  hills: [
    ['bg-peaks-far', -20, 250],
    ['bg-peaks-near', -20, 330],
    ['bg-ground-mid', -20, 526],
  ],
  clouds: [
    ['bg-cloud', 468, 74, 1],
    ['bg-cloud', 84, 226, 0.8],
  ],
};

/** An open chest in the hills. */
const chest = (sky: 'day' | 'night', colour: string) => () => {
  const drawing = inside(dyed('chest-large-ready')[`chest-large-ready-${colour}`]);
  const ground = land({ sky, ...plain, shade: sky === 'night' ? '#3a2470' : undefined }, SCENE, ABOVE.scene);
  const place = 'translate(245 566) scale(2.9)';
  return higher(`${ground}${shine(245, 420, 290)}<g transform="${place}">${drawing}</g>`, SCENE, ABOVE.scene);
};

const peaks: Pick<Land, 'hills' | 'clouds'> = {
  hills: [
    ['bg-peaks-far', -40, 130],
    ['bg-peaks-near', -40, 190],
  ],
  clouds: [
    ['bg-cloud', 40, 316, 1.1],
    ['bg-cloud', 300, 330, 1],
    ['bg-cloud', 470, 310, 1.2],
  ],
};

/** Behind a card that hangs on the left. */
const card = (sky: 'moon' | 'morning', shade?: string) => () =>
  higher(`${land({ sky, ...peaks, shade }, CARD, ABOVE.card)}${shine(156, 190, 220)}`, CARD, ABOVE.card);

export const cards = { 'card-month': card('moon', '#1a2c6e'), 'card-forever': card('morning') };

/** Of packs. */
export const gifts = {
  'gift-bronze': chest('day', 'bronze'),
  'gift-silver': chest('day', 'silver'),
  'gift-gold': chest('day', 'gold'),
  'treasure-gold': chest('night', 'gold'),
  'treasure-jade': chest('night', 'jade'),
  'treasure-qilin': chest('night', 'qilin'),
};
