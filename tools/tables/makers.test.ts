/*
 * Fails when a table on disk differs at all from what its maker yields, and lists the files that
 * do.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { madeTables } from './makers';

test('tables that are made by rule stand as their makers make them', async () => {
  const made = await madeTables();
  const changed = [...made].filter(([file, text]) => readFileSync(file, 'utf8') !== text).map(([file]) => file);
  expect(changed, 'change the maker, then run npm run tables').toEqual([]);
});
