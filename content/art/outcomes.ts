import { inside, piece } from './kit';

const WIDTH = 640;
const HEIGHT = 420;
const MIDDLE = WIDTH / 2;

interface Look {
  word: string;
  /** From top to bottom. */
  fill: [light: string, middle: string, dark: string];
  rim: string;
  shine: string;
  /** What lies behind the word. */
  emblem: string;
}

/** A piece of the kit, by the point around which it is turned. */
const put = (name: string, [x, y]: [number, number], at: [number, number], scale: number, turn = 0) =>
  `<g transform="translate(${at}) rotate(${turn}) scale(${scale}) translate(${-x} ${-y})">${inside(piece(name))}</g>`;

/** How a battle has ended, in brushed letters. */
const draw = ({ word, fill, rim, shine, emblem }: Look) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">
<defs><linearGradient id="fill" x2="0" y2="1"><stop offset=".15" stop-color="${fill[0]}"/><stop offset=".5" stop-color="${fill[1]}"/><stop offset=".9" stop-color="${fill[2]}"/></linearGradient>
<g id="word" font-family="Ma Shan Zheng" font-size="210" text-anchor="middle"><text transform="translate(${MIDDLE - 98} 306) rotate(-3)">${word[0]}</text><text transform="translate(${MIDDLE + 98} 310) rotate(3)">${word[1]}</text></g></defs>
${emblem}
<g stroke-linejoin="round"><use href="#word" y="9" stroke="#0b1430" stroke-width="34" opacity=".4"/><use href="#word" stroke="${rim}" stroke-width="34"/><use href="#word" stroke="${shine}" stroke-width="16"/></g>
<use href="#word" fill="url(#fill)"/>
</svg>`;

const SWORD: [number, number] = [23, 68];
const PLAQUE: [number, number] = [180, 48];

/** The SVG text of the large words over a battle that is over, by the name of the frame. */
export const outcomes = (): Record<string, string> => ({
  'outcome-win': draw({
    word: '大捷',
    fill: ['#fffbe0', '#ffd24a', '#e07a1c'],
    rim: '#5c1418',
    shine: '#b52c24',
    emblem:
      put('sword', SWORD, [MIDDLE, 200], 3.2, -42) +
      put('sword', SWORD, [MIDDLE, 200], 3.2, 42) +
      put('title', PLAQUE, [MIDDLE, 322], 1.6),
  }),
  'outcome-lose': draw({
    word: '战败',
    fill: ['#f4f8fa', '#a9bcc9', '#56697c'],
    rim: '#192041',
    shine: '#0f2440',
    emblem: put('plate', PLAQUE, [MIDDLE, 322], 1.6),
  }),
});
