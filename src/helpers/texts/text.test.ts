/*
 * Checks the filling of templates, the measuring and masking of texts and the refusal of names.
 * The tables are put in once for all cases, before setErrArray.
 */
import { expect, it } from 'vitest';
import { fakeTables } from '../../../test/fake_tables';
import { setErrArray } from '../../tables/lang_cn';
import * as text from './text';

const TABLES: Record<string, object> = {
  stopword: { 1: { word: '坏' } },
  err: Object.fromEntries(
    Object.entries({ 37024: 'long', 37025: 'short', 37027: 'symbols', 37030: 'empty' }).map(([id, content]) => [
      id,
      { content },
    ]),
  ),
};
fakeTables(TABLES);
setErrArray();

// A placeholder is filled once per spelling, so a second ${str0} stays, while ${player0}, {#0} and
// ${str0} share the key 0 and are all filled. Texts put in are not searched again. An empty part
// must count 0, or the loop would never end. The name "!" is also too short, but symbols are
// checked before length.
it.each([
  [() => text.formatString('${str1}打${str0}, ${str0}', 'a', 2), '2打a, ${str0}'],
  [() => text.formatString('${str0}${str1}', ['$&${str1}', 'b']), '$&${str1}b'],
  [() => text.formatString(undefined, 'a'), ''],
  [() => text.replaceString('[1](0)[0]', '[0]', ['a', 'b']), 'b(0)a'],
  [() => text.getMailTxt('${player0}${num1}{#0}${str0}${str2}', ['a', 5]), 'a5aa${str2}'],
  [() => text.getMailTxt('{#k}', { k: 'a' }), 'a'],
  [() => text.getStrLength('ab中'), 4],
  [() => text.getStrCount('a${b${', '${'), 2],
  [() => text.getStrCount('a', ''), 0],
  [() => text.toUpperCase('aab'), 'Aab'],
  [() => text.setStopWordTxt('很坏坏'), '很***坏'],
  [() => text.nameCheck(''), { result: false, msg: 'empty' }],
  [() => text.nameCheck('!'), { result: false, msg: 'symbols' }],
  [() => text.nameCheck('a'), { result: false, msg: 'short' }],
  [() => text.nameCheck('abcdefgh'), { result: false, msg: 'long' }],
  [() => text.nameCheck('홍길동'), { result: true, msg: '' }],
])('%s', (ask, answer) => {
  expect(ask()).toEqual(answer);
});
