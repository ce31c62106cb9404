import { createHash, randomUUID } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { encodeFlatPng, encodePng } from '../../content/art/png';
import { recipe } from '../../content/art/recipes';
import { placeholder } from '../../content/art/recipes/placeholder';
import { render } from '../../content/art/render';

const CACHE = new URL('../../.cache/art/', import.meta.url);
/** Pictures whose few colours fit a palette. */
const FLAT = /^(art\/(role|effect|large|newcard|wardrobe|flag|plate)|map\/(patrol|war))\//;
const underway = new Map<string, Promise<Uint8Array>>();

/**
 * The PNG of a path such as art/head/zhaoyun; a labelled card where nothing is drawn yet, which is not kept: there are
 * as many as there are paths. Only the drawing's hash names a file, so a path from outside never reaches the disk.
 */
export function picture(path: string): Promise<Uint8Array> {
  const drawing = recipe(path);
  const svg = drawing || placeholder(path);
  const key = createHash('sha1').update(svg).digest('hex');
  let png = underway.get(key);
  if (!png) {
    const encode = FLAT.test(path) ? encodeFlatPng : encodePng;
    png = (drawing ? cached(key, svg, encode) : render(svg).then(encode)).finally(() => underway.delete(key));
    underway.set(key, png);
  }
  return png;
}

async function cached(key: string, svg: string, encode: typeof encodePng): Promise<Uint8Array> {
  const file = new URL(`${key}.png`, CACHE);
  try {
    return await readFile(file);
  } catch {
    const png = await encode(await render(svg));
    await mkdir(CACHE, { recursive: true });
    // written beside and renamed: a stopped server leaves no half picture behind
    const draft = new URL(randomUUID(), CACHE);
    await writeFile(draft, png);
    await rename(draft, file);
    return png;
  }
}
