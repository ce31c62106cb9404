import type { Rect } from '../geometry';

/** The parts of a picture that somebody shows, and those of them that the graphics card does not have yet. */
export class Pieces {
  private readonly shown: Rect[] = [];
  /** Frames that were shown before: a figure goes through the same ones again and again. */
  private readonly known = new Set<Rect>();
  private fresh: Rect[] = [];

  /** False when all of it is shown already. */
  add(part: Rect): boolean {
    if (this.known.has(part)) return false;
    this.known.add(part);
    if (this.shown.some(each => holds(each, part))) return false;
    this.shown.push(part);
    this.fresh.push(part);
    return true;
  }

  /** What to bring now; all that is shown, if the card has nothing any more. */
  take(isEmpty: boolean): readonly Rect[] {
    const { fresh } = this;
    this.fresh = [];
    return isEmpty ? this.shown : fresh;
  }
}

export function holds(one: Rect, other: Rect): boolean {
  return (
    one.x <= other.x &&
    one.y <= other.y &&
    one.x + one.width >= other.x + other.width &&
    one.y + one.height >= other.y + other.height
  );
}
