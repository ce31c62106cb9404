/*
 * Drives the reward window and the hero screen by stepping the engine instead of waiting in real
 * time. The first test ends the offer in three ways and checks what viewBack is told; the second
 * checks that a tap is ignored until the heroes have had their turns.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { openKit } from '../../../core/pictures/kit';
import { engine, scene } from '../../../engine';
import { useTables } from '../../../tables/config';
import { common_get_sys } from './common_get_sys';
import rewards from './common_get_sys.prefab';
import heroes from './common_gettank_sys.prefab';

const closeUI = vi.fn(() => true);

beforeEach(() => {
  vi.clearAllMocks();
  vi.stubGlobal('RES_SERVER', '');
  vi.spyOn(console, 'warn').mockReturnValue();
  openKit();
  // Reduces the countdown text to its bare argument, so the label holds the number alone.
  useTables({ text: name => (name === 'i18n.json' ? '{"1002276":{"value":"${str0}"}}' : '{}') });
  fakeKivra({ ViewMgr: { closeUI } });
});

const wait = (seconds: number) => {
  for (let time = 0; time < seconds; time += 0.1) engine.step(0.1);
};

it.each([
  ['closed at once', (view: common_get_sys) => view.close(), false],
  ['the video is chosen', (view: common_get_sys) => view.didClickVideoBtn(), true],
  ['nobody does anything for 20 seconds', () => wait(20.1), false],
])('tells once whether the player watches a video: %s', (_, end, watched) => {
  const node = rewards.instantiate();
  const view = node.getComponent(common_get_sys)!;
  const viewBack = vi.fn();
  view.initData({ viewBack });
  scene.addChild(node);
  wait(0.3);
  // About 19.7 seconds are left here, shown rounded up as 20.
  expect([view.txtTimeGet.string, viewBack.mock.calls.length]).toEqual(['20', 0]);
  end(view);
  // Closing again must not call viewBack a second time.
  view.close();
  expect(viewBack.mock.calls).toEqual([[watched]]);
  node.destroy();
});

it('lets nobody close it before every new hero has been seen', () => {
  const view = onStage(heroes, { list: [1, { id: 2 }, 3] });
  // Three heroes lock the view for 3 * 0.7 + 0.5 = 2.6 seconds, so this tap comes just too soon
  // and the next one closes it.
  wait(2.5);
  view.touchMask();
  expect(closeUI).not.toHaveBeenCalled();
  wait(0.2);
  view.touchMask();
  expect(closeUI).toHaveBeenCalledOnce();
});
