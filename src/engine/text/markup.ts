import { type Color, readColor } from '../color';

export interface Outline {
  /** How far it reaches around the glyphs. */
  readonly width: number;
  readonly color: Color;
}

/** What markup says about a stretch of text; what it leaves open comes from the label. */
export interface Marks {
  readonly color?: Color;
  readonly outline?: Outline;
  readonly size?: number;
  readonly bold?: boolean;
  readonly italic?: boolean;
  readonly underline?: boolean;
  /** "handler|argument" */
  readonly link?: string;
  /** Name of a picture that stands in the text, as a character of its own. */
  readonly image?: string;
}

/** A stretch of text with the same marks; lines end at "\n". */
export interface Run extends Marks {
  readonly text: string;
}

/** Stands for a picture in the text of its run. */
export const IMAGE_CHAR = '\ufffc';

interface Token {
  /** As written. */
  readonly source: string;
  /** What a reader sees of it. */
  readonly text: string;
  readonly tag?: string;
  readonly closes?: boolean;
  readonly values?: Record<string, string>;
}

const TAG = /<\s*(\/?)\s*(color|outline|size|b|i|u|br|img|on)(?=[\s=/>])/iy;
/** Tags that say everything by their name. */
const BARE = new Set(['b', 'i', 'u', 'br']);
/** Deeper ones are ignored: they are no text that anybody wrote. */
const DEEPEST = 50;
/** Anything longer is a stray "<" in front of a text. */
const LONGEST_TAG = 1000;
const VALUE = /([\w-]*)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+?)(?=\/?>|\s|$))/g;
const ENTITY = /&(lt|gt|amp|quot|apos);/g;
const ENTITIES: Record<string, string> = { lt: '<', gt: '>', amp: '&', quot: '"', apos: "'" };
const ESCAPES: Record<string, string> = Object.fromEntries(
  Object.entries(ENTITIES).map(([name, char]) => [char, `&${name};`]),
);

/** Makes a text written by somebody else safe to stand in markup. */
export function escapeMarkup(text: string): string {
  return text.replace(/[<>&"']/g, char => ESCAPES[char]);
}

/** The text that a reader sees. */
export function plainText(markup: string): string {
  return parseMarkup(markup)
    .map(run => (run.image ? '' : run.text))
    .join('');
}

/** How many characters a reader sees: breaks do not count, pictures do. */
export function visibleLength(markup: string): number {
  return [...tokens(markup)].reduce((length, { text }) => length + [...text.replaceAll('\n', '')].length, 0);
}

/** The first `count` visible characters with every tag whole, for texts that appear bit by bit. */
export function cutMarkup(markup: string, count: number): string {
  let left = count;
  let cut = '';
  for (const { source, text } of tokens(markup)) {
    const chars = [...text];
    let kept = 0;
    while (kept < chars.length && left > 0) if (chars[kept++] !== '\n') left--;
    cut += kept === chars.length ? source : escapeMarkup(chars.slice(0, kept).join(''));
  }
  return cut;
}

/** Reads markup into runs. Nothing makes it throw: what is no known tag is text. */
export function parseMarkup(markup: string): Run[] {
  const runs: Run[] = [];
  const open: { tag: string; marks: Marks }[] = [];
  let marks: Marks = {};
  for (const { text, tag, closes, values } of tokens(markup)) {
    if (text) runs.push(tag === 'img' ? { ...marks, text, image: values?.src } : { ...marks, text });
    if (!tag || text) continue;
    if (closes) {
      const index = open.findLastIndex(each => each.tag === tag);
      if (index >= 0) open.splice(index, 1);
    } else if (open.length < DEEPEST) {
      open.push({ tag, marks: readMarks(tag, values ?? {}) });
    }
    marks = Object.assign({}, ...open.map(each => each.marks));
  }
  return runs;
}

function readMarks(tag: string, values: Record<string, string>): Marks {
  switch (tag) {
    case 'color': {
      const color = readColor(values.color ?? '');
      return color === undefined ? {} : { color };
    }
    case 'outline':
      return { outline: { width: positive(values.width) ?? 1, color: readColor(values.color ?? '') ?? 0 } };
    case 'size': {
      const size = positive(values.size);
      return size ? { size } : {};
    }
    case 'b':
      return { bold: true };
    case 'i':
      return { italic: true };
    case 'u':
      return { underline: true };
    default:
      return values.click ? { link: values.click } : {};
  }
}

function positive(text = ''): number | undefined {
  const value = Number.parseFloat(text);
  return value > 0 && value < 1000 ? value : undefined;
}

function* tokens(markup: string): Generator<Token> {
  let from = 0;
  for (let at = markup.indexOf('<'); at >= 0; at = markup.indexOf('<', Math.max(from, at + 1))) {
    const token = readTag(markup, at);
    if (!token) continue;
    if (at > from) yield plain(markup.slice(from, at));
    yield token;
    from = at + token.source.length;
  }
  if (from < markup.length) yield plain(markup.slice(from));
}

function plain(source: string): Token {
  return { source, text: decode(source) };
}

function decode(text: string): string {
  return text.replace(ENTITY, (_, name) => ENTITIES[name]);
}

function readTag(markup: string, start: number): Token | undefined {
  TAG.lastIndex = start;
  const match = TAG.exec(markup);
  if (!match) return undefined;
  const tag = match[2].toLowerCase();
  const source = markup.slice(start, tagEnd(markup, TAG.lastIndex));
  const rest = source.slice(match[0].length);
  if (source.length > LONGEST_TAG || (BARE.has(tag) && !/^\s*\/?>$/.test(rest))) return undefined;
  const values: Record<string, string> = {};
  for (const [, name, ...texts] of rest.matchAll(VALUE)) {
    values[name.toLowerCase() || tag] = decode(texts.find(text => text !== undefined) ?? '');
  }
  const closes = !!match[1];
  const text = tag === 'br' ? '\n' : tag === 'img' && !closes ? IMAGE_CHAR : '';
  return { source, text, tag, closes, values };
}

/** Behind the ">" of a tag, wherever quotes hide others; a tag that was cut off ends at the next one or with the text. */
function tagEnd(markup: string, start: number): number {
  let quote = '';
  for (let i = start; i < markup.length; i++) {
    const char = markup[i];
    if (quote) quote = char === quote ? '' : quote;
    else if (char === '"' || char === "'") quote = char;
    else if (char === '>') return i + 1;
    else if (char === '<') return i;
  }
  const end = quote ? markup.indexOf('>', start) : -1;
  return end < 0 ? markup.length : end + 1;
}
