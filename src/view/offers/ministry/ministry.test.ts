/*
 * Puts a single rank cell on the stage with rows of `officialrank` and checks three of its texts.
 */
import { beforeAll, expect, it } from 'vitest';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { Config } from '../../../tables/config';
import cell from './government2_unit.prefab';

beforeAll(() => {
  openContent();
  fakeKivra({});
});

// With 650 paid against 6 nothing is missing, yet the bar shows the whole 650; with 10 against 30,
// 20 are missing.
it.each([
  ['a rank that was reached', 1, 650, '主城产出+3%', '还需充值\n0元', '650/6'],
  ['the one that gives hours', 2, 10, '离线累积30小时', '还需充值\n20元', '10/30'],
])('%s tells what it brings, and what is missing', (_what, id, recharge, bonus, needed, paid) => {
  const rank = onStage(cell);
  rank.initData(0, { item: Config('officialrank')![id], recharge });
  expect([rank.lbBonus.string, rank.row.lbNote.string, rank.bar.lbText.string]).toEqual([bonus, needed, paid]);
});
