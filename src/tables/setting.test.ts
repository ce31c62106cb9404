import { expect, it } from 'vitest';
import { fakeTables } from '../../test/fake_tables';
import { setting } from './setting';

it('reads a row as what the fallback is, which holds where there is nothing to read', () => {
  fakeTables({ configvalue: { 1: { content: '0' }, 2: { content: '3|4' } } });
  expect([setting(1, 7), setting(1, ''), setting(2, []), setting(2, 7)]).toEqual([0, '0', ['3', '4'], 7]);
  expect([setting(9, 7), setting(9, 'x'), setting(9, [])]).toEqual([7, 'x', []]);
});
