import { createHash, randomUUID } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { recipe } from '../../content/art/recipes';
import { placeholder } from '../../content/art/recipes/placeholder';
import { PIXELS_PER_UNIT, render } from '../../content/art/render';
import { encode } from '../../content/art/webp';

const CACHE = new URL('../../.cache/art/', import.meta.url);
const underway = new Map<string, Promise<Uint8Array>>();

/**
 * The picture of a path such as art/head/zhaoyun; a labelled card where nothing is drawn yet, which is not kept: there are
 * as many as there are paths. Only the drawing's hash names a file, so a path from outside never reaches the disk.
 */
export function picture(path: string, scale = PIXELS_PER_UNIT): Promise<Uint8Array> {
  const drawing = recipe(path);
  const svg = drawing || placeholder(path);
  const key = createHash('sha1')
    .update(scale === PIXELS_PER_UNIT ? svg : `${svg}${scale}`)
    .digest('hex');
  let file = underway.get(key);
  if (!file) {
    file = (drawing ? cached(key, svg, scale) : render(svg, scale).then(encode)).finally(() => underway.delete(key));
    underway.set(key, file);
  }
  return file;
}

async function cached(key: string, svg: string, scale: number): Promise<Uint8Array> {
  const file = new URL(`${key}.webp`, CACHE);
  try {
    return await readFile(file);
  } catch {
    const drawn = await encode(await render(svg, scale));
    await mkdir(CACHE, { recursive: true });
    // written beside and renamed: a stopped server leaves no half picture behind
    const draft = new URL(randomUUID(), CACHE);
    await writeFile(draft, drawn);
    await rename(draft, file);
    return drawn;
  }
}
