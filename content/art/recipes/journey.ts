import { figure } from '../figures/figure';
import { heroes } from '../figures/heroes';
import { posesOf } from '../figures/poses';
import { inside, piece } from '../kit';
import { kit, pictures } from './folder';

/** Of a walker's frames, in the space of the parts, with the feet at (0, 0). */
const FRAME = { left: -240, top: -560, width: 440, height: 600 };
const WALKER_SCALE = 0.42;

/** The steps of a walking hero side by side. */
function walker(name: string): () => string {
  return () => {
    const { left, top, width, height } = FRAME;
    const steps = posesOf('walk').map((_, frame) => {
      const step = figure(heroes[name], 'walk', frame);
      return `<svg x="${frame * width}" width="${width}" height="${height}" viewBox="${left} ${top} ${width} ${height}">${step}</svg>`;
    });
    const all = width * steps.length;
    return `<svg xmlns="http://www.w3.org/2000/svg" width="${all * WALKER_SCALE}" height="${height * WALKER_SCALE}" viewBox="0 0 ${all} ${height}">${steps.join('')}</svg>`;
  };
}

/** Prints a drawing in two colours, as a woodblock would: what is dark in it and what is light. */
function print(svg: string, dark: string, light: string): string {
  const [from, to] = [dark, light].map(channels);
  return svg.replace(/#[0-9a-f]{6}/gi, hex => {
    const [r, g, b] = channels(hex);
    const share = (r * 0.3 + g * 0.59 + b * 0.11) / 255;
    return `rgb(${from.map((low, i) => Math.round(low + (to[i] - low) * share)).join()})`;
  });
}

const channels = (hex: string) => [1, 3, 5].map(at => Number.parseInt(hex.slice(at, at + 2), 16));

/** An evening sky over burning country. */
function warSky(): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="1280">
<defs><linearGradient id="sky" x2="0" y2="1"><stop offset="0" stop-color="#171a3a"/><stop offset=".3" stop-color="#4a1f45"/><stop offset=".56" stop-color="#a8342f"/><stop offset=".72" stop-color="#f08a3c"/><stop offset=".8" stop-color="#ffd58a"/></linearGradient>
<radialGradient id="halo"><stop offset=".5" stop-color="#ffd98a" stop-opacity=".5"/><stop offset="1" stop-color="#ffb060" stop-opacity="0"/></radialGradient>
<linearGradient id="sun" x2="0" y2="1"><stop offset="0" stop-color="#fff0b8"/><stop offset="1" stop-color="#ff9a4a"/></linearGradient></defs>
<path d="M0 0H720V1280H0Z" fill="url(#sky)"/>
<circle cx="500" cy="850" r="330" fill="url(#halo)"/><circle cx="500" cy="850" r="150" fill="url(#sun)"/>
<g fill="#fff3d0">${STARS.map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}"/>`).join('')}</g></svg>`;
}

const STARS = [
  [60, 90, 2],
  [150, 40, 1.5],
  [232, 130, 2.5],
  [318, 60, 1.5],
  [430, 110, 2],
  [520, 34, 2.5],
  [610, 150, 1.5],
  [676, 70, 2],
];

function road(): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="420">${inside(piece('bg-ground-top'))}<g transform="translate(0 180)">${inside(piece('bg-ground-bot'))}</g></svg>`;
}

/** Lets the lower end of a landscape sink into lacquer, where texts and bars stand. */
function shade(): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="16" height="300"><defs><linearGradient id="shade" x2="0" y2="1"><stop offset="0" stop-color="#0f2440" stop-opacity="0"/><stop offset=".45" stop-color="#0f2440" stop-opacity=".86"/><stop offset=".6" stop-color="#0f2440"/></linearGradient></defs><path d="M0 0H16V300H0Z" fill="url(#shade)"/></svg>`;
}

/** What passes by, and who walks, while the player waits or reads. The landscapes repeat every 720. */
export const journey = pictures({
  sky: kit('bg-sky'),
  heaven: kit('bg-heaven'),
  'peaks-far': kit('bg-peaks-far'),
  'peaks-near': kit('bg-peaks-near'),
  grove: kit('bg-grove'),
  road,
  shade,
  'war-sky': warSky,
  'walk-liubei': walker('liubei'),
  'walk-guanyu': walker('guanyu'),
  'walk-zhangfei': walker('zhangfei'),
  'war-peaks-far': () => print(piece('bg-peaks-far'), '#8e3440', '#f0924e'),
  'war-peaks-near': () => print(piece('bg-peaks-near'), '#4a1c42', '#a8413f'),
  'war-grove': () => print(piece('bg-grove'), '#1c1638', '#7c3450'),
  'war-road': () => print(road(), '#1c1638', '#7c3450'),
  'war-march': () => print(walker('xiliang')(), '#0f1230', '#2c1c46'),
});
