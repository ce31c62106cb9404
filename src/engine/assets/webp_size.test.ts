import sharp, { type WebpOptions } from 'sharp';
import { expect, it } from 'vitest';
import { webpSize } from './webp_size';

it.each<[kind: string, channels: 3 | 4, options: WebpOptions]>([
  ['a soft picture', 3, {}],
  ['one with clear ground', 4, {}],
  ['a flat one', 4, { lossless: true }],
])('reads the size of %s', async (_kind, channels, options) => {
  const background = { r: 200, g: 40, b: 10, alpha: 0.5 };
  const webp = await sharp({ create: { width: 700, height: 30, channels, background } })
    .webp(options)
    .toBuffer();
  expect(webpSize(webp)).toEqual([700, 30]);
});

it('refuses what is no picture', () => {
  expect(() => webpSize(new TextEncoder().encode('<!doctype html><title>not found</title>'))).toThrow('no WebP');
});
