/*
 * Checks how attributes are turned into texts, from tuples and from lists of objects, with and
 * without colours, and as a pair of now and next.
 */
import { expect, it } from 'vitest';
import { fakeTables } from '../../../test/fake_tables';
import { setLangArray } from '../../tables/lang_cn';
import { setOneString, setStrongthString, shortAttribute } from './attributes';

const TEXTS = { 1001599: '攻击', 1001600: '命中', 1001587: '当前', 1001588: '下级', 1001690: '万' };
const rows = Object.entries(TEXTS).map(([id, value]) => [id, { value }]);
/**
 * Without a row for the unit setting its default 0 holds, so 50000 is shortened to 5万.
 */
const TABLES: Record<string, object> = { i18n: Object.fromEntries(rows), configvalue: {} };
fakeTables(TABLES);
setLangArray();

const ATTACK = [{ type: 2, value: 10 }];

// Type 3 is a percentage in hundredths: 1250 reads 12.50% from a tuple, 12.5% from a list and 13%
// when shortened. A third element makes even type 2 a percentage.
it.each([
  [() => setOneString([2, 50000]), '攻击+50000'],
  [() => setOneString([2, 50000], null, ':', true), '攻击:5万'],
  [() => setOneString([2, 50, 1]), '攻击+0.50%'],
  [() => setOneString([3, 1250]), '命中+12.50%'],
  [() => setOneString([3, 1250], null, '+', true), '命中+13%'],
  [() => shortAttribute([3, 30]).value, '+0.30%'],
  [() => setOneString([{ type: 3, value: 1250 }]), '命中+12.5%'],
  [() => setOneString(ATTACK, ['#1']), '<color=#1>攻击</color><color=#1>+10</color>'],
  [() => setOneString(ATTACK, ['#1', '#2']), '<color=#1>攻击</color><color=#2>+10</color>'],
  [() => setOneString([]), ''],
  [() => setStrongthString(ATTACK, [{ type: 2, value: 20 }]), '(当前攻击+10  下级攻击+20)'],
  [() => setStrongthString(ATTACK, ATTACK, true), '(当前攻击+10)'],
  [() => setStrongthString(ATTACK, []), ''],
])('%s', (ask, answer) => {
  expect(ask()).toBe(answer);
});
