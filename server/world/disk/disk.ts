import { Files } from './files';
import { Journal } from './journal';
import { mended } from './mended';
import { type Change, changeAt, isAtWork, isObject, isUntouched, type Place, watch, watchNew } from './unit';

/** So long a change may stand in the journal only. */
const FILING_MS = 10_000;
const RETRY_MS = 1000;

/** The disk is full, say, or cannot be written. It has been told already. */
export class NotSaved extends Error {}

/** What the world remembers. A change is safe when `save` or `write` returns, even if the process is killed then. */
export class Disk {
  private readonly files: Files;
  private readonly journal: Journal;
  private readonly opened = new Map<string, object>();
  /** Records that are newer than their files. */
  private readonly unfiled: Map<string, object>;
  /** Those that have changed since they were last prepared. */
  private readonly changed = new Set<string>();
  /** What the disk has not taken yet. */
  private readonly unsaved = new Map<string, Place>();
  private isFailing = false;
  private isClosed = false;
  private filing: NodeJS.Timeout | undefined;
  private retry: NodeJS.Timeout | undefined;

  constructor(dir: string) {
    this.files = new Files(dir);
    this.journal = new Journal(dir);
    this.unfiled = this.journal.replay(file => this.files.read(file));
    if (this.unfiled.size) this.fileLater();
  }

  read<T extends object>(file: string): T | undefined {
    return (this.unfiled.get(file) ?? this.files.read(file)) as T | undefined;
  }

  /** All records of a folder. What `isSound` does not know as one is set aside. */
  readAll<T extends object>(folder: string, isSound: (record: Partial<T>) => boolean): T[] {
    const unfiled = [...this.unfiled.keys()].filter(file => file.startsWith(`${folder}/`));
    return [...new Set([...this.files.in(folder), ...unfiled])].flatMap(file => {
      const record = this.read<T>(file);
      if (record && isSound(record)) return [record];
      if (record) this.files.setAside(file);
      this.unfiled.delete(file);
      return [];
    });
  }

  /** A record that all share and may change: what a request changes in it is written with the request. */
  open<T extends object>(file: string, make: () => T): T {
    const record = this.recall(file, make);
    if (isUntouched(record)) watch(record, { file, record, path: [] });
    return record;
  }

  /** One piece of a record that has many, such as armies: a request writes only those that it changes. */
  openPiece<T extends object>(file: string, name: string, make: () => T): T {
    const record = this.recallPieces<T>(file);
    const isNew = !Object.hasOwn(record, name);
    if (isNew) record[name] = make();
    const piece = record[name];
    const place = { file, record, path: [name] };
    if (isNew) watchNew(piece, place, () => delete record[name]);
    else if (isUntouched(piece)) watch(piece, place);
    return piece;
  }

  /** Takes such a piece away. */
  dropPiece(file: string, name: string): void {
    const record = this.recallPieces(file);
    const piece = record[name];
    if (piece && isUntouched(piece)) watch(piece, { file, record, path: [name] });
    delete record[name];
  }

  /** All pieces of such a record by their names, to be looked at only. */
  pieces<T extends object>(file: string): Readonly<Record<string, Readonly<T>>> {
    return this.recallPieces<T>(file);
  }

  private recallPieces<T extends object>(file: string): Record<string, T> {
    const isOpen = this.opened.has(file);
    const record = this.recall<Record<string, T>>(file, () => ({}));
    const damaged = isOpen ? [] : Object.keys(record).filter(name => !isObject(record[name]));
    if (damaged.length) this.keepCopy(file);
    for (const name of damaged) delete record[name];
    return record;
  }

  private recall<T extends object>(file: string, make: () => T): T {
    let record = this.opened.get(file) as T | undefined;
    if (!record) {
      record = mended(this.read(file), make(), `${file}.json`, () => this.keepCopy(file));
      this.opened.set(file, record);
    }
    return record;
  }

  /** Puts a file by as it is: something in it is damaged. */
  keepCopy(file: string): void {
    this.files.keepCopy(file);
  }

  /** Writes a record: in a request together with all else that it changes, otherwise at once. */
  save(file: string, record: object): void {
    const place = { file, record, path: [] };
    if (!isAtWork()) this.saveAt(place);
    else if (isUntouched(record)) watchNew(record, place, () => {});
  }

  /** Writes what stands at these places, as soon as the disk takes it. */
  saveAt(...places: Place[]): void {
    for (const place of places) this.unsaved.set([place.file, ...place.path].join(), place);
    try {
      this.write([]);
    } catch {
      this.retry ??= setTimeout(() => {
        this.retry = undefined;
        this.saveAt();
      }, RETRY_MS);
    }
  }

  /** Writes all of the changes, or none: then it throws. */
  write(changes: readonly Change[]): void {
    const all = [...[...this.unsaved.values()].map(changeAt), ...changes];
    if (!all.length) return;
    try {
      this.journal.append(all);
    } catch (error) {
      if (!this.isFailing) console.error('Nothing can be saved, so requests are refused:', (error as Error).message);
      this.isFailing = true;
      throw new NotSaved();
    }
    if (this.isFailing) console.error('Changes are saved again.');
    this.isFailing = false;
    this.unsaved.clear();
    for (const { file, record } of all) {
      this.unfiled.set(file, record);
      this.changed.add(file);
    }
    this.fileLater();
  }

  /** Brings every record into its file. */
  close(): void {
    this.isClosed = true;
    clearTimeout(this.filing);
    clearTimeout(this.retry);
    try {
      this.write([]);
      for (const [file, record] of this.unfiled) this.files.write(file, record);
      this.journal.drop();
    } catch (error) {
      console.error('Some changes stay in the journal:', (error as Error).message);
    }
    clearTimeout(this.filing);
  }

  private fileLater(): void {
    this.filing ??= setTimeout(() => this.file(), FILING_MS);
  }

  /** One record after the other, so that nobody has to wait for all. */
  private async file(): Promise<void> {
    try {
      this.journal.turn();
      for (const file of [...this.unfiled.keys()]) {
        this.changed.delete(file);
        await this.files.prepare(file, this.unfiled.get(file)!);
        if (this.isClosed) return;
        this.files.replace(file);
        if (!this.changed.has(file)) this.unfiled.delete(file);
      }
      this.journal.dropEarlier();
    } catch (error) {
      console.error('Records stay in the journal for now:', (error as Error).message);
    }
    this.filing = undefined;
    if (this.unfiled.size) this.fileLater();
  }
}
