import { Layout, type Node, register } from '../../../engine';

/** Stands buttons in columns, from one side of the screen inwards: the next one begins where the room below ends. */
export class side_columns extends Layout {
  static override readonly copied = [...Layout.copied, 'room', 'free', 'drop'];

  /** How far down a column may reach. */
  room = Number.POSITIVE_INFINITY;
  /** How many columns find nothing else at the top; the others begin lower by `drop`. */
  free = Number.POSITIVE_INFINITY;
  drop = 0;

  override arrange(): void {
    const columns = this.columns();
    const tops = columns.map((column, place) => this.topsOf(column, this.startOf(place)));
    const widths = columns.map(column => Math.max(...column.map(({ width }) => width)));
    const heights = columns.map((column, i) => tops[i].at(-1)! + column.at(-1)!.height);
    const { node, spacingX, align } = this;
    node.setSize(
      widths.reduce((sum, width) => sum + width + spacingX, columns.length ? -spacingX : 0),
      Math.max(0, ...heights),
    );
    let along = 0;
    columns.forEach((column, i) => {
      const left = (align === 'end' ? node.width - along - widths[i] : along) - node.anchorX * node.width;
      column.forEach((child, row) => {
        const top = (1 - node.anchorY) * node.height - tops[i][row];
        child.setPosition(left + child.anchorX * child.width, top - (1 - child.anchorY) * child.height);
      });
      along += widths[i] + spacingX;
    });
  }

  private columns(): Node[][] {
    const columns: Node[][] = [];
    let bottom = 0;
    for (const child of this.node.children) {
      if (!child.active || !child.isValid) continue;
      bottom += child.height;
      if (columns.length && bottom <= this.room) columns.at(-1)?.push(child);
      else {
        columns.push([child]);
        bottom = this.startOf(columns.length - 1) + child.height;
      }
      bottom += this.spacingY;
    }
    return columns;
  }

  private startOf(column: number): number {
    return column < this.free ? 0 : this.drop;
  }

  private topsOf(column: readonly Node[], start: number): number[] {
    let next = start;
    return column.map(({ height }) => {
      const top = next;
      next += height + this.spacingY;
      return top;
    });
  }
}

register(side_columns);
