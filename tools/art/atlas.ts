import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { mkdir, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { writeDraft } from '../../content/art/drafts';
import insets from '../../content/art/insets.json';
import { type Bitmap, PIXELS_PER_UNIT, render } from '../../content/art/render';
import { encode } from '../../content/art/webp';
import type { KitFile, SheetFile } from '../../content/schema/kit';
import { archive } from '../content/archive';
import { progress } from '../progress';
import { animations } from './animations';
import { type Placed, pack } from './pack';
import { atlasPieces } from './pieces';

type Piece = Bitmap & { name: string };

const MADE = 'content/made';
const SHEETS = join(MADE, 'atlas');
const INDEX = join(MADE, 'kit.json');
/** The part of it that the page brings along. */
const FIRST_INDEX = join(MADE, 'first_kit.json');
/** Atlases that the first screens show. */
const FIRST = /^(start|common)\./;
/** What pictures and sounds are made from. */
const SOURCES = ['content/art', 'content/sound', 'content/schema/figures.ts', 'content/tables/common/item.json'];
const PACKING = 'tools/art';
/** So many atlases are drawn at once: one alone leaves processors idle, and all would take too much memory. */
const AT_ONCE = 4;
const SHEET_SIZE = 2048;
const WIDTHS = [512, 1024, SHEET_SIZE];
/** Pixels. What is larger has a sheet of its own: it would bring along too much that nobody wants to see. */
const LARGE = 300_000;
/** The longest side that every phone can show. */
const MOST = 4000;
/** One pixel to repeat the edge of a piece, so that tiles show no seam, and one free. */
const MARGIN = 2;

/**
 * Packs the pieces of the UI into sheets, some for each atlas, and lists them in kit.json. The name of a sheet changes
 * with what is on it; the last ones stay, for pages that are open.
 */
export async function buildAtlas(): Promise<void> {
  const version = hashOf(...[...SOURCES, PACKING].flatMap(textsOf));
  const old: KitFile = existsSync(INDEX) ? JSON.parse(readFileSync(INDEX, 'utf8')) : { version: '', sheets: {} };
  if (old.version === version) return;

  await mkdir(SHEETS, { recursive: true });
  const packing = hashOf(...textsOf(PACKING));
  const atlases = [...atlasPieces()].map(([atlas, drawings]) => {
    const cuts = Object.keys(drawings).map(name => insetOf(name));
    const hash = hashOf(JSON.stringify([drawings, cuts]), packing);
    const known = Object.entries(old.sheets).filter(([name]) => name.startsWith(`${atlas}.`) && name.endsWith(hash));
    return { atlas, drawings, hash, sheets: known };
  });
  const missing = atlases.filter(each => !each.sheets.length);
  const isDone = progress('Drawing pictures', missing.length);
  const left = missing.values();
  const drawSome = async () => {
    for (const each of left) {
      each.sheets = await makeSheets(each.atlas, each.drawings, each.hash);
      isDone();
    }
  };
  const drawn = Promise.all(Array.from({ length: AT_ONCE }, drawSome));
  // other threads are drawing meanwhile
  const cache = JSON.stringify(animations());
  await drawn;
  const sheets: KitFile['sheets'] = Object.fromEntries(atlases.flatMap(each => each.sheets));
  await writeFile(join(MADE, 'importjson.json'), cache);
  await writeFile(join(MADE, 'import.tif'), archive({ 'importjson.json': cache }));
  const first = Object.fromEntries(Object.entries(sheets).filter(([name]) => FIRST.test(name)));
  await writeFile(FIRST_INDEX, JSON.stringify({ version, sheets: first } satisfies KitFile));
  await writeFile(INDEX, JSON.stringify({ version, sheets } satisfies KitFile));
  const inUse = { ...old.sheets, ...sheets };
  for (const file of readdirSync(SHEETS)) if (!inUse[file.replace('.webp', '')]) await rm(join(SHEETS, file));
}

const insetOf = (name: string): number[] => (insets as Record<string, number[]>)[name] ?? [];

/** Names and contents of a file, or of all in a folder. */
function textsOf(path: string): string[] {
  if (!statSync(path).isDirectory()) return [path, readFileSync(path, 'utf8')];
  return readdirSync(path)
    .sort()
    .flatMap(name => textsOf(join(path, name)));
}

function hashOf(...texts: string[]): string {
  const hash = createHash('sha1');
  for (const text of texts) hash.update(text);
  return hash.digest('hex').slice(0, 12);
}

async function makeSheets(atlas: string, drawings: Record<string, string>, hash: string) {
  const pieces = await Promise.all(
    Object.entries(drawings).map(async ([name, svg]): Promise<Piece> => ({ name, ...(await render(svg)) })),
  );
  const isLarge = ({ width, height }: Piece) => width * height > LARGE;
  const sheets = [...smallest(pieces.filter(piece => !isLarge(piece))), ...pieces.filter(isLarge).map(alone)];
  return Promise.all(
    sheets.map(async ({ width, placed }, index): Promise<[string, SheetFile]> => {
      const name = `${atlas}.${index + 1}.${hash}`;
      return [name, await write(name, width, placed)];
    }),
  );
}

interface Sheet {
  width: number;
  placed: Placed<Piece>[];
}

function alone(item: Piece): Sheet {
  const { name, width, height } = item;
  if (Math.max(width, height) > MOST) throw new Error(`${name}: ${width} x ${height} pixels are too many for phones`);
  return { width: width + 2 * MARGIN, placed: [{ item, x: MARGIN, y: MARGIN }] };
}

/** Packs in each width and takes what needs the fewest pixels. */
function smallest(pieces: Piece[]): Sheet[] {
  if (!pieces.length) return [];
  const widest = Math.max(...pieces.map(({ width }) => width)) + 2 * MARGIN;
  const tries = WIDTHS.filter(width => width >= widest || width === SHEET_SIZE).map(width =>
    pack(pieces, { width, height: SHEET_SIZE }, MARGIN).map(placed => ({ width, placed })),
  );
  const pixels = (sheets: Sheet[]) => sheets.reduce((sum, { width, placed }) => sum + width * heightOf(placed), 0);
  return tries.reduce((best, each) => (pixels(each) < pixels(best) ? each : best));
}

function heightOf(placed: Placed<Piece>[]): number {
  return Math.max(...placed.map(({ item, y }) => y + item.height + MARGIN));
}

async function write(name: string, width: number, placed: Placed<Piece>[]): Promise<SheetFile> {
  const height = heightOf(placed);
  const sheet: Bitmap = { width, height, data: new Uint8Array(width * height * 4) };
  const file: SheetFile = { width, height, scale: PIXELS_PER_UNIT, frames: {} };
  for (const { item, x, y } of placed) {
    draw(sheet, item, x, y);
    file.frames[item.name] = [x, y, item.width, item.height, ...insetOf(item.name)];
  }
  const path = join(SHEETS, `${name}.webp`);
  if (FIRST.test(name)) await writeFile(path, await encode(sheet));
  else await writeDraft(path, sheet);
  return file;
}

/** Copies a picture into a sheet and repeats its outermost pixels once around it. */
function draw(sheet: Bitmap, { width, height, data }: Bitmap, x: number, y: number): void {
  const length = width * 4;
  for (let row = -1; row <= height; row++) {
    const from = Math.min(Math.max(row, 0), height - 1) * length;
    const to = ((y + row) * sheet.width + x) * 4;
    sheet.data.set(data.subarray(from, from + length), to);
    sheet.data.copyWithin(to - 4, to, to + 4);
    sheet.data.copyWithin(to + length, to + length - 4, to + length);
  }
}
