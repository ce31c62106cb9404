import { gapToGoOn, type Line } from './scroll_view_gap';

/** A size, along the scrolled direction and across it. */
export interface Extent {
  readonly along: number;
  readonly across: number;
}

/** How rows follow each other. */
interface Arrangement {
  /** Most rows that stand side by side. */
  readonly columns: number;
  /** Room between lines, and between rows side by side. */
  readonly gap: Extent;
  /** Room before the first line and after the last. */
  readonly padding: number;
  /** Length of what is seen at a time, if the gap may change so that it shows that there is more. */
  readonly view?: number;
}

/** Sizes are rounded here and there: what misses by less still fits. */
const TOLERANCE = 0.5;

/** A row's own size, beside the one that was expected. */
interface Measured extends Extent {
  readonly expected?: Extent;
}

/** Where the rows of a list stand, as numbers: a row that nobody sees needs no node. */
export class RowPlaces {
  /** Length of all lines together, padding included. */
  length = 0;

  private readonly sizes: Measured[] = [];
  /** Where the line of each row starts. */
  private starts = new Float64Array();
  private left = 0;
  private gap = 0;
  private settledFor = Number.NaN;
  private settledView: number | undefined;

  /**
   * Begins anew, with the sizes that the rows are expected to have. Where the same was expected before, the row keeps
   * the size that it really had: mostly the list is the old one with a few changes.
   */
  reset(count: number, sizeOf: (index: number) => Extent): void {
    const { sizes } = this;
    sizes.length = count;
    for (let i = 0; i < count; i++) {
      const size = sizeOf(i);
      if (sizes[i]?.expected !== size) sizes[i] = size;
    }
    if (this.starts.length < count) this.starts = new Float64Array(count);
    this.settledFor = Number.NaN;
  }

  /** A row turned out to have this size; true when others have to make way. */
  resize(index: number, { along, across }: Extent): boolean {
    const old = this.sizes[index];
    if (!old || (old.along === along && old.across === across)) return false;
    this.sizes[index] = { along, across, expected: old.expected ?? old };
    this.settledFor = Number.NaN;
    return true;
  }

  /** Puts the rows into lines, in the middle of the room across. A line takes its columns, or as many as fit. */
  settle(room: number, arrangement: Arrangement): void {
    const { columns, gap, padding, view } = arrangement;
    if (room === this.settledFor && view === this.settledView) return;
    this.settledFor = room;
    this.settledView = view;
    const width = this.lineWidth(room, columns, gap.across);
    this.left = (room - width) / 2;
    this.gap = gap.across;
    this.lineUp(width, arrangement, gap.along);
    if (view === undefined || this.length <= view) return;
    const between = gapToGoOn(view - padding, this.linesWithin(view, padding, gap.along), gap.along);
    if (between !== gap.along) this.lineUp(width, arrangement, between);
  }

  private lineUp(width: number, { columns, gap, padding }: Arrangement, between: number): void {
    const { sizes, starts } = this;
    let [start, depth, members, side] = [padding, 0, 0, 0];
    for (let i = 0; i < sizes.length; i++) {
      const { along, across } = sizes[i];
      if (members === columns || (members && side + across > width + TOLERANCE)) {
        start += depth + between;
        depth = members = side = 0;
      }
      starts[i] = start;
      side += across + gap.across;
      if (along > depth) depth = along;
      members++;
    }
    this.length = sizes.length ? start + depth + padding : 0;
  }

  /** The lines that are in sight from the start, and the next one, as if there were no gaps. */
  private linesWithin(view: number, padding: number, gap: number): Line[] {
    const lines: Line[] = [];
    for (const [i, { along }] of this.sizes.entries()) {
      const start = this.starts[i];
      const last = lines.at(-1);
      if (last && start === this.starts[i - 1]) last.length = Math.max(last.length, along);
      else if (i && this.starts[i - 1] > view) break;
      else lines.push({ start: start - padding - lines.length * gap, length: along });
    }
    return lines;
  }

  private lineWidth(room: number, columns: number, gap: number): number {
    let widest = 0;
    for (const { across } of this.sizes) if (across > widest) widest = across;
    const fitting = Math.max(1, Math.floor((room + gap + TOLERANCE) / (widest + gap)));
    return Math.min(columns, fitting) * (widest + gap) - gap;
  }

  /** Distance of a row from the start of the list. */
  startOf(index: number): number {
    return this.starts[index] ?? 0;
  }

  endOf(index: number): number {
    return this.starts[index] + this.sizes[index].along;
  }

  /** Distance of a row from the edge beside the lines. */
  sideOf(index: number): number {
    const isFirst = this.starts[index - 1] !== this.starts[index];
    return isFirst ? this.left : this.sideOf(index - 1) + this.sizes[index - 1].across + this.gap;
  }

  /** The first row of the line at a distance from the start. */
  lineAt(distance: number): number {
    let index = Math.max(0, this.countUntil(distance) - 1);
    while (index > 0 && this.starts[index - 1] === this.starts[index]) index--;
    return index;
  }

  /** How many rows start within a distance. */
  countUntil(distance: number): number {
    let [low, high] = [0, this.sizes.length];
    while (low < high) {
      const middle = (low + high) >> 1;
      if (this.starts[middle] <= distance) low = middle + 1;
      else high = middle;
    }
    return low;
  }
}
