/*
 * Checks that reward lines appear one by one and that a new list cancels the pending lines of the
 * old one. The engine's clock is stepped by hand, so the delays pass without real waiting.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { openKit } from '../../../core/pictures/kit';
import { engine, Label } from '../../../engine';
import { useTables } from '../../../tables/config';
import rewards from './common_reward_unit.prefab';

const items = Object.fromEntries([1, 2, 3, 4, 5].map(id => [id, { name: `${id}`, quality: id }]));

beforeEach(() => {
  vi.stubGlobal('RES_SERVER', '');
  vi.spyOn(console, 'warn').mockReturnValue();
  openKit();
  useTables({ text: name => JSON.stringify(name === 'item.json' ? items : {}) });
  fakeKivra();
});

/**
 * The count equals the id, so the number on a line tells which reward filled it.
 */
const entries = (...ids: number[]) => ids.map(id => ({ id, count: id }));

it('fills a line of rewards after the other, and none of a list that was replaced', () => {
  const unit = onStage(rewards);
  const shown = () =>
    unit.content.children.filter(({ active }) => active).map(line => line.getComponentsInChildren(Label)[0].string);
  const after = (seconds: number) => {
    engine.step(seconds);
    return shown();
  };
  unit.initData(0, entries(1, 2, 3, 4));
  // Lines are due at 0, 0.1, 0.2 and 0.3 seconds. At 0.11 two are shown and at 0.21 three, so the
  // fourth is still pending when the list is replaced.
  expect([shown(), after(0.11), after(0.1)]).toEqual([['×1'], ['×1', '×2'], ['×1', '×2', '×3']]);
  // The second line keeps its old ×2 until its own delay of 0.1 is over, while the third is hidden
  // at once. The longer step would reveal an old fourth line that had not been cancelled.
  unit.initData(0, entries(5, 4));
  expect([shown(), after(0.11), after(0.5)]).toEqual([
    ['×5', '×2'],
    ['×5', '×4'],
    ['×5', '×4'],
  ]);
  unit.initData(0, []);
  expect(after(0.5)).toEqual([]);
});
