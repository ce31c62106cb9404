/** A colour as 0xRRGGBB. */
export type Color = number;

export const WHITE: Color = 0xffffff;
/** Opacity of what hides all behind it. */
export const OPAQUE = 255;

const NAMES: Record<string, Color> = {
  black: 0x000000,
  white: 0xffffff,
  red: 0xff0000,
  green: 0x00ff00,
  blue: 0x0000ff,
  yellow: 0xffff00,
  orange: 0xffa500,
  gray: 0x808080,
  grey: 0x808080,
};

/** Reads "#rgb", "#rrggbb", "rrggbb" or a colour name; an alpha part is ignored, anything else gives undefined. */
export function readColor(text: string): Color | undefined {
  const word = text.trim().toLowerCase();
  if (Object.hasOwn(NAMES, word)) return NAMES[word];
  const hex = word.replace(/^#/, '');
  if (!/^[0-9a-f]+$/.test(hex)) return undefined;
  if (hex.length === 3) return Number.parseInt([...hex].map(digit => digit + digit).join(''), 16);
  if (hex.length === 6 || hex.length === 8) return Number.parseInt(hex.slice(0, 6), 16);
  return undefined;
}

/** A colour from a number or a text; white when the text is none. */
export function toColor(value: Color | string): Color {
  return typeof value === 'number' ? value : (readColor(value) ?? WHITE);
}

export function cssColor(color: Color): string {
  return `#${color.toString(16).padStart(6, '0')}`;
}
