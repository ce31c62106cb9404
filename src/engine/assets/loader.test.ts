import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { load, registerLoader } from './loader';

const PNG_HEADER = Uint8Array.of(
  0x89,
  0x50,
  0x4e,
  0x47,
  13,
  10,
  26,
  10,
  0,
  0,
  0,
  13,
  73,
  72,
  68,
  82,
  0,
  0,
  1,
  0,
  0,
  0,
  0,
  64,
);
const FILES: Record<string, BodyInit> = {
  'art/ui.json': '{"image":"ui.png","scale":2,"frames":{"btn":{"x":4,"y":8,"w":80,"h":40,"inset":[9,9,0,0]}}}',
  'art/ui.png': PNG_HEADER,
  'list.zip?v=2': 'zipped',
};

const fetched = vi.fn(async (url: string) => new Response(FILES[url] ?? null, { status: url in FILES ? 200 : 404 }));

beforeEach(() => void vi.stubGlobal('fetch', fetched));
afterEach(() => {
  fetched.mockClear();
  vi.unstubAllGlobals();
});

it('loads an atlas with its picture, once for all who ask meanwhile', async () => {
  const [atlas, same] = await Promise.all([load('art/ui.json', 'atlas'), load('art/ui.json', 'atlas')]);
  expect(same).toBe(atlas);
  expect(fetched).toHaveBeenCalledTimes(2);
  expect([atlas.picture.width, atlas.picture.height]).toEqual([256, 64]);
  expect(atlas.frames.get('btn')).toMatchObject({ width: 40, height: 20, inset: [9, 9, 0, 0], name: 'btn' });
});

it('leaves an extension to the loader registered for it', async () => {
  registerLoader('zip', async url => (await load(url, 'text')).toUpperCase());
  expect(await load('list.zip?v=2')).toBe('ZIPPED');
});

it.each(['gone.json', 'art/ui.xyz', 'gone.png'])('names %s when it cannot be loaded', async url => {
  await expect(load(url)).rejects.toThrow(url);
});
