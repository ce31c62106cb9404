/** What a text is for; each role has its own typeface. */
export type FontRole = 'title' | 'body' | 'brush';

const FAMILIES: Record<FontRole, string> = {
  title: '"ZCOOL XiaoWei"',
  body: '"Noto Sans SC Variable"',
  brush: '"Ma Shan Zheng"',
};

/** A typeface in one cut, without a size. */
export interface Face {
  readonly role: FontRole;
  /** 500, 700 or 900. */
  readonly weight: number;
  readonly italic: boolean;
}

export function cssFont({ role, weight, italic }: Face, pixels: number): string {
  return `${italic ? 'italic ' : ''}${weight} ${pixels}px ${FAMILIES[role]}, sans-serif`;
}

/** Seconds to wait for a font before its text shows in a substitute. */
const PATIENCE = 1;

/** Characters that can be drawn, by font. */
const known = new Map<string, Set<string>>();
const forgetful: (() => void)[] = [];

/** Grows when a font arrives that a text could not wait for: what was painted with the substitute is worth nothing. */
export let fontRevision = 0;

/** Has `forget` called when a font arrives: what was measured before may be wrong. */
export function onFontChange(forget: () => void): void {
  forgetful.push(forget);
}

/**
 * Whether a text can be drawn in a face now. Fonts come in parts, each with some of the characters:
 * a missing part is fetched, and `then` is called when the text can be drawn, or drawn better than before.
 */
export function hasFont(face: Face, text: string, then: () => void): boolean {
  if (typeof document === 'undefined') return true;
  const css = cssFont(face, 1);
  const chars = known.get(css) ?? new Set();
  known.set(css, chars);
  const missing = [...text].filter(char => !chars.has(char)).join('');
  if (!missing) return true;
  const learn = () => {
    for (const char of missing) chars.add(char);
  };
  if (document.fonts.check(css, missing)) {
    learn();
    return true;
  }
  const show = () => {
    learn();
    for (const forget of forgetful) forget();
    then();
  };
  let late = false;
  const timer = setTimeout(() => {
    late = true;
    show();
  }, PATIENCE * 1000);
  document.fonts
    .load(css, missing)
    .catch(() => {})
    .then(() => {
      clearTimeout(timer);
      if (late) fontRevision++;
      show();
    });
  return false;
}
