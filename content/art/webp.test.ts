import sharp from 'sharp';
import { expect, test } from 'vitest';
import { encode } from './webp';

const SIDE = 64;

/** What comes back of a drawing, pixel by pixel. */
async function decoded(colour: (x: number, y: number) => number[]): Promise<{ far: number; bytes: number }> {
  const data = Uint8Array.from({ length: SIDE * SIDE * 4 }, (_, at) => {
    const pixel = at >> 2;
    return colour(pixel % SIDE, Math.floor(pixel / SIDE))[at & 3];
  });
  const webp = await encode({ width: SIDE, height: SIDE, data });
  const back = await sharp(webp).ensureAlpha().raw().toBuffer();
  return { far: Math.max(...data.map((value, at) => Math.abs(value - back[at]))), bytes: webp.length };
}

test('flat colours come back exactly, soft shades nearly', async () => {
  const flat = await decoded((x, y) => (x < y ? [200, 40, 10, 255] : [25, 32, 65, 128]));
  expect(flat.far).toBe(0);
  const soft = await decoded((x, y) => [100 + x + (y % 3), 60 + y, 2 * x, 255]);
  expect(soft.far).toBeLessThan(24);
  expect(soft.bytes).toBeLessThan(SIDE * SIDE);
});
