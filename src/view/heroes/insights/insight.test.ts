import { beforeAll, expect, it } from 'vitest';
import { openContent } from '../../../../test/content';
import { levelRows, rankRows } from './insight_rows';

const [JOB, SCHOOL, TOP_LEVEL, TOP_RANK] = [1, 2, 30, 5];

beforeAll(() => {
  openContent();
});

it.each([
  ['is not there yet', undefined, [undefined, 0], [0, 1]],
  ['is worn', { lv: 4, rank: 2, dressed: true }, [4, 5], [2, 3]],
  ['is put away', { lv: 4, rank: 3, dressed: false }, [4, 5], [0, 3]],
  ['is complete', { lv: TOP_LEVEL, rank: TOP_RANK, dressed: true }, [TOP_LEVEL, undefined], [TOP_RANK, undefined]],
])('levels and ranks that are compared while an insight %s', (_what, record, levels, ranks) => {
  const insight = { id: SCHOOL, record: record && { id: SCHOOL, ...record } };
  const shown = [levelRows(insight), rankRows(JOB, insight)].map(({ now, next }) => [now?.lv, next?.lv]);
  expect(shown).toEqual([levels, ranks]);
});
