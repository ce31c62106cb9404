declare global {
  /** Files and pictures that a page waits for, and when the last of them came. */
  var loads: { count: number; last: number };
}

/** Counts in a page what it waits for. What is fetched ahead does not count. */
export function countLoads(): void {
  globalThis.loads = { count: 0, last: 0 };
  const wait = <T>(answer: Promise<T>) => {
    loads.count++;
    const end = () => {
      loads.count--;
      loads.last = performance.now();
    };
    answer.then(end, end);
    return answer;
  };
  const { fetch, createImageBitmap, Worker } = window;
  Object.assign(window, {
    fetch: (url: string, options?: RequestInit) =>
      options?.priority === 'low' ? fetch(url, options) : wait(fetch(url, options)),
    createImageBitmap: (blob: Blob, options?: ImageBitmapOptions) => wait(createImageBitmap(blob, options)),
    /** Pictures come from a worker, too, by the numbers of their requests. */
    Worker: class extends Worker {
      override postMessage(message: { id?: number; isAhead?: boolean }): void {
        super.postMessage(message);
        if (!message.id || message.isAhead) return;
        const reply = new Promise<void>(done => {
          const listen = ({ data }: MessageEvent<{ id: number }>) => {
            if (data.id !== message.id) return;
            this.removeEventListener('message', listen);
            done();
          };
          this.addEventListener('message', listen);
        });
        wait(reply);
      }
    },
  });
}
