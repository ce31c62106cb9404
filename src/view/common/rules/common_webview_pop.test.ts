/*
 * Checks that linesOf splits at each kind of line break, drops blank lines, sets links apart and
 * leaves colour tags alone.
 */
import { expect, it } from 'vitest';
import { linesOf } from './common_webview_pop';

it.each([
  ['one\r\ntwo', ['one', 'two']],
  ['one\n        <br>\ntwo', ['one', 'two']],
  ['one\rtwo', ['one', 'two']],
  ["see <a href='https://x'>this page</a> now", ['see \nthis page\n now']],
  ['<color=#f00>as it is</color>', ['<color=#f00>as it is</color>']],
])('takes %j apart', (text, lines) => {
  expect(linesOf(text)).toEqual(lines);
});
