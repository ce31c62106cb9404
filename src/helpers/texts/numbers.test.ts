/*
 * Checks how single numbers and cost pairs are written under the Chinese and the Western units.
 * The cases call useUnits first, since the formatters look the unit setting up anew at every call.
 */
import { expect, it } from 'vitest';
import { fakeTables } from '../../../test/fake_tables';
import { setLangArray } from '../../tables/lang_cn';
import { costText, formatNumToBig } from './numbers';

function useUnits(western: string): void {
  const tables: Record<string, object> = {
    i18n: { 1001690: { value: '万' }, 1001691: { value: '亿' } },
    configvalue: { 10160: { content: western } },
  };
  fakeTables(tables);
  setLangArray();
}

type Case = [arguments: Parameters<typeof formatNumToBig>, answer: number | string];

// Myriads are cut, yet a whole text in 亿 is rounded: 199999999 without decimals gives 2亿. Split,
// 123456789 leaves 23456789, cut to 2345.6万.
it.each<Case>([
  [[9999.4], 9999],
  [[12345], '1万'],
  [[12345, 1], '1.2万'],
  [[-12345, 1], '-1.2万'],
  [[150_000_000], '1.5亿'],
  [[199_999_999, null], '2亿'],
  [[123_456_789, undefined, 0, 0, true], '1亿2345.6万'],
  [[900_000_000, undefined, 0, 0, true], '9亿'],
  [[99_999, 0, 100_000], 99_999],
  [[100_000, 0, 100_000], '10万'],
  [[5000, 1, 1000], '0.5万'],
])('Chinese units: %j is %s', (args, answer) => {
  useUnits('0');
  expect(formatNumToBig(...args)).toBe(answer);
});

// The thresholds count for nothing here: 12345 becomes 12K despite 100000.
it.each<Case>([
  [[9999], 9999],
  [[12345], '12.3K'],
  [[12345, 0, 100_000], '12K'],
  [[12345, null], '12K'],
  [[2_000_000], '2M'],
  [[1_500_000_000, -1], '1.5B'],
  [[2_000_000_000], '2.0B'],
])('Western units: %j is %s', (args, answer) => {
  useUnits('1');
  expect(formatNumToBig(...args)).toBe(answer);
});

// For 86000 the unit is 万, and 300 lies below a tenth of it, so it gets two decimals: 0.03万.
it.each([
  [40, 5_460_000, '40/999999+'],
  [2420, 120_000, '2420/120000'],
  [128_000, 5_460_000, '12.8万/546万'],
  [86_000, 300, '8.6万/0.03万'],
  [12_345, 12_300, '12345/12300'],
  [150_000_000, 20_000_000, '1.5亿/0.2亿'],
])('%i of which the player has %i: %s', (needed, owned, text) => {
  useUnits('0');
  expect(costText(needed, owned)).toBe(text);
});
