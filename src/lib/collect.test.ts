import { expect, it } from 'vitest';
import { collect } from './collect';

it('refuses a key that two files have', () => {
  expect(collect({ a: { 1: 'x' }, b: { 2: 'y' } })).toEqual({ 1: 'x', 2: 'y' });
  expect(() => collect({ a: { 1: 'x' }, b: { 1: 'y' } })).toThrow('"1" stands in a and in b');
});
