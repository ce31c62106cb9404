import { appendFileSync, copyFileSync, existsSync, mkdirSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { type Change, isObject, putAt } from './unit';

type Entry = [file: string, path: string[], value: unknown];

/** What has changed since the records were last written to their own files: a line for each request. */
export class Journal {
  private readonly path: string;
  /** The part whose changes are on their way into the files. */
  private readonly earlier: string;

  constructor(private readonly dir: string) {
    this.path = join(dir, 'journal');
    this.earlier = join(dir, 'journal.earlier');
  }

  /** All of the changes, or none: then it throws. */
  append(changes: readonly Change[]): void {
    const entries = changes.map(({ file, path, text }) => `[${JSON.stringify(file)},${JSON.stringify(path)},${text}]`);
    mkdirSync(this.dir, { recursive: true });
    // a line that broke off when the disk was full must not spoil the next one
    appendFileSync(this.path, `\n[${entries.join()}]`);
  }

  /** Begins a new part, unless an earlier one is still needed. */
  turn(): void {
    if (existsSync(this.path) && !existsSync(this.earlier)) renameSync(this.path, this.earlier);
  }

  /** The changes of the earlier part stand in the files now. */
  dropEarlier(): void {
    rmSync(this.earlier, { force: true });
  }

  /** All changes stand in the files now. */
  drop(): void {
    this.dropEarlier();
    rmSync(this.path, { force: true });
  }

  /** The records that it changes, as they are after it. */
  replay(read: (file: string) => object | undefined): Map<string, object> {
    const records = new Map<string, object>();
    for (const [file, path, value] of [this.earlier, this.path].flatMap(entriesIn)) {
      const record = path.length ? (records.get(file) ?? read(file) ?? {}) : (value as object);
      records.set(file, record);
      putAt({ record, path }, value);
    }
    return records;
  }
}

function entriesIn(path: string): Entry[] {
  const lines = existsSync(path) ? readFileSync(path, 'utf8').split('\n') : [];
  const requests = lines.filter(Boolean).flatMap(line => {
    try {
      return [JSON.parse(line)];
    } catch {
      console.warn(`${path}: a request that was never confirmed is left out`);
      return [];
    }
  });
  const sound = requests.filter(isRequest);
  if (sound.length < requests.length) {
    copyFileSync(path, `${path}.damaged`);
    console.error(`${path} is damaged: as it was it is kept as ${path}.damaged, and what can be read of it counts`);
  }
  return sound.flat();
}

const isRequest = (entries: unknown): entries is Entry[] => Array.isArray(entries) && entries.every(isEntry);

function isEntry(entry: unknown): boolean {
  const [file, path, value] = Array.isArray(entry) ? entry : [];
  return typeof file === 'string' && Array.isArray(path) && (path.length > 0 || isObject(value));
}
