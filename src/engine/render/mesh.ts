/**
 * Triangles of one picture. Places are in units with y down, from the node's anchor point; the matching places in the
 * picture are parts of its width and height.
 */
export class Mesh {
  constructor(
    readonly positions: number[] = [],
    readonly uvs: number[] = [],
    readonly indices: number[] = [],
  ) {}

  /** A rectangle from (x0, y0) to (x1, y1) showing the picture from (u0, v0) to (u1, v1). */
  addQuad(x0: number, y0: number, x1: number, y1: number, u0: number, v0: number, u1: number, v1: number): void {
    const first = this.positions.length / 2;
    this.positions.push(x0, y0, x1, y0, x1, y1, x0, y1);
    this.uvs.push(u0, v0, u1, v0, u1, v1, u0, v1);
    this.indices.push(first, first + 1, first + 2, first, first + 2, first + 3);
  }

  /** A surface between corners around a middle; each point is x, y, u, v. */
  addFan(middle: Corner, corners: readonly Corner[]): void {
    const first = this.positions.length / 2;
    for (const [x, y, u, v] of [middle, ...corners]) {
      this.positions.push(x, y);
      this.uvs.push(u, v);
    }
    for (let i = 1; i < corners.length; i++) this.indices.push(first, first + i, first + i + 1);
  }
}

export type Corner = readonly [x: number, y: number, u: number, v: number];
