import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { mkdir, rm, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { digits } from '../../content/art/digits';
import { icon, type Material } from '../../content/art/icon';
import icons from '../../content/art/icons.json';
import insets from '../../content/art/insets.json';
import { piece } from '../../content/art/kit';
import { outcomes } from '../../content/art/outcomes';
import { encodePng } from '../../content/art/png';
import { type Bitmap, PIXELS_PER_UNIT, render } from '../../content/art/render';
import { type Placed, pack } from './pack';

/** Where a piece lies on its sheet, in pixels. */
export interface Frame {
  x: number;
  y: number;
  w: number;
  h: number;
  /** Left, right, top and bottom in units. Top and bottom 0: the piece keeps its height. */
  inset?: number[];
}

/** The JSON beside each sheet. */
export interface Atlas {
  image: string;
  scale: number;
  /** Of everything that the sheets are made from. */
  hash: string;
  frames: Record<string, Frame>;
}

type Piece = Bitmap & { name: string };

const OUT = new URL('../../content/made/atlas/', import.meta.url);
const ART = new URL('../../content/art/', import.meta.url);
const KIT = new URL('kit/', ART);
const HERE = new URL('./', import.meta.url);
const SHEET_SIZE = 2048;
/** One pixel to repeat the edge of a piece, so that tiles show no seam, and one free. */
const MARGIN = 2;
/** Figures and landscapes are remote pictures. */
const NOT_UI = /^(bg|city|fig|login)-/;
/** What only fights show: an atlas of its own keeps it out of the first download. */
const IN_FIGHTS = /^(damage|critical|heal)-|^fx-(hit|slash)$|^outcome-/;
/** Icons of the tabs at the lower end of the screen, and their colours on the red plate of the chosen one. */
const TAB_ICON = /^ico-(bag|battle|city|dungeon|hero|legion|welfare)$/;
const ON_PLATE = { '#192041': '#5c1418', '#e9ac42': '#ffc44e' };

/** Packs all pieces of the UI into content/made/atlas: ui.png with ui.json, and fight likewise. */
export async function buildAtlas(): Promise<void> {
  const hash = hashOf(ART, KIT, HERE);
  const first = new URL('ui.json', OUT);
  if (existsSync(first) && (JSON.parse(readFileSync(first, 'utf8')) as Atlas).hash === hash) return;

  const pieces = await Promise.all(
    Object.entries(drawings()).map(async ([name, svg]): Promise<Piece> => ({ name, ...(await render(svg)) })),
  );
  await rm(OUT, { recursive: true, force: true });
  await mkdir(OUT, { recursive: true });
  await Promise.all([
    packAtlas(
      'ui',
      pieces.filter(({ name }) => !IN_FIGHTS.test(name)),
      hash,
    ),
    packAtlas(
      'fight',
      pieces.filter(({ name }) => IN_FIGHTS.test(name)),
      hash,
    ),
  ]);
}

/** Nobody would load a second sheet. */
function packAtlas(name: string, pieces: Piece[], hash: string): Promise<void> {
  const [placed, overflow] = pack(pieces, SHEET_SIZE, MARGIN);
  if (overflow)
    throw new Error(`the atlas "${name}" needs more than one sheet: give some pieces an atlas of their own`);
  return write(name, placed, hash);
}

function hashOf(...folders: URL[]): string {
  const hash = createHash('sha1');
  for (const folder of folders) {
    for (const entry of readdirSync(folder, { withFileTypes: true })) {
      if (entry.isFile()) hash.update(entry.name).update(readFileSync(new URL(entry.name, folder)));
    }
  }
  return hash.digest('hex');
}

/** The SVG text of every piece by its name in the atlas. */
function drawings(): Record<string, string> {
  const list = { ...digits(), ...outcomes() };
  for (const file of readdirSync(KIT)) {
    const name = file.replace('.svg', '');
    if (!NOT_UI.test(name)) list[name] = piece(name);
    if (TAB_ICON.test(name)) list[`${name}-on`] = recolour(piece(name), ON_PLATE);
  }
  for (const [name, [glyph, material]] of Object.entries(icons)) {
    const svg = icon(glyph, material as Material);
    if (!svg) throw new Error(`icons.json: no glyph "${glyph}" for "${name}"`);
    list[`icon-${name}`] = svg;
  }
  return list;
}

function recolour(svg: string, colours: Record<string, string>): string {
  return Object.entries(colours).reduce((text, [from, to]) => text.replaceAll(from, to), svg);
}

async function write(name: string, placed: Placed<Piece>[], hash: string): Promise<void> {
  const height = Math.max(...placed.map(({ item, y }) => y + item.height + MARGIN));
  const sheet: Bitmap = { width: SHEET_SIZE, height, data: new Uint8Array(SHEET_SIZE * height * 4) };
  const atlas: Atlas = { image: `${name}.png`, scale: PIXELS_PER_UNIT, hash, frames: {} };
  for (const { item, x, y } of placed) {
    draw(sheet, item, x, y);
    const inset = (insets as Record<string, number[]>)[item.name];
    atlas.frames[item.name] = { x, y, w: item.width, h: item.height, inset };
  }
  await writeFile(new URL(atlas.image, OUT), await encodePng(sheet));
  await writeFile(new URL(`${name}.json`, OUT), JSON.stringify(atlas));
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

if (process.argv[1] === fileURLToPath(import.meta.url)) await buildAtlas();
