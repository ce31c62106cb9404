import { copyFileSync, existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { writeFile } from 'node:fs/promises';
import { basename, dirname, join } from 'node:path';
import { isObject } from './unit';

const ENDING = '.json';

/** Records as JSON files in a folder. */
export class Files {
  /** Those of which a copy was put by. */
  private readonly copied = new Set<string>();

  constructor(private readonly dir: string) {}

  /** Nothing for a file that does not exist, or holds no record. */
  read(file: string): object | undefined {
    const path = this.path(file);
    if (!existsSync(path)) return undefined;
    try {
      const record = JSON.parse(readFileSync(path, 'utf8'));
      if (isObject(record)) return record;
    } catch (error) {
      if (!(error instanceof SyntaxError)) throw error;
    }
    this.setAside(file);
    return undefined;
  }

  /** All files of a folder. */
  in(folder: string): string[] {
    const dir = join(this.dir, folder);
    const names = existsSync(dir) ? readdirSync(dir) : [];
    return names.filter(name => name.endsWith(ENDING)).map(name => `${folder}/${basename(name, ENDING)}`);
  }

  /** Never by halves. */
  write(file: string, record: object): void {
    const path = this.path(file);
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(`${path}.last`, JSON.stringify(record));
    renameSync(`${path}.last`, path);
  }

  /** Writes the record as it is now, beside its file: nobody waits for the disk, and a power cut does no harm. */
  async prepare(file: string, record: object): Promise<void> {
    const path = this.path(file);
    mkdirSync(dirname(path), { recursive: true });
    await writeFile(`${path}.new`, JSON.stringify(record), { flush: true });
  }

  /** Puts what was prepared in the file's place. */
  replace(file: string): void {
    const path = this.path(file);
    renameSync(`${path}.new`, path);
  }

  /** Puts a damaged file where nobody reads it but who mends it. */
  setAside(file: string): void {
    const path = this.path(file);
    const place = `${path}.damaged`;
    console.error(`${path} is damaged: it is now ${place}, and the world goes on without it`);
    try {
      renameSync(path, place);
    } catch (error) {
      console.error(`It could not be moved: ${(error as Error).message}`);
    }
  }

  /** Puts a copy of a file by before what is damaged in it begins anew. */
  keepCopy(file: string): void {
    const path = this.path(file);
    if (this.copied.has(file) || !existsSync(path)) return;
    this.copied.add(file);
    const place = `${path}.damaged`;
    try {
      copyFileSync(path, place);
      console.error(`${path} is damaged: as it was it is kept as ${place}`);
    } catch (error) {
      console.error(`${path} is damaged, and could not be copied: ${(error as Error).message}`);
    }
  }

  private path(file: string): string {
    return join(this.dir, file + ENDING);
  }
}
