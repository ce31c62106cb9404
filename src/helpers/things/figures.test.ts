/*
 * Looks up the picture of every role in every outfit in the opened content tables.
 */
import { expect, it } from 'vitest';
import { openContent } from '../../../test/content';
import { Config } from '../../tables/config';
import { rowWith } from '../../tables/row_with';
import { characterOf } from './figures';

it('has pictures of every character in every outfit', () => {
  openContent();
  const outfits = [undefined, null, ...Object.values(Config('wardrobe')!).map(({ id }) => id)];
  const worn = Object.values(Config('roleimage')!).flatMap(role => outfits.map(outfit => characterOf(role, outfit)));
  expect(worn.filter(model => !rowWith('image', { model }))).toEqual([]);
  // Undefined and null both mean no outfit, so each role has one model twice; all others must
  // differ.
  expect(new Set(worn).size).toBe(worn.length - Object.keys(Config('roleimage')!).length);
});
