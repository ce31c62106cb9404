import { Resvg } from '@resvg/resvg-js';
import { expect, test } from 'vitest';
import { index } from './palette';
import { encodeFlatPng } from './png';

/** Two flat colours beside nothing, and more reds between them than the palette holds. */
function drawing() {
  const [width, height] = [64, 64];
  const data = new Uint8Array(width * height * 4);
  for (let at = 0; at < width * height; at++) {
    const shade = at % 1024;
    if (at < 1024) data.set([200, 40, 10, 255], at * 4);
    else if (at < 2048) data.set([25, 32, 65, 255], at * 4);
    else if (at < 3072) data.set([100 + (shade >> 4), 0, 0, 128 + (shade >> 3)], at * 4);
  }
  return { width, height, data };
}

test('flat colours and clear ground stay exact, the rest comes close', () => {
  const { data } = drawing();
  const { colours, pixels } = index(drawing());
  const colour = (at: number) => colours[pixels[at]];
  expect([colour(0), colour(1024), colour(4000)]).toEqual([
    [200, 40, 10, 255],
    [25, 32, 65, 255],
    [0, 0, 0, 0],
  ]);
  for (let at = 2048; at < 3072; at++) expect(Math.abs(colour(at)[3] - data[at * 4 + 3])).toBeLessThan(8);
});

test('another decoder reads the palette', async () => {
  const png = Buffer.from(await encodeFlatPng(drawing())).toString('base64');
  const image = `<image width="64" height="64" href="data:image/png;base64,${png}"/>`;
  const { pixels } = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64">${image}</svg>`,
  ).render();
  expect([...pixels.subarray(0, 4), ...pixels.subarray(1024 * 4, 1025 * 4), ...pixels.subarray(-4)]).toEqual([
    ...[200, 40, 10, 255],
    ...[25, 32, 65, 255],
    ...[0, 0, 0, 0],
  ]);
});
