/*
 * Fetches and decodes pictures off the page's thread and answers each request under its id, with a
 * fault as text when it fails.
 */
import { fetchBitmap } from './bitmap';
import type { Reply, Request } from './bitmaps';

/** Brings a file into the browser's own store. */
async function store(url: string): Promise<undefined> {
  // Reading the body waits for the whole file; the bytes themselves are dropped.
  await (await fetch(url, { priority: 'low' })).arrayBuffer();
}

addEventListener('message', async ({ data: { id, url, isAhead } }: MessageEvent<Request>) => {
  try {
    const bitmap = await (isAhead ? store(url) : fetchBitmap(url));
    postMessage({ id, bitmap } satisfies Reply, { transfer: bitmap ? [bitmap] : [] });
  } catch (error) {
    postMessage({ id, fault: error instanceof Error ? error.message : String(error) } satisfies Reply);
  }
});
postMessage({ id: 0 } satisfies Reply);
