interface Size {
  width: number;
  height: number;
}

export interface Placed<T> {
  item: T;
  x: number;
  y: number;
}

/** Candidate columns are this far apart: fine enough to waste nothing, coarse enough to be quick. */
const STEP = 4;

/** Places pictures on as few sheets of a size as it can, each with `margin` free pixels around it. */
export function pack<T extends Size>(items: T[], sheet: Size, margin: number): Placed<T>[][] {
  const sheets: { skyline: Uint16Array; placed: Placed<T>[] }[] = [];
  for (const item of items.toSorted((a, b) => b.height - a.height || b.width - a.width)) {
    const [width, height] = [item.width + 2 * margin, item.height + 2 * margin];
    if (width > sheet.width || height > sheet.height)
      throw new Error(`${width} x ${height} pixels are more than a sheet`);
    for (let index = 0; ; index++) {
      sheets[index] ??= { skyline: new Uint16Array(sheet.width), placed: [] };
      const { skyline, placed } = sheets[index];
      const { x, y } = highest(skyline, width);
      if (y + height > sheet.height) continue;
      skyline.fill(y + height, x, x + width);
      placed.push({ item, x: x + margin, y: y + margin });
      break;
    }
  }
  return sheets.map(({ placed }) => placed);
}

/** Where something of that width fits highest up; `skyline` holds the first free row of each column. */
function highest(skyline: Uint16Array, width: number): { x: number; y: number } {
  let best = { x: 0, y: Number.POSITIVE_INFINITY };
  for (let x = 0; x + width <= skyline.length; x += STEP) {
    let y = 0;
    for (let column = x; column < x + width && y < best.y; column++) y = Math.max(y, skyline[column]);
    if (y < best.y) best = { x, y };
  }
  return best;
}
