/*
 * Asks `picture` for real images and measures the encoded bytes with sharp, so that recipe, scale
 * and encoding are judged by their result. A size of 256 by 256 is how a case tells that it got
 * the card for undrawn paths. The last test looks at the promises themselves.
 */
import { randomUUID } from 'node:crypto';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { largest, recipe } from '../../content/art/recipes';
import { PHONE_SCALE } from '../../content/schema/phone_scale';
import { picture } from './art';

async function sizeOf(path: string): Promise<number[]> {
  const { width, height } = await sharp(await picture(path)).metadata();
  return [width, height];
}

const PLACEHOLDER = [256, 256];

// Plain objects inherit names like `constructor`, and `..` climbs out of a folder: such paths must
// end at the card, neither at a drawing nor in an error.
test.each([
  ['art/head/zhaoyun', [184, 196]],
  ['art/itemicon/exp', [160, 160]],
  ['art/loginLogo/bg1', [1440, 2560]],
  ['map/war/47', [736, 736]],
  ['map/war/48', PLACEHOLDER],
  ['art/itemicon/nothing', PLACEHOLDER],
  ['art/head/constructor', PLACEHOLDER],
  ['art/__proto__/toString', PLACEHOLDER],
  ['art/../../package', PLACEHOLDER],
  ['art/login/../kit/fig-leg', PLACEHOLDER],
  ['<&\u0000\ud800"', PLACEHOLDER],
  ['', PLACEHOLDER],
])('%s', async (path, size) => {
  expect(await sizeOf(path)).toEqual(size);
});

test('all that is drawn ahead is there', () => {
  expect(largest.filter(path => !recipe(path))).toEqual([]);
});

test('a phone gets fewer pixels of a land, in a file of its own', async () => {
  const widths = [undefined, PHONE_SCALE].map(
    async scale => (await sharp(await picture('map/war/47', scale)).metadata()).width,
  );
  // The scale is part of the key; otherwise the second request, made while the first is under way,
  // would share its 736 pixels.
  expect(await Promise.all(widths)).toEqual([736, 460]);
});

test('requests for a picture that is still being drawn share it', async () => {
  const path = `art/test/${randomUUID().slice(0, 8)}`;
  const first = picture(path);
  expect(picture(path)).toBe(first);
  // The first drawing has left `underway` by now and cards are not kept, so this one is drawn anew
  // and must come out the same byte for byte.
  expect(Buffer.from(await first).equals(await picture(path))).toBe(true);
});
