import type { Picture } from './picture';

/** Pixels of all pictures together that are kept without use: some ten screens of them. */
const ROOM = 24_000_000;

/** What to do when the place of a picture is needed; whoever has waited longest comes first. */
const kept = new Map<Picture, () => void>();
let pixels = 0;

/** Nobody shows a picture any more: it stays for whoever comes back, until others need its room. */
export function keep(picture: Picture, drop: () => void): void {
  if (kept.has(picture)) return;
  kept.set(picture, drop);
  pixels += picture.width * picture.height;
  for (const [oldest, dropOldest] of kept) {
    if (pixels <= ROOM) return;
    takeBack(oldest);
    dropOldest();
  }
}

/** Somebody uses the picture again. */
export function takeBack(picture: Picture): void {
  if (kept.delete(picture)) pixels -= picture.width * picture.height;
}
