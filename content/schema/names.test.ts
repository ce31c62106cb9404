/*
 * Holds PERMITTED_NAME to whole names: signs of four scripts pass, while a single hidden, blank,
 * combining or markup sign refuses the name.
 */
import { expect, it } from 'vitest';
import { PERMITTED_NAME } from './names';

it.each(['关羽', 'Zhao7云', 'かんう', '관우', '★关羽★'])('a role may be called %j', name => {
  expect(PERMITTED_NAME.test(name)).toBe(true);
});

it.each([
  ...['\u200b\u200b', '关羽\u200b', '\u202e关羽', '关\u3000羽', '关羽\u3164', '关羽\u2800', '关羽\u302a', '关\u2f7b'],
  ...['关羽\n', '<关羽>'],
])('but not %j', name => {
  expect(PERMITTED_NAME.test(name)).toBe(false);
});
