import { isReading, tellChange } from './looks';

/** Something that is kept: a record, or a piece of one. */
export interface Place {
  file: string;
  /** The whole record, as it lives in memory. */
  record: object;
  /** The names on the way to the piece; none for the record itself. */
  path: readonly string[];
}

/** What stands at a place now. */
export interface Change extends Place {
  text: string;
}

export function changeAt(place: Place): Change {
  const piece = place.path.reduce((holder, name) => holder[name as never], place.record);
  return { ...place, text: JSON.stringify(piece) ?? GONE };
}

/** The text of what was taken away. */
const GONE = 'null';

export const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** Puts something where a place says; null takes away what is there. */
export function putAt({ record, path }: Pick<Place, 'record' | 'path'>, value: unknown): void {
  const last = path.at(-1);
  if (last === undefined) return;
  let holder = record as Record<string, unknown>;
  for (const name of path.slice(0, -1)) {
    // what was there may be damaged
    if (!isObject(holder[name])) holder[name] = {};
    holder = holder[name] as Record<string, unknown>;
  }
  if (value === null) delete holder[last];
  else holder[last] = value;
}

/** Keeps an eye on something that a request may change. */
interface Watch {
  changes(): Change[];
  undo(): void;
}

class WatchedPiece implements Watch {
  private readonly before: string;

  constructor(
    private readonly piece: object,
    private readonly place: Place,
  ) {
    this.before = JSON.stringify(piece);
  }

  changes(): Change[] {
    const change = changeAt(this.place);
    return change.text === this.before ? [] : [change];
  }

  undo(): void {
    const { piece } = this;
    if (!this.changes().length) return;
    if (Array.isArray(piece)) piece.length = 0;
    for (const key of Object.keys(piece)) delete piece[key as never];
    Object.assign(piece, JSON.parse(this.before));
    putAt(this.place, piece);
  }
}

class WatchedFields implements Watch {
  private readonly before: Record<string, unknown>;

  constructor(
    private readonly file: string,
    private readonly record: Record<string, unknown>,
  ) {
    this.before = { ...record };
  }

  changes(): Change[] {
    const { file, record } = this;
    return this.changed().map(key => ({ file, record, path: [key], text: JSON.stringify(record[key]) }));
  }

  undo(): void {
    for (const key of this.changed()) this.record[key] = this.before[key];
  }

  private changed(): string[] {
    const { record, before } = this;
    return Object.keys(record).filter(key => record[key] !== before[key] && typeof record[key] !== 'object');
  }
}

/** What one request does: all of it happens, or nothing. They never overlap, so there is one at a time. */
interface Unit {
  /** Of which it is a part. */
  whole?: Unit;
  watched: Map<object, Watch>;
  /** Records of which a piece is watched, with the names of these. */
  held: Map<object, Set<string>>;
  after: (() => void)[];
  amends: (() => void)[];
}

let current: Unit | undefined;

export const isAtWork = (): boolean => !!current;

/** Whether a request is at work that has not touched this yet. Ask before anybody gets hold of it. */
export const isUntouched = (thing: object): boolean => !!current && !isReading() && !current.watched.has(thing);

/** Whether the request at hand may be changing a record, or whoever needs none. */
export const isHeld = (record: object, unit = current): boolean =>
  !unit || unit.held.has(record) || (!!unit.whole && isHeld(record, unit.whole));

function hold(unit: Unit | undefined, record: object, piece: string): void {
  const pieces = unit?.held.get(record) ?? new Set();
  unit?.held.set(record, pieces.add(piece));
}

const nameOf = (path: readonly string[]) => path.at(-1) ?? '';

/** Copies a piece: it is written when the request changes it, and becomes what it was when the request fails. */
export function watch(piece: object, place: Place): void {
  current?.watched.set(piece, new WatchedPiece(piece, place));
  hold(current, place.record, nameOf(place.path));
}

/** The same for the numbers and texts of a record, but not for what lies deeper in it. */
export function watchFields(file: string, record: object): void {
  current?.watched.set(record, new WatchedFields(file, record as Record<string, unknown>));
}

/** Something that the request has made: it is written in any case, and taken away by `undo` when the request fails. */
export function watchNew(piece: object, place: Place, undo: () => void): void {
  current?.watched.set(piece, { changes: () => [changeAt(place)], undo });
  hold(current, place.record, nameOf(place.path));
}

/** Does this once all that the request at hand changed is safe, and never when it fails. Between requests: at once. */
export function afterwards(action: () => void): void {
  if (current) current.after.push(action);
  else action();
}

/** Does this when the request at hand fails. */
export function otherwise(amend: () => void): void {
  current?.amends.push(amend);
}

/** Carries out a piece of work whole, or not at all: then it throws what went wrong. `write` makes the changes last. */
export function carryOut(work: () => void, write: (changes: Change[]) => void): void {
  if (current) throw new Error('one request cannot hold another');
  const unit = doAsOne(() => {
    work();
    const changes = [...current!.watched.values()].flatMap(each => each.changes());
    write(changes);
    for (const { record, path } of changes) tellChange(record, nameOf(path));
  });
  for (const action of unit.after) action();
}

/**
 * Does a part of the work at hand whole, or not at all: then the log tells why, and the rest can go on. `what` it was is
 * the beginning of a sentence.
 */
export function attempt(what: string, work: () => void): boolean {
  const whole = current;
  if (!whole) throw new Error('nothing is at work that this could be a part of');
  try {
    const { watched, held, after, amends } = doAsOne(work);
    for (const [thing, watch] of watched) if (!whole.watched.has(thing)) whole.watched.set(thing, watch);
    for (const [record, pieces] of held) for (const piece of pieces) hold(whole, record, piece);
    whole.after.push(...after);
    whole.amends.push(...amends);
    return true;
  } catch (error) {
    console.error(`${what} failed:`, error);
    return false;
  }
}

function doAsOne(work: () => void): Unit {
  const whole = current;
  const unit: Unit = { whole, watched: new Map(), held: new Map(), after: [], amends: [] };
  current = unit;
  try {
    work();
  } catch (error) {
    for (const each of [...unit.watched.values()].reverse()) each.undo();
    for (const amend of unit.amends.reverse()) amend();
    for (const [record, pieces] of unit.held) for (const piece of pieces) tellChange(record, piece);
    throw error;
  } finally {
    current = whole;
  }
  return unit;
}
