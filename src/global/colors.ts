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
