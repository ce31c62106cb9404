import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { load, registerLoader } from './loader';
import { readSheet, type Sheet } from './sheet';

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
  'art/ui.png': PNG_HEADER,
  'list.zip?v=2': 'zipped',
};

const fetched = vi.fn(async (url: string) => new Response(FILES[url] ?? null, { status: url in FILES ? 200 : 404 }));

beforeEach(() => void vi.stubGlobal('fetch', fetched));
afterEach(() => {
  fetched.mockClear();
  vi.unstubAllGlobals();
});

it('loads a picture once for all who ask meanwhile', async () => {
  const [picture, same] = await Promise.all([load('art/ui.png', 'image'), load('art/ui.png', 'image')]);
  expect(same).toBe(picture);
  expect(fetched).toHaveBeenCalledTimes(1);
  expect([picture.width, picture.height]).toEqual([256, 64]);
});

it('fetches a sheet when somebody asks for its picture', async () => {
  const file = { width: 256, height: 64, scale: 2, frames: { btn: [4, 8, 80, 40, 9, 9, 0, 0] } };
  const { frames, picture } = readSheet('art/ui.png', file);
  expect(frames.get('btn')).toMatchObject({ width: 40, height: 20, inset: [9, 9, 0, 0], name: 'btn' });
  expect(fetched).not.toHaveBeenCalled();
  await Promise.all([(picture as Sheet).open(), (picture as Sheet).open()]);
  expect(fetched).toHaveBeenCalledTimes(1);
});

it('leaves an extension to the loader registered for it', async () => {
  registerLoader('zip', async url => (await load(url, 'text')).toUpperCase());
  expect(await load('list.zip?v=2')).toBe('ZIPPED');
});

it.each(['gone.json', 'art/ui.xyz', 'gone.png'])('names %s when it cannot be loaded', async url => {
  await expect(load(url)).rejects.toThrow(url);
});
