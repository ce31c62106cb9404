import { afterEach, expect, it, vi } from 'vitest';
import { bitmapOf, fetchAside, type Reply, type Request } from './bitmaps';

const ADDRESS = 'http://world/art/hall.png';

/** The thread that was made last; it answers when it is told to. */
let thread: Helper;
class Helper {
  onmessage = (_event: { data: Reply }) => {};
  onerror = () => {};
  readonly asked: Request[] = [];
  constructor() {
    thread = this;
  }
  postMessage(request: Request): void {
    this.asked.push(request);
  }
}

afterEach(() => vi.unstubAllGlobals());

it('has pictures come in a thread of their own while that lives, and in the page before and after', async () => {
  vi.stubGlobal('Worker', Helper);
  vi.stubGlobal('document', { baseURI: 'http://world/' });
  vi.stubGlobal('fetch', async () => new Response(''));
  vi.stubGlobal('createImageBitmap', async () => 'by the page');
  fetchAside();
  expect(await bitmapOf('art/hall.png')).toBe('by the page');

  // Id 0 belongs to no request; from here on the thread is asked.
  thread.onmessage({ data: { id: 0 } });
  const pictures = [bitmapOf('art/hall.png'), bitmapOf('art/hall.png'), bitmapOf('art/hall.png')];
  const [{ id, url }, second] = thread.asked;
  expect(url).toBe(ADDRESS);
  thread.onmessage({ data: { id, bitmap: 'by the thread' as unknown as ImageBitmap } });
  thread.onmessage({ data: { id: second.id, fault: '404 Not Found' } });
  // The third request is still open and falls back to the page, as does the one made afterwards.
  thread.onerror();
  expect(await Promise.allSettled([...pictures, bitmapOf('art/hall.png')])).toMatchObject([
    { value: 'by the thread' },
    { reason: new Error('404 Not Found') },
    { value: 'by the page' },
    { value: 'by the page' },
  ]);
});
