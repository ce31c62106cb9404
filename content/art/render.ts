import { createRequire } from 'node:module';
import { Resvg, renderAsync } from '@resvg/resvg-js';

/** Pixels of every picture for one unit of the 720 x 1280 screen. */
export const PIXELS_PER_UNIT = 2;

/** Rows of red, green, blue and alpha; colours not multiplied by alpha. */
export interface Bitmap {
  width: number;
  height: number;
  data: Uint8Array;
}

const { resolve } = createRequire(import.meta.url);
const FONTS = [
  '@expo-google-fonts/ma-shan-zheng/400Regular/MaShanZheng_400Regular.ttf',
  '@expo-google-fonts/zcool-xiaowei/400Regular/ZCOOLXiaoWei_400Regular.ttf',
];

/** Draws SVG text off the main thread. */
export async function render(svg: string, scale = PIXELS_PER_UNIT): Promise<Bitmap> {
  const image = await renderAsync(svg, {
    font: fontsFor(svg),
    fitTo: { mode: 'zoom', value: scale },
  });
  const data = image.pixels;
  divideByAlpha(data);
  return { width: image.width, height: image.height, data };
}

function fontsFor(svg: string): { loadSystemFonts: boolean; fontFiles: string[] } {
  // a font of some megabytes takes longer to read than most pictures to draw
  return { loadSystemFonts: false, fontFiles: svg.includes('<text') ? FONTS.map(file => resolve(file)) : [] };
}

function divideByAlpha(data: Uint8Array): void {
  for (let at = 3; at < data.length; at += 4) {
    const alpha = data[at];
    if (alpha === 0 || alpha === 255) continue;
    for (let channel = at - 3; channel < at; channel++) data[channel] = Math.round((data[channel] * 255) / alpha);
  }
}

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The box around everything that an SVG holds, in its own space. */
export function boundsOf(svg: string): Box {
  return new Resvg(svg, { font: fontsFor(svg) }).getBBox()!;
}

/** The box around what markup really shows: less than it holds, where it is clipped. Within two units. */
export function shownBox(markup: string): Box {
  const xmlns = 'xmlns="http://www.w3.org/2000/svg"';
  const { x, y, width, height } = boundsOf(`<svg ${xmlns}>${markup}</svg>`);
  const [left, top] = [Math.floor(x), Math.floor(y)];
  const view = `width="${width + 2}" height="${height + 2}" viewBox="${left} ${top} ${width + 2} ${height + 2}"`;
  const image = new Resvg(`<svg ${xmlns} ${view}>${markup}</svg>`, { fitTo: { mode: 'zoom', value: 0.5 } }).render();
  const edges = { left: image.width, top: image.height, right: 0, bottom: 0 };
  const { pixels } = image;
  for (let at = 3; at < pixels.length; at += 4) {
    if (!pixels[at]) continue;
    const column = ((at - 3) / 4) % image.width;
    const row = Math.floor(at / 4 / image.width);
    edges.left = Math.min(edges.left, column);
    edges.right = Math.max(edges.right, column + 1);
    edges.top = Math.min(edges.top, row);
    edges.bottom = row + 1;
  }
  const [w, h] = [edges.right - edges.left, edges.bottom - edges.top];
  return { x: left + edges.left * 2, y: top + edges.top * 2, width: w * 2, height: h * 2 };
}
