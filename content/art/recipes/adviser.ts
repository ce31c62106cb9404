import { view } from '../kit';
import advisers from '../things/advisers.json';
import { armed, type Badge } from '../things/badge';
import type { Folder } from './folder';

/** Down to the chest of a figure. */
const WINDOW: [number, number, number, number] = [-158, -500, 316, 368];
const SCALE = 0.7;
/** By quality: the upper and the lower colour of the land behind. */
const GROUNDS = [
  ['#c08a5c', '#5a3020'],
  ['#bfe8b0', '#3f8f60'],
  ['#bfe4fa', '#4a86c0'],
  ['#e4ccfa', '#8a5cc0'],
  ['#ffe2ae', '#d88a40'],
  ['#ffcfb4', '#c8503c'],
  ['#fff4b8', '#d0a030'],
];
const HILLS = 'M-158-220C-130-330-90-330-60-250C-40-290 0-290 30-240C70-330 120-330 158-230V-132H-158Z';
const NAME = /^(adviser-[a-z]+)-([1-7])$/;

/** An adviser before his land, for a scroll: "adviser-lusu-5" in the colours of that quality. */
export const adviser: Folder = name => {
  const [, who = '', quality = 1] = NAME.exec(name) ?? [];
  const person = (advisers as Record<string, Omit<Badge, 'badge'> | undefined>)[who];
  if (!person) return undefined;
  const [upper, lower] = GROUNDS[Number(quality) - 1];
  const [x, y, width, height] = WINDOW;
  const land =
    `<defs><linearGradient id="land" x2="0" y2="1"><stop offset="0" stop-color="${upper}"/><stop offset="1" stop-color="${lower}"/></linearGradient></defs>` +
    `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="url(#land)"/>` +
    '<circle cx="70" cy="-400" r="58" fill="#fff6dc" opacity=".55"/>' +
    `<path d="${HILLS}" fill="${lower}" opacity=".55"/>`;
  return view(`<svg>${land}${armed({ ...person, badge: 'scholar', cape: false, scarf: false })}</svg>`, WINDOW, SCALE);
};
