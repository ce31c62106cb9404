/*
 * Checks that files are fetched once for simultaneous requests, by the loader of their kind, and
 * that errors name the address. A stubbed `fetch` answers from a small table and with 404 for the
 * rest, and its calls are counted anew for each test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { load, registerLoader } from './loader';
import { readSheet, type Sheet } from './sheet';

/** The smallest head of a WebP file: a lossless one, 256 by 64. */
const WEBP_HEADER = new Uint8Array(32);
new TextEncoder().encodeInto('VP8L', WEBP_HEADER.subarray(12));
// Lossless WebP stores both sides less 1 in 14 bits each: 255 stands for 256 and 63 for 64.
new DataView(WEBP_HEADER.buffer).setUint32(21, 255 | (63 << 14), true);
const FILES: Record<string, BodyInit> = {
  'art/ui.webp': WEBP_HEADER,
  'list.zip?v=2': 'zipped',
};

const fetched = vi.fn(async (url: string) => new Response(FILES[url] ?? null, { status: url in FILES ? 200 : 404 }));

beforeEach(() => void vi.stubGlobal('fetch', fetched));
afterEach(() => {
  fetched.mockClear();
  vi.unstubAllGlobals();
});

it('loads a picture once for all who ask meanwhile', async () => {
  const [picture, same] = await Promise.all([load('art/ui.webp', 'image'), load('art/ui.webp', 'image')]);
  expect(same).toBe(picture);
  expect(fetched).toHaveBeenCalledTimes(1);
  expect([picture.width, picture.height]).toEqual([256, 64]);
});

it('fetches a sheet when somebody asks for its picture', async () => {
  // 80 x 40 pixels at 2 pixels a unit make a frame of 40 x 20.
  const file = { width: 256, height: 64, scale: 2, frames: { btn: [4, 8, 80, 40, 9, 9, 0, 0] } };
  const { frames, picture } = readSheet('art/ui.webp', file);
  expect(frames.get('btn')).toMatchObject({ width: 40, height: 20, inset: [9, 9, 0, 0], name: 'btn' });
  expect(fetched).not.toHaveBeenCalled();
  await Promise.all([(picture as Sheet).open(), (picture as Sheet).open()]);
  expect(fetched).toHaveBeenCalledTimes(1);
});

it('leaves an extension to the loader registered for it', async () => {
  // The inner request is of another kind, so it does not wait for the outer one of the same
  // address.
  registerLoader('zip', async url => (await load(url, 'text')).toUpperCase());
  expect(await load('list.zip?v=2')).toBe('ZIPPED');
});

it.each(['gone.json', 'art/ui.xyz', 'gone.png'])('names %s when it cannot be loaded', async url => {
  await expect(load(url)).rejects.toThrow(url);
});
