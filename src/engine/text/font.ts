/** What a text is for; each role has its own typeface. */
export type FontRole = 'title' | 'body' | 'brush';

const families: Partial<Record<FontRole, string>> = {};

/** Names the font family of each role; the page has to bring the fonts. */
export function setFonts(list: Partial<Record<FontRole, string>>): void {
  Object.assign(families, list);
}

/** A typeface in one cut, without a size. */
export interface Face {
  readonly role: FontRole;
  /** 500, 700 or 900. */
  readonly weight: number;
  readonly italic: boolean;
}

export function cssFont({ role, weight, italic }: Face, pixels: number): string {
  return `${italic ? 'italic ' : ''}${weight} ${pixels}px ${families[role] ? `"${families[role]}", ` : ''}sans-serif`;
}

/** Seconds to wait for a font before its text shows in a substitute. */
const PATIENCE = 1;

/** Characters of one font: those that can be drawn, and those that did not come in time. */
interface Supply {
  readonly here: Set<string>;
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
  const { here, late } = supplyOf(css);
  const missing = [...text].filter(char => !here.has(char));
  if (!missing.length) return true;
  const arrive = () => {
    for (const char of missing) here.add(char);
  };
  if (document.fonts.check(css, missing.join(''))) {
    arrive();
    return true;
  }
  const isLate = missing.every(char => late.has(char));
  const tell = () => {
    for (const forget of forgetful) forget();
    then();
  };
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
  const supply = supplies.get(css) ?? { here: new Set(), late: new Set() };
  supplies.set(css, supply);
  return supply;
}
