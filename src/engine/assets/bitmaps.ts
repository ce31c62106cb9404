import { fetchBitmap } from './bitmap';

export interface Request {
  readonly id: number;
  readonly url: string;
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
 * the screen that they belong to. Until the thread is there, and when it fails, the page fetches them itself.
 */
export function fetchAside(): void {
  const worker = new Worker(new URL('./bitmap_worker.ts', import.meta.url), { type: 'module' });
  worker.onmessage = ({ data }: MessageEvent<Reply>) => {
    helper = worker;
    waiting.get(data.id)?.(data);
  };
  worker.onerror = () => {
    helper = undefined;
    for (const give of waiting.values()) give({});
  };
}

/** The decoded picture of an address. */
export async function bitmapOf(address: string): Promise<ImageBitmap> {
  const url = new URL(address, document.baseURI).href;
  const { bitmap, fault } = helper ? await ask(helper, url) : {};
  if (fault) throw new Error(fault);
  return bitmap ?? fetchBitmap(url);
}

function ask(worker: Worker, url: string): Promise<Partial<Reply>> {
  const id = ++lastId;
  const reply = new Promise<Partial<Reply>>(done => waiting.set(id, done));
  worker.postMessage({ id, url } satisfies Request);
  return reply.finally(() => waiting.delete(id));
}
