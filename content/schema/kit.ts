/** content/made/kit.json: where the pieces of the UI lie; first_kit.json has those of the first screens. */
export interface KitFile {
  /** Changes with whatever the content server's pictures and sounds are made from. */
  version: string;
  /** By the names of their pictures below atlas/. */
  sheets: Record<string, SheetFile>;
}

export interface SheetFile {
  /** In pixels. */
  width: number;
  height: number;
  /** Pixels of a unit. */
  scale: number;
  /**
   * Left, top, width and height in pixels; where a piece stretches also what keeps its size on the left, right, top and
   * bottom, in units. Top and bottom 0: the piece keeps its height.
   */
  frames: Record<string, number[]>;
}
