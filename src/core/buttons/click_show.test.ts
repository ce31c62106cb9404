/*
 * Calls update by hand and notes after each call whether the target is visible.
 */
import { expect, it } from 'vitest';
import { Node } from '../../engine';
import { ClickShow } from './click_show';

it('hides its target after a while; showing it again does not start over', () => {
  const target = new Node();
  const show = Object.assign(new ClickShow(), { target, delay: -1 });
  show.onLoad();
  const seen = [target.active];
  const after = (seconds: number) => {
    show.update(seconds);
    seen.push(target.active);
  };
  show.clickShow();
  after(0.6);
  show.clickHide();
  after(5);
  // The 0.6 seconds from before still count: with 0.5 more they pass the delay of 1.
  show.clickShow();
  after(0.5);
  expect(seen).toEqual([false, true, false, false]);
});
