import type { FontRole } from '../../engine';

interface TextLook {
  font: FontRole;
  fontSize: number;
  color: string;
  bold?: boolean | number;
  outline?: { width: number; color: number };
}

const INK = 0x192041;
const CINNABAR_RIM = 0x5c1418;
const LIGHT = '#fff3d0';

/** How text looks by what it is for: spread one into a label. */
export const look = {
  windowTitle: title(38, LIGHT, 3, CINNABAR_RIM),
  plate: title(30, LIGHT, 3, INK),
  buttonRed: title(32, LIGHT, 3, CINNABAR_RIM),
  buttonMain: title(44, LIGHT, 3, CINNABAR_RIM),
  buttonJade: title(32, LIGHT, 3, 0x0e3b46),
  buttonOff: title(32, LIGHT, 3, INK),
  buttonSilk: title(32, '#6b2f1e'),
  /** Names and numbers over landscapes and lacquer. */
  scene: { font: 'body', fontSize: 24, bold: true, color: LIGHT, outline: { width: 2, color: INK } },
  accent: { font: 'body', fontSize: 24, bold: true, color: '#ffd56a', outline: { width: 2, color: INK } },
  onDark: { font: 'body', fontSize: 22, color: '#c9d8e0' },
  body: { font: 'body', fontSize: 26, color: '#3b2a2a' },
} satisfies Record<string, TextLook>;

function title(fontSize: number, color: string, width = 0, rim = INK): TextLook {
  return { font: 'title', fontSize, color, bold: true, outline: width ? { width, color: rim } : undefined };
}
