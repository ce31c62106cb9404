import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { tableFiles } from '../tables/files';
import { countFor, VALUES } from './values';

test('everything of value exists, and has one value', () => {
  const items = JSON.parse(readFileSync(tableFiles().get('item')!, 'utf8'));
  const ids = VALUES.flatMap(([, each]) => each);
  expect(ids.filter(id => !items[id])).toEqual([]);
  expect(new Set(ids).size).toBe(ids.length);
});

test('a reward and a price are counted in pieces', () => {
  expect([countFor(60, 1), countFor(60, 5), countFor(60, 1144), countFor(5, 1019)]).toEqual([60, 300, 20, 1]);
  expect(() => countFor(60, 99)).toThrow('99');
});
