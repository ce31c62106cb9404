import type { SpriteFrame } from '../assets/picture';
import type { Color } from '../color';
import type { Rect, Size } from '../geometry';
import { type Face, FIRST_WIDE } from './font';
import type { Outline, Run } from './markup';
import { widthsOf } from './measure';

export type Align = 'left' | 'center' | 'right';
export type VerticalAlign = 'top' | 'center' | 'bottom';
/**
 * What happens when a text is larger than its node: `none` = the node takes the size of the text, `clamp` = it is
 * cut off, `shrink` = its letters become smaller, then narrower, and a text that is still too long ends with "…",
 * `resize` = it wraps at the node's width, the height follows.
 */
export type Overflow = 'none' | 'clamp' | 'shrink' | 'resize';

/** How text looks where its markup says nothing else. */
export interface TextStyle extends Face {
  readonly size: number;
  /** From one line to the next. */
  readonly lineHeight: number;
  readonly outline: Outline | null;
  /** Between two characters. */
  readonly spacing: number;
}

/** The room a text gets. Where it may grow, a `width` of 0 means that lines never wrap. */
export interface Room extends Size {
  readonly align: Align;
  readonly valign: VerticalAlign;
  readonly overflow: Overflow;
  /** Where the node takes the size of the text: a wider one shrinks to this. */
  readonly most?: number;
}

export type ImageFinder = (name: string) => SpriteFrame | null;

/** How a stretch of text is painted. */
interface Look extends Face {
  readonly size: number;
  /** Unless set: that of the node. */
  readonly color: Color | undefined;
  readonly outline: Outline | null;
  readonly spacing: number;
  readonly underline: boolean;
  readonly link: string | undefined;
  readonly image: SpriteFrame | null;
}

/** A stretch of one line with one look. `x` is its left end, `baseline` where its letters stand, y down. */
export interface Piece extends Rect, Look {
  readonly text: string;
  readonly baseline: number;
  /** Width of its letters, as a part of their own. */
  readonly narrow: number;
}

/** Text in its place, counted from the upper left corner of its node. */
export interface TextLayout extends Size {
  readonly pieces: readonly Piece[];
  /** What reaches out of it is not shown. */
  readonly clips: boolean;
}

interface Letter {
  readonly char: string;
  readonly width: number;
  readonly look: Look;
}

const BEFORE = { left: 0, top: 0, center: 0.5, right: 1, bottom: 1 } as const;
/** From the middle of the letters down to the line they stand on, as a part of the font size. */
const MIDDLE_TO_BASELINE = 0.38;
/** Widths are sums of fractions: a text must fit into the width that was measured for it. */
const ROUNDING = 0.01;
/** The smallest letters that are easily read. Only numbers and times shrink on: a part of one would tell a lie. */
const LEAST = 20;
/** Letters this narrow are still read: a name of seven characters fits where five do. */
const NARROWEST = 0.7;
const NUMBER = /^[\d\s.,:/%()+\-−×x万亿天时分秒]*$/;

export function layOut(runs: readonly Run[], style: TextStyle, room: Room, findImage?: ImageFinder): TextLayout {
  const { size, lineHeight } = style;
  const grows = room.overflow === 'none' || room.overflow === 'resize';
  // the empty part of a line may stick out
  const height = room.height + lineHeight - size;
  const wraps = room.width > 0 && (grows || height >= 2 * lineHeight);
  const lines = (scale: number) =>
    wrap(spell(runs, style, scale, findImage), wraps ? room.width : Number.POSITIVE_INFINITY).map(letters =>
      measureLine(letters, style, scale),
    );
  if (room.overflow !== 'shrink') {
    const whole = place(lines(1), room);
    if (!room.most || whole.width <= room.most) return whole;
    return layOut(runs, style, { ...room, width: room.most, height: whole.height, overflow: 'shrink' }, findImage);
  }

  const least = runs.every(({ text }) => NUMBER.test(text)) ? 1 : Math.min(size, LEAST);
  let fits = least;
  for (let tooLarge = Math.ceil(size) + 1; tooLarge - fits > 1; ) {
    const middle = (fits + tooLarge) >> 1;
    const text = sizeOf(lines(middle / size));
    if (text.width <= room.width + ROUNDING && text.height <= height + ROUNDING) fits = middle;
    else tooLarge = middle;
  }
  const small = lines(Math.min(1, fits / size));
  if (fits > least) return place(small, room);
  const text = sizeOf(small);
  const narrow = room.width / text.width;
  if (narrow < 1 && narrow >= NARROWEST && text.height <= height + ROUNDING) return place(small, room, narrow);
  return place(cut(small, style, { width: room.width, height }), room);
}

/** Ends a text where its room does. */
function cut(lines: Line[], style: TextStyle, room: Size): Line[] {
  const most = Math.max(1, Math.floor((room.height + ROUNDING) / lines[0].height));
  const kept = lines.slice(0, most);
  const last = kept[kept.length - 1];
  if (kept.length === lines.length && last.width <= room.width + ROUNDING) return lines;
  const letters = [...last.letters];
  // a line between two paragraphs has none
  const look = (letters.at(-1) ?? lines.find(line => line.letters.length)?.letters[0])?.look;
  if (!look) return kept;
  const dots = { char: '…', width: widthsOf(look)('…') * look.size, look };
  while (letters.length && measureLine([...letters, dots], style, 1).width > room.width) letters.pop();
  kept[kept.length - 1] = measureLine([...letters, dots], style, look.size / style.size);
  return kept;
}

function sizeOf(lines: readonly Line[]): Size {
  return {
    width: Math.max(...lines.map(line => line.width)),
    height: lines.reduce((sum, line) => sum + line.height, 0),
  };
}

function place(lines: readonly Line[], room: Room, narrow = 1): TextLayout {
  const text = sizeOf(lines);
  const width = room.overflow === 'none' ? text.width : room.width;
  const height = room.overflow === 'none' || room.overflow === 'resize' ? text.height : room.height;
  const pieces: Piece[] = [];
  let y = (height - text.height) * BEFORE[room.valign];
  for (const line of lines) {
    addPieces(pieces, line, (width - line.width * narrow) * BEFORE[room.align], y, narrow);
    y += line.height;
  }
  return { width, height, pieces, clips: room.overflow === 'clamp' };
}

function spell(runs: readonly Run[], style: TextStyle, scale: number, findImage?: ImageFinder): Letter[] {
  return runs.flatMap(run => {
    const look: Look = {
      role: style.role,
      weight: run.bold ? Math.max(style.weight, 700) : style.weight,
      italic: run.italic ?? style.italic,
      size: (run.size ?? style.size) * scale,
      color: run.color,
      outline: run.outline ?? style.outline,
      spacing: style.spacing * scale,
      underline: !!run.underline,
      link: run.link,
      image: (run.image && findImage?.(run.image)) || null,
    };
    if (run.image) return look.image ? [{ char: run.text, width: look.image.width * scale, look }] : [];
    const widthOf = widthsOf(look);
    return [...run.text].map(char => ({ char, width: widthOf(char) * look.size + look.spacing, look }));
  });
}

interface Line extends Size {
  readonly letters: readonly Letter[];
  readonly baseline: number;
}

function measureLine(letters: readonly Letter[], style: TextStyle, scale: number): Line {
  const width = letters.reduce((sum, letter) => sum + letter.width, 0) - (letters.at(-1)?.look.spacing ?? 0);
  const size = letters.length ? Math.max(...letters.map(letter => letter.look.size)) : style.size * scale;
  const images = letters.map(letter => (letter.look.image?.height ?? 0) * scale);
  const height = Math.max(style.lineHeight * Math.max(scale, size / style.size), ...images);
  return { letters, width, height, baseline: height / 2 + size * MIDDLE_TO_BASELINE };
}

function addPieces(pieces: Piece[], line: Line, left: number, y: number, narrow: number): void {
  let x = left;
  let from = 0;
  const { letters, height } = line;
  while (from < letters.length) {
    const { look } = letters[from];
    let text = '';
    let width = 0;
    for (; letters[from]?.look === look; from++) {
      text += letters[from].char;
      width += letters[from].width * narrow;
    }
    pieces.push({ ...look, text, x, y, width, height, baseline: y + line.baseline, narrow });
    x += width;
  }
}

// ---- lines

/** Breaks letters into lines; a word that is too long for a line breaks where the line ends. */
function wrap(letters: readonly Letter[], width: number): Letter[][] {
  const lines: Letter[][] = [];
  let start = 0;
  let chance = 0;
  let x = 0;
  for (let i = 0; i < letters.length; i++) {
    const { char } = letters[i];
    if (char === '\n') {
      lines.push(letters.slice(start, i));
      start = chance = i + 1;
      x = 0;
      continue;
    }
    if (i > start && mayBreak(letters[i - 1].char, char)) chance = i;
    x += letters[i].width;
    if (x <= width + ROUNDING || i === start || isBlank(char)) continue;
    const end = chance > start ? chance : i;
    lines.push(withoutBlanks(letters.slice(start, end)));
    start = chance = end;
    x = 0;
    for (let j = start; j <= i; j++) x += letters[j].width;
  }
  lines.push(letters.slice(start));
  return lines;
}

/** Blanks at the end of a broken line take no room. */
function withoutBlanks(line: Letter[]): Letter[] {
  while (line.length && isBlank(line[line.length - 1].char)) line.pop();
  return line;
}

/** Never stand at the start of a line. */
const CLOSING = new Set('，。、；：？！）》」』】〕〉”’…—～·％,.;:?!)]}>%');
/** Never stand at the end of a line. */
const OPENING = new Set('（《「『【〔〈“‘([{<￥$');

function mayBreak(before: string, after: string): boolean {
  if (isBlank(after)) return false;
  if (isBlank(before)) return true;
  if (OPENING.has(before) || CLOSING.has(after)) return false;
  return before >= FIRST_WIDE || after >= FIRST_WIDE;
}

function isBlank(char: string): boolean {
  return char === ' ' || char === '\t' || char === '\u3000';
}
