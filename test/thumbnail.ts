import type { Page } from 'playwright-core';
import sharp from 'sharp';

const [COLUMNS, ROWS] = [9, 16];

/** What a page shows, so coarsely that only its colours are left: a row of cells in each line, three digits a cell. */
export async function thumbnail(page: Page): Promise<string[]> {
  const shot = sharp(await page.screenshot()).removeAlpha();
  const pixels = await shot.resize(COLUMNS, ROWS, { fit: 'fill', kernel: 'mitchell' }).raw().toBuffer();
  const digits = Array.from(pixels, value => (value >> 4).toString(16)).join('');
  return Array.from({ length: ROWS }, (_, row) => digits.slice(row * COLUMNS * 3, (row + 1) * COLUMNS * 3));
}

/** From 1 for the same picture down to 0 or less for a plain colour, whichever it is, and for all that is unlike. */
export function likeness(seen: readonly string[], expected: readonly string[]): number {
  const values = (rows: readonly string[]) => Array.from(rows.join(''), digit => Number.parseInt(digit, 16));
  const own = values(expected);
  // of each colour by itself: red, green and blue take turns
  const mean = [0, 1, 2].map(
    colour => (3 * own.reduce((sum, value, at) => sum + (at % 3 === colour ? value : 0), 0)) / own.length,
  );
  const apart = values(seen).reduce((sum, value, at) => sum + (value - own[at]) ** 2, 0);
  const contrast = own.reduce((sum, value, at) => sum + (value - mean[at % 3]) ** 2, 0);
  return 1 - apart / contrast;
}
