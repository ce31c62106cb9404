import type { FontRole } from '../engine';

interface TextLook {
  font: FontRole;
  fontSize: number;
  color: string;
  bold?: boolean | number;
  outline?: { width: number; color: number };
}

const INK = 0x192041;
const CINNABAR_RIM = 0x5c1418;
const JADE_RIM = 0x0e3b46;
const LIGHT = '#fff3d0';
const DARK = '#3b2a2a';

/** Colours of a number on silk that says whether something is enough. */
export const ENOUGH = '#2b8b7c';
export const SHORT = '#b92d24';
/** The same over landscapes and lacquer. */
export const ENOUGH_ON_DARK = '#7fe0a8';
export const SHORT_ON_DARK = '#ff8a6a';

/** How text looks by what it is for: spread one into a label. */
export const look = {
  windowTitle: title(38, LIGHT, 3, CINNABAR_RIM),
  plate: title(30, LIGHT, 3, INK),
  buttonRed: title(32, LIGHT, 3, CINNABAR_RIM),
  buttonMain: title(44, LIGHT, 3, CINNABAR_RIM),
  buttonJade: title(32, LIGHT, 3, JADE_RIM),
  buttonOff: title(32, LIGHT, 3, INK),
  buttonSilk: title(32, '#6b2f1e'),
  tabOn: title(30, LIGHT, 3, CINNABAR_RIM),
  tabOff: title(28, '#f3ddb0', 2.5, INK),

  // over landscapes and lacquer
  /** Names and numbers. */
  scene: { font: 'body', fontSize: 24, bold: true, color: LIGHT, outline: { width: 2, color: INK } },
  accent: { font: 'body', fontSize: 24, bold: true, color: '#ffd56a', outline: { width: 2, color: INK } },
  onDark: { font: 'body', fontSize: 22, color: '#c9d8e0' },
  /** The number on an item's cell. */
  count: { font: 'body', fontSize: 20, bold: true, color: LIGHT, outline: { width: 2, color: INK } },

  // on silk
  heading: title(30, '#8e3a24'),
  /** Of a row in a list. */
  name: { font: 'body', fontSize: 28, bold: true, color: DARK },
  body: { font: 'body', fontSize: 26, color: DARK },
  value: { font: 'body', fontSize: 24, bold: true, color: DARK },
  /** Captions and hints. */
  note: { font: 'body', fontSize: 24, color: '#8a6242' },
} satisfies Record<string, TextLook>;

function title(fontSize: number, color: string, width = 0, rim = INK): TextLook {
  return { font: 'title', fontSize, color, bold: true, outline: width ? { width, color: rim } : undefined };
}
