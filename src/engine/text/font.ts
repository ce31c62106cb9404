export const MEDIUM = 500;
export const BOLD = 700;

/** What a text is for; each role has its own typeface. */
export type FontRole = 'title' | 'body' | 'brush';

/** A typeface that the page brings. */
interface Family {
  name: string;
  /** The only weight there is: bolder letters are thickened. */
  weight?: number;
  /** How wide all its Chinese characters are, as a part of the font size. */
  wide: number;
}

const families: Partial<Record<FontRole, Family>> = {};

/** Chooses the typeface of each role, and begins to fetch it. */
export function setFonts(list: Partial<Record<FontRole, Family>>): void {
  Object.assign(families, list);
  if (typeof document === 'undefined') return;
  for (const role of Object.keys(list) as FontRole[]) {
    for (const weight of [MEDIUM, BOLD]) {
      // whoever needs it asks again
      document.fonts.load(cssFont({ role, weight, italic: false }, 1)).catch(() => undefined);
    }
  }
}

/** A typeface in one cut, without a size. */
export interface Face {
  readonly role: FontRole;
  /** 500, 700 or 900. */
  readonly weight: number;
  readonly italic: boolean;
}

const CHINESE = /^[\u4e00-\u9fff]$/;

/** The width of a character that needs no measuring. */
export function knownWidth(role: FontRole, char: string): number | undefined {
  return CHINESE.test(char) ? families[role]?.wide : undefined;
}

export function cssFont({ role, weight, italic }: Face, pixels: number): string {
  const family = families[role];
  return `${italic ? 'italic ' : ''}${family?.weight ?? weight} ${pixels}px ${family ? `"${family.name}", ` : ''}sans-serif`;
}

/** The part of the font size by which letters grow that have no bold cut: small gaps within them stay open. */
const SWELL = 0.025;

/** How thick a stroke around its letters stands for the weight that a face lacks, as a part of the font size. */
export function swellOf({ role, weight }: Face): number {
  return weight >= BOLD && families[role]?.weight ? SWELL : 0;
}

// ---- which characters a typeface has

/** Where the scripts begin that need no blanks between words, and whose characters stand out in another typeface. */
export const FIRST_WIDE = '\u2e80';
let readFaces = 0;
const lettersOf = new Map<string, Set<number>>();

/** A text that its typeface cannot write as a whole is set in that of the body: one strange character breaks a word. */
export function roleFor(role: FontRole, text: string): FontRole {
  const family = families[role]?.name;
  if (role === 'body' || !family || typeof document === 'undefined') return role;
  readRanges();
  const letters = lettersOf.get(family);
  return letters && [...text].some(char => char >= FIRST_WIDE && !letters.has(char.codePointAt(0)!)) ? 'body' : role;
}

/** The page's styles name the characters of each file. More files may come later. */
function readRanges(): void {
  if (document.fonts.size === readFaces) return;
  readFaces = document.fonts.size;
  for (const { family, unicodeRange } of document.fonts) {
    const name = family.replaceAll('"', '');
    const letters = lettersOf.get(name) ?? new Set();
    lettersOf.set(name, letters);
    for (const range of unicodeRange.split(',')) {
      const [from, to = from] = range
        .replace(/\s*U\+/i, '')
        .split('-')
        .map(hex => Number.parseInt(hex, 16));
      for (let letter = from; letter <= to; letter++) letters.add(letter);
    }
  }
}

/** Seconds to wait for a font before its text shows in a substitute. */
const PATIENCE = 1;

/** Characters of one font: those that can be drawn, that were asked for, and that did not come in time. */
interface Supply {
  readonly here: Set<string>;
  readonly awaited: Set<string>;
  readonly late: Set<string>;
}

const supplies = new Map<string, Supply>();
const forgetful: (() => void)[] = [];

/** Grows when a late font arrives: what was painted with the substitute is worth nothing. */
export let fontRevision = 0;

/** Has `forget` called when a font arrives: what was measured before may be wrong. */
export function onFontChange(forget: () => void): void {
  forgetful.push(forget);
}

/**
 * Whether a text can be drawn in a face now. Fonts come in parts, each with some of the characters: a missing part is
 * fetched, and `then` is called when the text can be drawn, or drawn better than before.
 */
export function hasFont(face: Face, text: string, then: () => void): boolean {
  if (typeof document === 'undefined') return true;
  const css = cssFont(face, 1);
  const { here, awaited, late } = supplyOf(css);
  const missing = [...text].filter(char => !here.has(char));
  if (!missing.length) return true;
  const arrive = () => {
    for (const char of missing) here.add(char);
  };
  const tell = () => {
    for (const forget of forgetful) forget();
    then();
  };
  if (document.fonts.check(css, missing.join(''))) {
    arrive();
    // they have just come: whoever asked first is not told yet, and their widths are those of a substitute
    const isMeasured = missing.some(char => awaited.has(char));
    if (isMeasured) tell();
    return !isMeasured;
  }
  for (const char of missing) awaited.add(char);
  const isLate = missing.every(char => late.has(char));
  const giveUp = () => {
    for (const char of missing) late.add(char);
    tell();
  };
  const timer = isLate ? undefined : setTimeout(giveUp, PATIENCE * 1000);
  const done = () => {
    clearTimeout(timer);
    if (missing.some(char => late.delete(char))) fontRevision++;
    arrive();
    tell();
  };
  document.fonts.load(css, missing.join('')).then(done, done);
  return isLate;
}

function supplyOf(css: string): Supply {
  const supply = supplies.get(css) ?? { here: new Set(), awaited: new Set(), late: new Set() };
  supplies.set(css, supply);
  return supply;
}
