/*
 * Holds the list of first views against the sheets of the first kit: a piece name without a slash
 * must be among their frames.
 */
import { expect, it } from 'vitest';
import { sheets } from '../../content/made/first_kit.json';
import { firstViews } from './first_views';

it('knows every piece that the first screens show', () => {
  const known = new Set(Object.values(sheets).flatMap(({ frames }) => Object.keys(frames)));
  const pieces = firstViews.flatMap(({ frames }) => frames).filter(name => !name.includes('/'));
  expect(pieces.filter(name => !known.has(name))).toEqual([]);
});
