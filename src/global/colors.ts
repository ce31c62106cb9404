/** Colour of each quality. */
export const QualityColor: Record<number, string> = {
  1: '#9A491A',
  2: '#39DB00',
  3: '#18A0FF',
  4: '#C13DFF',
  5: '#FF9702',
  6: '#FF0000',
  7: '#FFF000',
};

/** Of names over scenes, lacquer and red: blue and purple are too deep there. */
export const QualityOnDark: Record<number, string> = { ...QualityColor, 3: '#4DB8FF', 4: '#DB8CFF' };

/** Around names in these colours. */
export const QualityOutline: Record<number, string> = {
  1: '#FFF3D0',
  2: '#192041',
  3: '#192041',
  4: '#192041',
  5: '#192041',
  6: '#FFF3D0',
  7: '#192041',
};

/** The same colours on silk: deep enough to be read without an outline. */
export const QualityOnSilk: Record<number, string> = {
  1: '#9A491A',
  2: '#2C8A10',
  3: '#1670B8',
  4: '#8A2FC0',
  5: '#C06408',
  6: '#D01818',
  7: '#A07A00',
};

export const ColorEnumN = {
  GRAY: '#8A8A8A',
  CREAMYWHITE: '#EEDFBC',
  YELLOW: '#FFD308',
  GREEN: '#44ED32',
  WHITE: '#FFFFFF',
  RED: '#FF0000',
  PURPLE: '#CE00FA',
  AURATUS: '#FCFF00',
  CHING: '#00E5FA',
  ORANGE: '#FF5A00',
  DATKYELLOW: '#D1B982',
  TIPCOLOR: '#B5A974',
  PURPLEBLUE: '#6CA4D3',
} as const;
