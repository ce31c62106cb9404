import { fetchBitmap } from './bitmap';
import type { Reply, Request } from './bitmaps';

addEventListener('message', async ({ data: { id, url } }: MessageEvent<Request>) => {
  try {
    const bitmap = await fetchBitmap(url);
    postMessage({ id, bitmap } satisfies Reply, { transfer: [bitmap] });
  } catch (error) {
    postMessage({ id, fault: error instanceof Error ? error.message : String(error) } satisfies Reply);
  }
});
postMessage({ id: 0 } satisfies Reply);
