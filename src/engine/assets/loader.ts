import { get } from './bitmap';
import { bitmapOf } from './bitmaps';
import { Picture } from './picture';
import { webpSize } from './webp_size';

export type Loader = (url: string) => Promise<unknown>;

/** What the built-in kinds yield. */
export interface Kinds {
  image: Picture;
  json: unknown;
  text: string;
  binary: Uint8Array;
}

const loaders = new Map<string, Loader>();
/** Requests in flight: who asks for the same thing meanwhile gets the same answer. */
const underway = new Map<string, Promise<unknown>>();
export const isLoading = (): boolean => underway.size > 0;

/** Fetches and decodes a file; `kind` is one of `Kinds` or an extension, by default that of the address. */
export function load<K extends keyof Kinds>(url: string, kind: K): Promise<Kinds[K]>;
export function load<T>(url: string, kind?: string): Promise<T>;
export function load(url: string, kind = extensionOf(url)): Promise<unknown> {
  const key = `${kind} ${url}`;
  const shared = underway.get(key);
  if (shared) return shared;
  const request = run(url, kind).finally(() => underway.delete(key));
  underway.set(key, request);
  return request;
}

/** Has files of an extension (without the dot) loaded by `loader`, which may call `load` for the raw bytes. */
export function registerLoader(extension: string, loader: Loader): void {
  loaders.set(extension, loader);
}

async function run(url: string, kind: string): Promise<unknown> {
  try {
    const loader = loaders.get(kind);
    if (!loader) throw new Error(`nothing loads "${kind}"`);
    return await loader(url);
  } catch (error) {
    const reason = error instanceof Error ? error.message : String(error);
    throw reason.includes(url) ? error : new Error(`${url}: ${reason}`, { cause: error });
  }
}

function extensionOf(url: string): string {
  const path = url.replace(/[?#].*$/, '');
  return /\.(\w+)$/.exec(path)?.[1].toLowerCase() ?? '';
}

async function readBytes(url: string): Promise<Uint8Array> {
  return new Uint8Array(await (await get(url)).arrayBuffer());
}

async function decodeBitmap(url: string): Promise<Picture> {
  const bitmap = await bitmapOf(url);
  return new Picture(url, bitmap.width, bitmap.height, bitmap);
}

async function readSize(url: string): Promise<Picture> {
  return new Picture(url, ...webpSize(await readBytes(url)));
}

/** Where nothing draws, the size will do. */
const loadImage: Loader = typeof createImageBitmap === 'undefined' ? readSize : decodeBitmap;
const loadText: Loader = async url => (await get(url)).text();
for (const extension of ['image', 'png', 'jpg', 'jpeg', 'webp']) registerLoader(extension, loadImage);
for (const extension of ['text', 'txt']) registerLoader(extension, loadText);
for (const extension of ['binary', 'bin']) registerLoader(extension, readBytes);
registerLoader('json', async url => (await get(url)).json());
