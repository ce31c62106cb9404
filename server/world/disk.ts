import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';

const WRITE_DELAY_MS = 500;

/** Keeps records as JSON files: written a moment after a change, together, and never by halves. */
export class Disk {
  private readonly changed = new Map<string, object>();
  private timer: NodeJS.Timeout | undefined;

  constructor(private readonly dir: string) {}

  read<T>(file: string): T | undefined {
    if (this.changed.has(file)) return this.changed.get(file) as T;
    const path = join(this.dir, `${file}.json`);
    return existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')) : undefined;
  }

  /** All records of a folder. */
  readAll<T>(folder: string): T[] {
    const dir = join(this.dir, folder);
    const files = existsSync(dir) ? readdirSync(dir) : [];
    return files
      .filter(name => name.endsWith('.json'))
      .map(name => this.read<T>(join(folder, basename(name, '.json')))!);
  }

  /** Writes the record, as it will be then, within half a second. */
  save(file: string, record: object): void {
    this.changed.set(file, record);
    this.timer ??= setTimeout(() => this.flush(), WRITE_DELAY_MS);
  }

  /** Writes what is still waiting. */
  flush(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
    for (const [file, record] of this.changed) this.write(join(this.dir, `${file}.json`), record);
    this.changed.clear();
  }

  private write(path: string, record: object): void {
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(`${path}.new`, JSON.stringify(record));
    renameSync(`${path}.new`, path);
  }
}
