/** Pictures among letters: faces, keys, signs. The longest comes first. */
const FACES = new RegExp(
  [
    '(?:\\ud83c|\\ud83d|\\ud83e)[\\udc00-\\udfff][\\u200d\\ufe0f]?',
    '[\\d*#]\\ufe0f\\u20e3',
    '[\\d#]\\u20e3',
    '[\\u203c-\\u3299]\\ufe0f\\u200d?',
    '[\\u2122-\\u2b55]',
    '[\\u303d\\u3030\\u00a9\\u00ae]',
  ].join('|'),
  'g',
);

/** A text with a star for each picture in it. */
export const withoutFaces = (text: string): string => text.replace(FACES, '*');
