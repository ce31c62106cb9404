interface Gap {
  x: number;
  width: number;
}

interface Shelf {
  readonly y: number;
  readonly height: number;
  /** From left to right, never touching. */
  gaps: Gap[];
}

export interface Place {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly shelf: Shelf;
}

/** A low thing may stand on a shelf up to this much higher while there is room for a shelf of its own. */
const MAX_WASTE = 1.25;

/** Finds room for rectangles on a surface: side by side on shelves, which lie one above the other. */
export class Shelves {
  private readonly list: Shelf[] = [];
  private end = 0;

  constructor(
    private readonly width: number,
    private readonly height: number,
  ) {}

  put(width: number, height: number): Place | undefined {
    const shelf = this.find(width, height, height * MAX_WASTE) ?? this.add(height) ?? this.find(width, height);
    const gap = shelf?.gaps.find(each => each.width >= width);
    if (!shelf || !gap) return undefined;
    const place = { x: gap.x, y: shelf.y, width, height, shelf };
    gap.x += width;
    gap.width -= width;
    return place;
  }

  remove({ x, width, shelf }: Place): void {
    const gaps = [...shelf.gaps, { x, width }].filter(gap => gap.width).sort((a, b) => a.x - b.x);
    shelf.gaps = [gaps[0]];
    for (const gap of gaps.slice(1)) {
      const last = shelf.gaps[shelf.gaps.length - 1];
      if (last.x + last.width === gap.x) last.width += gap.width;
      else shelf.gaps.push(gap);
    }
    while (this.list.at(-1)?.gaps[0]?.width === this.width) this.end = (this.list.pop() as Shelf).y;
  }

  private find(width: number, height: number, highest = Number.POSITIVE_INFINITY): Shelf | undefined {
    return this.list.find(
      shelf => shelf.height >= height && shelf.height <= highest && shelf.gaps.some(gap => gap.width >= width),
    );
  }

  private add(height: number): Shelf | undefined {
    if (this.end + height > this.height) return undefined;
    const shelf = { y: this.end, height, gaps: [{ x: 0, width: this.width }] };
    this.end += height;
    this.list.push(shelf);
    return shelf;
  }
}
