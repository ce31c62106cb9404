/*
 * Checks the encoders on small pictures computed from a colour function, by decoding the result or
 * by comparing bytes.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import type { Bitmap } from './render';
import { encode, encodeDraft, finish } from './webp';

const SIDE = 64;

type Colour = (x: number, y: number) => number[];

function drawn(colour: Colour): Bitmap {
  // Each pixel takes four bytes, row by row: byte 262 belongs to pixel 65, at x 1 and y 1, and is
  // its channel 2, blue.
  const data = Uint8Array.from({ length: SIDE * SIDE * 4 }, (_, at) => {
    const pixel = at >> 2;
    return colour(pixel % SIDE, Math.floor(pixel / SIDE))[at & 3];
  });
  return { width: SIDE, height: SIDE, data };
}

/** What comes back of a drawing, pixel by pixel. */
async function decoded(colour: Colour): Promise<{ far: number; bytes: number }> {
  const picture = drawn(colour);
  const webp = await encode(picture);
  // An opaque picture may come back with three channels; `ensureAlpha` restores the fourth, so
  // that both arrays line up byte by byte.
  const back = await sharp(webp).ensureAlpha().raw().toBuffer();
  return { far: Math.max(...picture.data.map((value, at) => Math.abs(value - back[at]))), bytes: webp.length };
}

/**
 * Stays within a byte: at most 165, 123 and 126.
 */
const softShades: Colour = (x, y) => [100 + x + (y % 3), 60 + y, 2 * x, 255];

test('flat colours come back exactly, soft shades nearly', async () => {
  const flat = await decoded((x, y) => (x < y ? [200, 40, 10, 255] : [25, 32, 65, 128]));
  expect(flat.far).toBe(0);
  const soft = await decoded(softShades);
  expect(soft.far).toBeLessThan(24);
  // 4096 bytes, a quarter of the raw pixels.
  expect(soft.bytes).toBeLessThan(SIDE * SIDE);
});

test('nothing shows that a picture was a draft', async () => {
  const picture = drawn(softShades);
  const draft = await encodeDraft(picture);
  const finished = await finish(draft);
  // Equal bytes are possible because the draft is lossless, so `finish` encodes the same pixels
  // again.
  expect(finished).toEqual(await encode(picture));
  expect(finished.length).toBeLessThan(draft.length);
});
