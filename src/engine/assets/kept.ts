import { engine } from '../engine';
import type { Picture } from './picture';

/** Pixels of all pictures together that are kept without use: some ten screens of them. */
const ROOM = 16_000_000;
/** Seconds after which nobody comes back for them. */
const PATIENCE = 90;

/** What to do when the place of a picture is needed, and since when it waits; the oldest comes first. */
const kept = new Map<Picture, { readonly drop: () => void; readonly since: number }>();
let pixels = 0;

/** Nobody shows a picture any more: it stays for whoever comes back, until others need its room. */
export function keep(picture: Picture, drop: () => void): void {
  if (kept.has(picture)) return;
  kept.set(picture, { drop, since: engine.time });
  pixels += picture.width * picture.height;
  dropWhile(() => pixels > ROOM);
}

/** Lets go what was left long ago. */
export function dropOld(): void {
  dropWhile(since => engine.time - since > PATIENCE);
}

function dropWhile(isDue: (since: number) => boolean): void {
  for (const [picture, { drop, since }] of kept) {
    if (!isDue(since)) return;
    takeBack(picture);
    drop();
  }
}

/** Somebody uses the picture again. */
export function takeBack(picture: Picture): void {
  if (kept.delete(picture)) pixels -= picture.width * picture.height;
}
