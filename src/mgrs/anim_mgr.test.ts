import { expect, it, vi } from 'vitest';
import { AnimMgr } from './anim_mgr';

it('runs one clock for all who share a key', () => {
  const clocks = new AnimMgr();
  clocks.addAnim('pulse', 1);
  clocks.addAnim('pulse', 2);
  const seen = Array.from({ length: 10 }, () => {
    clocks.update(0.125);
    return clocks.now('pulse');
  });
  expect(seen).toEqual([0.125, 0.25, 0.375, 0.5, 0.625, 0.75, 0.875, 1, 0, 0.125]);
  clocks.delAnim('pulse');
  expect(clocks.now('pulse')).toBe(0.125);
  clocks.delAnim('pulse');
  expect(clocks.now('pulse')).toBe(0);
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  clocks.delAnim('pulse');
  expect(error).toHaveBeenCalledWith('can not find anim', 'pulse');
});
