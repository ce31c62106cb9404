import { load } from '../../engine';
import { nativeBridge } from '../../lib/host';

/** Archives that a shell keeps beside the folders of the content server. */
const ARCHIVES = ['coma.tif', 'comb.tif', 'comp.tif', 'import.tif'];

interface Download {
  readonly local: string;
  readonly done: () => void;
}

/** Files of the content server as a native shell keeps them: it downloads what is missing or old, the page reads the copy. */
export class NativeCopies {
  private readonly downloads = new Map<string, Download>();
  private lastId = 0;

  /** The copy's content; a file that the shell does not keep, or whose copy cannot be read, comes from the server. */
  async load(address: string): Promise<unknown> {
    const local = localPath(address);
    if (!local) return load(address);
    if (!call('isNewFile', local)) await this.download(local);
    return load(local).catch(() => load(address));
  }

  /** Ends a download that nobody waits for any more; false when there is none. */
  stop(address: string): boolean {
    const wanted = localPath(address);
    const ended = [...this.downloads].filter(([, { local }]) => local === wanted);
    for (const [id] of ended) {
      this.downloads.delete(id);
      call('stopDownload', wanted);
    }
    return !!ended.length;
  }

  private download(local: string): Promise<void> {
    globalThis.LoadNativeCall = id => {
      const download = this.downloads.get(String(id));
      this.downloads.delete(String(id));
      download?.done();
    };
    const funcId = String(++this.lastId);
    return new Promise(done => {
      this.downloads.set(funcId, { local, done });
      call('downloadFile', JSON.stringify({ func: 'LoadNativeCall', funcId, loadPath: local }));
    });
  }
}

function call(method: string, parameter: string | undefined): unknown {
  return nativeBridge()?.[method]?.(parameter);
}

function localPath(address: string): string | undefined {
  const root = NativeResDir || 'resources';
  const cut = address.indexOf(RES_DIR);
  if (cut >= 0) return root + address.slice(cut + RES_DIR.length);
  const archive = ARCHIVES.find(name => address.includes(name));
  return archive && `${root}/${archive}`;
}
