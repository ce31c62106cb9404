import { pictures } from './folder';

/** Of the widest window. */
const WIDTH = 960;
const HEIGHT = 240;
const SIZE = 150;

/** A broad stroke of a dry brush, from 0 to 720. */
const STROKE =
  'M-10 74C90 58 210 66 330 58C470 50 600 60 730 46V168C640 178 560 170 440 180C300 190 150 178 -10 188Z' +
  'M-10 196C120 190 260 198 400 190C330 200 160 204 -10 202Z' +
  'M730 38C640 46 520 42 380 50C480 40 620 32 730 32Z';
const BRISTLES = 'M-10 96C140 84 300 92 460 82M260 160C420 152 560 158 730 146M-10 150C60 146 120 150 190 146';

/** Words on it, in brushed letters. */
const stroke = (words: string, ink: string, fill: [light: string, dark: string]) => () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">
<defs><linearGradient id="fill" x2="0" y2="1"><stop offset=".2" stop-color="${fill[0]}"/><stop offset=".9" stop-color="${fill[1]}"/></linearGradient>
<text id="words" x="${WIDTH / 2}" y="${HEIGHT / 2 + 46}" font-family="Ma Shan Zheng" font-size="${SIZE}" text-anchor="middle">${words}</text></defs>
<g transform="scale(${WIDTH / 720} 1)"><path d="${STROKE}" fill="${ink}" opacity=".94"/>
<path d="${BRISTLES}" stroke="#fff3d0" stroke-width="3" fill="none" opacity=".14" stroke-linecap="round"/></g>
<use href="#words" stroke="#0b1430" stroke-width="16" stroke-linejoin="round"/>
<use href="#words" fill="url(#fill)"/>
</svg>`;

/** What runs across the stage before a battle. */
export const banner = pictures({
  enemy: stroke('敌将来袭', '#8e1d1d', ['#fffbe0', '#ffc23c']),
  fight: stroke('开战', '#192041', ['#fffbe0', '#ffc23c']),
});
