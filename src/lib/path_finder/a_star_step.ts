import type { Point } from '../../engine';

/** A step of a way with what it costs. Only hosts and tests make any: the search keeps places of its own. */
export class AStarStep {
  g = 0;
  h = 0;

  constructor(readonly position: Point) {}

  get f(): number {
    return this.g + this.h;
  }

  equals({ position: { x, y } }: AStarStep): boolean {
    return x === this.position.x && y === this.position.y;
  }

  toString(): string {
    const { x, y } = this.position;
    return `(position: (${x}, ${y}) g: ${this.g} h: ${this.h} f: ${this.f})`;
  }
}
