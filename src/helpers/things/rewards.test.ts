/*
 * Checks how reward definitions become entries with an id and a count, and when long counts turn
 * into short texts. The fake tables supply the reward row and the words, and the different readers
 * are asked for the same things so that their answers can be compared.
 */
import { beforeEach, expect, it } from 'vitest';
import { fakeTables } from '../../../test/fake_tables';
import { setLangArray } from '../../tables/lang_cn';
import { getItemDataAtStr, getItemsAtStr, getRewardItemData } from './rewards';

beforeEach(() => {
  const tables: Record<string, object> = {
    i18n: { 1001690: { value: '万' } },
    reward: { 7: { rewardDefs: [{ type: 'exp', value: 123_456 }] } },
    excellencerate: { 3: { text1: '卓越' } },
  };
  fakeTables(tables);
  setLangArray();
});

// A currency may be named in any case or given by number, and 5.9 is cut to 5. Marks of zero such
// as CAST are dropped, and EXCELLENCEID is replaced by its text. An unknown type still yields an
// entry, without id or count.
it.each([
  [
    { type: 'currency', value: 'gold:100' },
    { id: 1, count: 100 },
  ],
  [
    { type: 'currency', value: 'Coin:5' },
    { id: 4, count: 5 },
  ],
  [
    { type: 'currency', value: '4:5.9' },
    { id: 4, count: 5 },
  ],
  [
    { type: 'exp', value: 100 },
    { id: 3, count: 100 },
  ],
  [
    { type: 'item', value: '2001:3' },
    { id: 2001, count: 3 },
  ],
  [
    { type: 'item', value: '2001:3:7' },
    { id: 2001, count: 3, lv: 7 },
  ],
  [
    { type: 'Item', id: 2001, count: 1, ADD: 2, CAST: 0, EXCELLENCEID: 3 },
    { id: 2001, count: 1, ADD: 2, EXCELLENCE: '卓越' },
  ],
  [{ type: 'times', value: '5' }, { count: 5 }],
  [{ type: 'riddle', value: '5' }, {}],
])('reads %j', (definition, entry) => {
  const answer = [{ ...entry, hideName: false }];
  expect(getItemDataAtStr([definition], false)).toEqual(answer);
  // The same definition must also be found in JSON text and under a key, with the null beside it
  // passed over.
  expect(getItemDataAtStr(JSON.stringify({ a: null, b: definition }))).toEqual(answer);
});

it('writes long counts short where they are shown', () => {
  const counts = (entries: { count: unknown }[] | undefined) => entries?.map(({ count }) => count);
  expect(counts(getRewardItemData(7))).toEqual(['12万']);
  expect(counts(getRewardItemData(7, false))).toEqual([123_456]);
  expect(counts(getItemsAtStr({ id: 7 }))).toEqual([123_456]);
  expect(counts(getItemsAtStr({ id: 7, convert: true, decimal: 1 }))).toEqual(['12.3万']);
  expect([getRewardItemData(8), getItemDataAtStr(''), getItemsAtStr()]).toEqual([[], [], undefined]);
});
