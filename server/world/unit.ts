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
  return { ...place, text: JSON.stringify(piece) };
}

/** Keeps an eye on something that a request may change. */
interface Watch {
  changes(): Change[];
  undo(): void;
}

/** What one request does: all of it happens, or nothing. They never overlap, so there is one at a time. */
interface Unit {
  watched: Map<object, Watch>;
  after: (() => void)[];
  amends: (() => void)[];
}

let current: Unit | undefined;

export const isAtWork = (): boolean => !!current;

/** Whether a request is at work that has not touched this yet. Ask before anybody gets hold of it. */
export const isUntouched = (thing: object): boolean => !!current && !current.watched.has(thing);

/** Copies a piece: it is written when the request changes it, and becomes what it was when the request fails. */
export function watch(piece: object, place: Place): void {
  const before = JSON.stringify(piece);
  const changes = () => {
    const text = JSON.stringify(piece);
    return text === before ? [] : [{ ...place, text }];
  };
  const undo = () => {
    if (changes().length) become(piece, JSON.parse(before));
  };
  current?.watched.set(piece, { changes, undo });
}

/** The same for the numbers and texts of a record, but not for what lies deeper in it. */
export function watchFields(file: string, record: object): void {
  const now = record as Record<string, unknown>;
  const before = { ...now };
  const changed = () => Object.keys(now).filter(key => now[key] !== before[key] && typeof now[key] !== 'object');
  const changes = () => changed().map(key => ({ file, record, path: [key], text: JSON.stringify(now[key]) }));
  const undo = () => {
    for (const key of changed()) now[key] = before[key];
  };
  current?.watched.set(record, { changes, undo });
}

/** Something that the request has made: it is written in any case, and taken away by `undo` when the request fails. */
export function watchNew(piece: object, place: Place, undo: () => void): void {
  const changes = () => [{ ...place, text: JSON.stringify(piece) }];
  current?.watched.set(piece, { changes, undo });
}

function become(piece: object, copy: object): void {
  if (Array.isArray(piece)) piece.length = 0;
  for (const key of Object.keys(piece)) delete piece[key as never];
  Object.assign(piece, copy);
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
  const unit: Unit = { watched: new Map(), after: [], amends: [] };
  current = unit;
  try {
    work();
    write([...unit.watched.values()].flatMap(each => each.changes()));
  } catch (error) {
    for (const each of unit.watched.values()) each.undo();
    for (const amend of unit.amends.reverse()) amend();
    throw error;
  } finally {
    current = undefined;
  }
  for (const action of unit.after) action();
}
