/** Columns from the left, each of cells from the top. */
type Grid = readonly (readonly number[])[];

/** What lies on the content server for a large map, beside its pictures. */
export interface MapFile {
  /** Tiles of the grid, in columns and rows and in pixels, and the size of each picture. */
  readonly map: Readonly<Record<'w' | 'h' | 'tw' | 'th' | 'pw' | 'ph', number>>;
  /** From the upper left picture to the right, then downwards. What is called "block" has none. */
  readonly tiles: readonly { readonly Name?: string; readonly pic?: string }[];
  /** 1 cannot be tapped, 0 can be walked on; all else is neither. */
  readonly block?: Grid;
  /** 1 lies in the shade. */
  readonly shadow?: Grid;
}
