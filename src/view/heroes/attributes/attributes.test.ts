/*
 * Checks that both attribute cells write the same attribute alike, apart from the colon that
 * card_attr_unit puts after the name.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import { fakeTables } from '../../../../test/fake_tables';
import { openKit } from '../../../core/pictures/kit';
import { plainText } from '../../../engine';
import { setLangArray } from '../../../tables/lang_cn';
import { card_attr_unit } from './card_attr_unit';
import cell from './card_attr_unit.prefab';
import { card_rtattr_unit } from './card_rtattr_unit';
import line from './card_rtattr_unit.prefab';

/**
 * Names of the two attributes under test, and the sign that stands for ten thousand.
 */
const TEXTS = { 1001599: '攻击', 1001600: '命中', 1001690: '万' };

// Colour rows 8 and 9 are needed because card_attr_unit falls back to them when no colours are
// given.
beforeAll(() => {
  vi.stubGlobal('RES_SERVER', '');
  openKit();
  const i18n = Object.fromEntries(Object.entries(TEXTS).map(([id, value]) => [id, { value }]));
  fakeTables({ i18n, color: { 8: { color: '#ffffff' }, 9: { color: '#ffffff' } } });
  setLangArray();
});

// Percentages are hundredths, so 1500 reads 15.00%, and a third entry of 1 turns a flat attribute
// into one. Only flat values are shortened: 50,000 becomes 5万, while 1,500,000 stays 15000.00%.
it.each([
  [[2, 1500], '攻击:+1500', '攻击+1500'],
  [[3, 1500], '命中:+15.00%', '命中+15.00%'],
  [[2, 1500, 1], '攻击:+15.00%', '攻击+15.00%'],
  [[2, 50_000], '攻击:+5万', '攻击+5万'],
  [[3, 1_500_000], '命中:+15000.00%', '命中+15000.00%'],
] as const)('%j is written as %s', (list, ...expected) => {
  const one = cell.instantiate().getComponent(card_attr_unit)!;
  one.setData({ list, hideLongNumber: true });
  const other = line.instantiate().getComponent(card_rtattr_unit)!;
  other.setData({ list, hideLongNumber: true });
  // The rich line is compared without its markup.
  expect([one.lbName.string + one.lbValue.string, plainText(other.rtAttr.string)]).toEqual(expected);
});
