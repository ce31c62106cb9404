/*
 * Holds the built atlas and the packer to one rule, that pictures on a sheet keep two pixels
 * apart, and checks that none is lost.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import insets from '../../content/art/insets.json';
import type { KitFile, SheetFile } from '../../content/schema/kit';
import { buildAtlas } from './atlas';
import { pack } from './pack';

interface Area {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** Pairs that lie less than `gap` pixels apart. */
function clashes(areas: Area[], gap: number): [Area, Area][] {
  // Each area meets only the later ones, so a pair comes once. With a gap of 2, a width of 10 from
  // 0 clashes with a neighbour at 11 in the same rows, but not at 12.
  return areas.flatMap((a, index) =>
    areas
      .slice(index + 1)
      .filter(b => a.x < b.x + b.w + gap && b.x < a.x + a.w + gap && a.y < b.y + b.h + gap && b.y < a.y + a.h + gap)
      .map((b): [Area, Area] => [a, b]),
  );
}

test('every sliced piece has its place, and frames keep apart', async () => {
  await buildAtlas();
  const { sheets } = JSON.parse(readFileSync('content/made/kit.json', 'utf8')) as KitFile;
  for (const { frames } of Object.values(sheets)) {
    const areas = Object.values(frames).map(([x, y, w, h]) => ({ x, y, w, h }));
    expect(clashes(areas, 2)).toEqual([]);
  }
  const frames = Object.assign({}, ...Object.values(sheets).map(sheet => sheet.frames)) as SheetFile['frames'];
  expect(frames['btn-red'].slice(2)).toEqual([320, 176, 34, 34, 0, 0]);
  // Four numbers of place and four insets make 8; a missing frame has no length and is listed too.
  expect(Object.keys(insets).filter(name => frames[name]?.length !== 8)).toEqual([]);
});

test('what one sheet cannot hold goes to the next', () => {
  // The margin of 1 makes 62 of 60, and two of those exceed 100, so the three largest need a sheet
  // each; the 30s fit beside the first, as 64 + 32 is 96.
  const items = [60, 60, 60, 30, 30, 20].map(side => ({ width: side, height: side }));
  const sheets = pack(items, { width: 100, height: 100 }, 1);
  expect(sheets.flat()).toHaveLength(items.length);
  expect(sheets).toHaveLength(3);
  for (const placed of sheets) {
    const areas = placed.map(({ item, x, y }) => ({ x, y, w: item.width, h: item.height }));
    expect(clashes(areas, 2)).toEqual([]);
  }
});
