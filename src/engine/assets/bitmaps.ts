import { fetchBitmap } from './bitmap';

export interface Request {
  readonly id: number;
  readonly url: string;
  /** Nobody waits for it: it is only to be in the browser's own store. */
  readonly isAhead?: boolean;
}

export interface Reply {
  /** That of the request; 0 says that it is ready for the first one. */
  readonly id: number;
  readonly bitmap?: ImageBitmap;
  readonly fault?: string;
}

let helper: Worker | undefined;
let lastId = 0;
const waiting = new Map<number, (reply: Partial<Reply>) => void>();

/**
 * From now on pictures come in a thread of their own: on a phone each takes the page milliseconds in which it could build
 * the screen that they belong to. Until the thread is there, and when it fails, the page fetches them itself. Ends when
 * that is known.
 */
export function fetchAside(): Promise<void> {
  const worker = new Worker(new URL('./bitmap_worker.ts', import.meta.url), { type: 'module' });
  return new Promise(known => {
    worker.onmessage = ({ data }: MessageEvent<Reply>) => {
      helper = worker;
      waiting.get(data.id)?.(data);
      known();
    };
    worker.onerror = () => {
      helper = undefined;
      for (const give of waiting.values()) give({});
      known();
    };
  });
}

/** The decoded picture of an address. */
export async function bitmapOf(address: string): Promise<ImageBitmap> {
  const { bitmap, fault } = await ask(address);
  if (fault) throw new Error(fault);
  return bitmap ?? fetchBitmap(address);
}

/** Has a file in the browser's own store before somebody needs it, if there is a thread. What fails is fetched then. */
export async function fetchAhead(address: string): Promise<void> {
  await ask(address, true);
}

/** The thread's reply; an empty one where there is none. */
async function ask(address: string, isAhead = false): Promise<Partial<Reply>> {
  if (!helper) return {};
  const id = ++lastId;
  const reply = new Promise<Partial<Reply>>(done => waiting.set(id, done));
  helper.postMessage({ id, url: new URL(address, document.baseURI).href, isAhead } satisfies Request);
  return reply.finally(() => waiting.delete(id));
}
