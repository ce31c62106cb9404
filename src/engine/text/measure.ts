import { cssFont, type Face, knownWidth, onFontChange } from './font';

/** Tells how far a character moves the pen, as a part of the font size. */
type Measure = (char: string, face: Face) => number;

/** Widths where no fonts are at hand: close enough to lay out and test screens. */
const NARROW = /[\s!'(),.:;[\]`fijlrt|]/;
const HALF: [RegExp, number][] = [
  [NARROW, 0.3],
  [/[0-9+\-=<>$]/, 0.56],
  [/[mwMW%@]/, 0.88],
  [/[A-Z]/, 0.64],
];

const estimate: Measure = char => {
  const code = char.codePointAt(0) ?? 0;
  if (code > 0x7f) return code < 0x2000 ? 0.55 : 1;
  return HALF.find(([pattern]) => pattern.test(char))?.[1] ?? 0.55;
};

const PIXELS = 100;

function withCanvas(): Measure {
  const context = document.createElement('canvas').getContext('2d') as CanvasRenderingContext2D;
  context.fontKerning = 'none';
  return (char, face) => {
    context.font = cssFont(face, PIXELS);
    return context.measureText(char).width / PIXELS;
  };
}

const measure: Measure = typeof document === 'undefined' ? estimate : withCanvas();
const widths = new Map<string, Map<string, number>>();
onFontChange(() => widths.clear());

/** The widths of a face's characters, as parts of the font size, measured once each. */
export function widthsOf(face: Face): (char: string) => number {
  const key = `${face.role} ${face.weight} ${face.italic}`;
  const known = widths.get(key) ?? new Map<string, number>();
  widths.set(key, known);
  return char => {
    const width = known.get(char) ?? knownWidth(face.role, char) ?? measure(char, face);
    known.set(char, width);
    return width;
  };
}
