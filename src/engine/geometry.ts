/** Pixels of the screen that are drawn for each of the page's, in either direction: nobody sees more. */
export const MAX_RESOLUTION = 2;

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** Left, top, right, bottom. */
export type Edges = readonly [number, number, number, number];

export interface Rect extends Point, Size {}

export function contains(rect: Rect, point: Point): boolean {
  return point.x >= rect.x && point.x <= rect.x + rect.width && point.y >= rect.y && point.y <= rect.y + rect.height;
}

export const middleOf = ({ x, y, width, height }: Rect): Point => ({ x: x + width / 2, y: y + height / 2 });

/** An affine map: x' = a x + c y + tx, y' = b x + d y + ty. */
export class Matrix {
  constructor(
    readonly a = 1,
    readonly b = 0,
    readonly c = 0,
    readonly d = 1,
    readonly tx = 0,
    readonly ty = 0,
  ) {}

  apply({ x, y }: Point): Point {
    return { x: this.a * x + this.c * y + this.tx, y: this.b * x + this.d * y + this.ty };
  }

  /** This map after `inner`. */
  after(inner: Matrix): Matrix {
    const { a, b, c, d } = this;
    return new Matrix(
      a * inner.a + c * inner.b,
      b * inner.a + d * inner.b,
      a * inner.c + c * inner.d,
      b * inner.c + d * inner.d,
      a * inner.tx + c * inner.ty + this.tx,
      b * inner.tx + d * inner.ty + this.ty,
    );
  }

  /** The way back, or null for a map that flattens (a scale of 0). */
  inverse(): Matrix | null {
    const { a, b, c, d, tx, ty } = this;
    const area = a * d - b * c;
    if (!area) return null;
    return new Matrix(d / area, -b / area, -c / area, a / area, (c * ty - d * tx) / area, (b * tx - a * ty) / area);
  }

  /** The upright rectangle around the mapped corners. */
  bounds({ x, y, width, height }: Rect): Rect {
    const corners = [
      this.apply({ x, y }),
      this.apply({ x: x + width, y }),
      this.apply({ x, y: y + height }),
      this.apply({ x: x + width, y: y + height }),
    ];
    const xs = corners.map(corner => corner.x);
    const ys = corners.map(corner => corner.y);
    const left = Math.min(...xs);
    const bottom = Math.min(...ys);
    return { x: left, y: bottom, width: Math.max(...xs) - left, height: Math.max(...ys) - bottom };
  }
}
