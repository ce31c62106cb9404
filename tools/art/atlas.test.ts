import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import insets from '../../content/art/insets.json';
import { type Atlas, buildAtlas } from './atlas';
import { pack } from './pack';

interface Area {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** Pairs that lie less than `gap` pixels apart. */
function clashes(areas: Area[], gap: number): [Area, Area][] {
  return areas.flatMap((a, index) =>
    areas
      .slice(index + 1)
      .filter(b => a.x < b.x + b.w + gap && b.x < a.x + a.w + gap && a.y < b.y + b.h + gap && b.y < a.y + a.h + gap)
      .map((b): [Area, Area] => [a, b]),
  );
}

test('the atlas holds every sliced piece and keeps frames apart', async () => {
  await buildAtlas();
  const folder = new URL('../../content/made/atlas/', import.meta.url);
  const sheets = readdirSync(folder)
    .filter(file => file.endsWith('.json'))
    .map(file => JSON.parse(readFileSync(new URL(file, folder), 'utf8')) as Atlas);
  for (const { frames } of sheets) expect(clashes(Object.values(frames), 2)).toEqual([]);

  const frames = Object.assign({}, ...sheets.map(sheet => sheet.frames)) as Atlas['frames'];
  expect(frames['btn-red']).toMatchObject({ w: 320, h: 176, inset: [34, 34, 0, 0] });
  expect(Object.keys(insets).filter(name => !frames[name]?.inset)).toEqual([]);
});

test('what one sheet cannot hold goes to the next', () => {
  const items = [60, 60, 60, 30, 30, 20].map(side => ({ width: side, height: side }));
  const sheets = pack(items, 100, 1);
  expect(sheets.flat()).toHaveLength(items.length);
  expect(sheets).toHaveLength(3);
  for (const placed of sheets) {
    const areas = placed.map(({ item, x, y }) => ({ x, y, w: item.width, h: item.height }));
    expect(clashes(areas, 2)).toEqual([]);
  }
});
