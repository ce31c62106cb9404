import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { mkdir, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { type Cut, cutFont, slicesOf } from './cut';
import { lettersInUse } from './letters';

const HERE = 'tools/fonts';
const OUT = 'content/made/fonts';
const NOTE = join(OUT, 'made.json');

const TITLE: Cut = {
  family: 'ZCOOL XiaoWei',
  weight: 400,
  package: '@fontsource/zcool-xiaowei',
  file: 'zcool-xiaowei-*-400-normal.woff2',
};
const BODY = {
  family: 'Noto Sans SC',
  package: '@fontsource-variable/noto-sans-sc',
  file: 'noto-sans-sc-*-wght-normal.woff2',
  isVariable: true,
};
const BOLD: Cut = { ...BODY, weight: 700 };
const CUTS: Cut[] = [TITLE, { ...BODY, weight: 500 }, BOLD];

/** Where a typeface lacks a sign, the bold body font helps out. A text with a missing character uses that as a whole. */
const FIRST_WIDE = 0x2e80;
/** So many new characters are not worth another cut. */
const FEW = 20;

/**
 * Cuts fonts with the characters that the game shows: one file a face for the first screens, another for the rest. They
 * are named in fonts.css. What only players write comes in the many slices of the typefaces' packages: slices.css.
 */
export async function buildFonts(): Promise<void> {
  const sets = lettersInUse();
  const tools = readdirSync(HERE).map(file => readFileSync(join(HERE, file), 'utf8'));
  const hash = createHash('sha1').update(tools.join()).digest('hex');
  if (existsSync(NOTE) && isGoodEnough(JSON.parse(readFileSync(NOTE, 'utf8')), hash, sets)) return;

  await rm(OUT, { recursive: true, force: true });
  await mkdir(OUT, { recursive: true });
  const faces = await Promise.all(CUTS.map(cut => cutFace(cut, sets)));
  // the weights of a slice side by side pack to half
  const slices = faces.flatMap(face => face.slices).sort(([one], [other]) => one.localeCompare(other));
  await writeFile(join(OUT, 'slices.css'), slices.map(([, rule]) => rule).join('\n'));
  await writeFile(join(OUT, 'fonts.css'), faces.flatMap(face => face.rules).join('\n'));
  await writeFile(NOTE, JSON.stringify({ hash, letters: sets.flat().join('') } satisfies Note));
}

/** What the fonts have been cut from. */
interface Note {
  hash: string;
  letters: string;
}

/** A cut takes seconds, and a few new characters can come in slices until the next one. */
function isGoodEnough(note: Note, hash: string, sets: string[][]): boolean {
  const known = new Set(note.letters);
  return note.hash === hash && sets.flat().filter(letter => !known.has(letter)).length <= FEW;
}

const fileOf = ({ family, weight }: Cut, set: number) =>
  `${family.toLowerCase().replaceAll(' ', '-')}-${weight}-${set + 1}.woff2`;

interface Face {
  rules: string[];
  /** With their files. */
  slices: [file: string, rule: string][];
}

async function cutFace(cut: Cut, sets: string[][]): Promise<Face> {
  const face: Face = { rules: [], slices: [] };
  const done = new Set<number>();
  for (const [index, set] of sets.entries()) {
    const { font, letters } = await cutFont(cut, set);
    await writeFile(join(OUT, fileOf(cut, index)), font);
    face.rules.push(rule(cut, `./${fileOf(cut, index)}`, letters));
    const missing = set.map(letter => letter.codePointAt(0)!).filter(letter => !letters.includes(letter));
    const signs = missing.filter(letter => letter < FIRST_WIDE);
    if (signs.length) face.rules.push(rule(cut, `./${fileOf(BOLD, index)}`, signs));
    for (const letter of [...letters, ...missing]) done.add(letter);
  }
  for (const { file, letters } of slicesOf(cut)) {
    const rest = [...letters].filter(letter => !done.has(letter));
    if (rest.length) face.slices.push([file, rule(cut, `${cut.package}/${file}`, rest)]);
  }
  return face;
}

function rule({ family, weight }: Cut, file: string, letters: number[]): string {
  return `@font-face{font-family:"${family}";font-weight:${weight};src:url("${file}") format("woff2");unicode-range:${rangeOf(letters)}}`;
}

function rangeOf(letters: number[]): string {
  const ranges: [number, number][] = [];
  for (const letter of letters.toSorted((a, b) => a - b)) {
    const last = ranges.at(-1);
    if (last?.[1] === letter - 1) last[1] = letter;
    else ranges.push([letter, letter]);
  }
  const hex = (code: number) => code.toString(16);
  return ranges.map(([from, to]) => `U+${hex(from)}${to > from ? `-${hex(to)}` : ''}`).join();
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) await buildFonts();
