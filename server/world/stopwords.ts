import { table } from './tables';

const LATIN = /^[a-z]+$/i;

/** Latin ones count as whole words: nobody is called GM001, but somebody may be Sigma. */
function among(rows: readonly { word: string }[]): RegExp {
  const words = rows.map(({ word }) => (LATIN.test(word) ? `(?<![a-z])${word}(?![a-z])` : word));
  return new RegExp(words.join('|'), 'gi');
}

const rows = Object.values(table('stopword'));
const names = among(rows);
const texts = among(rows.filter(({ inNames }) => !inNames));

export const isNameBlocked = (name: string): boolean => name.search(names) >= 0;
export const isTextBlocked = (text: string): boolean => text.search(texts) >= 0;
export const masked = (text: string): string => text.replace(texts, word => '*'.repeat(word.length));
