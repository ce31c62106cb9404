import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { createFont, type FontEditor, type TTF } from 'fonteditor-core';
import subsetFont from 'subset-font';
import { mended } from './mended';

/** A typeface in one weight, as its package has it: in slices, each with some of the characters. */
export interface Cut {
  package: string;
  /** The name of a slice's file, with "*" for the slice. */
  file: string;
  family: string;
  weight: number;
  /** The files have all weights. */
  isVariable?: boolean;
}

interface Slice {
  /** From the package's folder. */
  file: string;
  letters: Set<number>;
}

const { resolve } = createRequire(import.meta.url);
const folderOf = (cut: Cut) => dirname(resolve(`${cut.package}/package.json`));

export function slicesOf(cut: Cut): Slice[] {
  const ranges = JSON.parse(readFileSync(join(folderOf(cut), 'unicode.json'), 'utf8')) as Record<string, string>;
  return Object.entries(ranges).map(([name, range]) => ({
    file: `files/${cut.file.replace('*', name.replace(/[[\]]/g, ''))}`,
    letters: new Set(range.split(',').flatMap(readRange)),
  }));
}

function readRange(range: string): number[] {
  const [from, to = from] = range
    .replace('U+', '')
    .split('-')
    .map(hex => Number.parseInt(hex, 16));
  return Array.from({ length: to - from + 1 }, (_, i) => from + i);
}

/** Takes characters out of the slices and makes one font of them. It lacks what the typeface does not have. */
export async function cutFont(cut: Cut, letters: readonly string[]): Promise<{ font: Buffer; letters: number[] }> {
  const glyphs = new Map<number, TTF.Glyph>();
  let whole: FontEditor.Font | undefined;
  for (const slice of slicesOf(cut)) {
    const wanted = letters.filter(
      letter => slice.letters.has(letter.codePointAt(0)!) && !glyphs.has(letter.codePointAt(0)!),
    );
    if (!wanted.length) continue;
    const part = await readSlice(join(folderOf(cut), slice.file), wanted, cut);
    whole ??= part;
    for (const glyph of part.get().glyf)
      for (const code of glyph.unicode ?? []) glyphs.set(code, mended({ ...glyph, unicode: [code] }, cut));
  }
  if (!whole) throw new Error(`${cut.family} has none of the characters`);
  const [missing] = whole.get().glyf;
  whole.set({ ...whole.get(), glyf: [missing, ...glyphs.values()] });
  const file = whole.write({ type: 'ttf', toBuffer: true }) as Buffer;
  const text = String.fromCodePoint(...glyphs.keys());
  return { font: await subsetFont(file, text, { targetFormat: 'woff2' }), letters: [...glyphs.keys()] };
}

async function readSlice(file: string, letters: string[], { weight, isVariable }: Cut): Promise<FontEditor.Font> {
  const part = await subsetFont(readFileSync(file), letters.join(''), {
    targetFormat: 'sfnt',
    noLayoutClosure: true,
    ...(isVariable && { variationAxes: { wght: weight } }),
  });
  return createFont(part, { type: 'ttf', compound2simple: true });
}
