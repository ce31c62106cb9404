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
export async function render(svg: string): Promise<Bitmap> {
  const image = await renderAsync(svg, {
    font: fontsFor(svg),
    fitTo: { mode: 'zoom', value: PIXELS_PER_UNIT },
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

/** The box around everything that an SVG shows, in its own space. */
export function boundsOf(svg: string): { x: number; y: number; width: number; height: number } {
  return new Resvg(svg, { font: fontsFor(svg) }).getBBox()!;
}
