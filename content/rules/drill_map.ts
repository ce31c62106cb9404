/** How many cells lie side by side, from above. */
const ROWS = [1, 2, 3, 4, 5, 4, 3, 2, 1];

interface Cell {
  row: number;
  /** From the middle, in widths of a cell. */
  x: number;
}

/** Cells of a drill's map (沙场演武), row by row. The id of each is its place here, from 1. */
export const DRILL_CELLS: readonly Cell[] = ROWS.flatMap((length, row) =>
  Array.from({ length }, (_, place) => ({ row, x: place - (length - 1) / 2 })),
);

/** Where each drill begins, and where its last boss stands. */
export const [FIRST_CELL, LAST_CELL] = [1, DRILL_CELLS.length];

/** Whether one step leads from a cell to another. */
export function areNeighbours(from: number, to: number): boolean {
  const [one, other] = [DRILL_CELLS[from - 1], DRILL_CELLS[to - 1]];
  // the middles of hexagons side by side are as far from each other in all directions
  return !!one && !!other && (one.x - other.x) ** 2 + 0.75 * (one.row - other.row) ** 2 === 1;
}

/** What is to be found on a cell, by the `type` of its row. */
export const FIND = { goods: 1, boss: 2 } as const;

/** Moves that clear a drill again without walking. */
export const SWEEP = 25;
