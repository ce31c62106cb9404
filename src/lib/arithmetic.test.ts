import { expect, test } from 'vitest';
import { disEval } from './arithmetic';

test.each([
  ['1 + 2 * 3', 7],
  ['(1 + 2) * -3 / 2', -4.5],
  ['$1 * 0.5 - $0', 3],
  ['8 / 2 / 2', 2],
  ['', 0],
  ['1 +', 0],
  ['(1', 0],
  ['1 2', 0],
  ['1 / 0', 0],
  ['$9', 0],
  ['alert(1)', 0],
  ['constructor', 0],
])('%s is %d', (formula, result) => {
  expect(disEval(formula, [2, 10])).toBe(result);
});
