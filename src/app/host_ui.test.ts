/*
 * Runs `loadHostUi` against a faked host page and checks that a described tree can be had from
 * `kivra.UiBuilder`.
 */
import { expect, it, vi } from 'vitest';
import { fakeKivra } from '../../test/fake_kivra';
import { Component } from '../engine';
import type { HttpOptions } from '../mgrs/net/http';
import { loadHostUi } from './host_ui';

/**
 * The script is given with a folder, but its component is found by the last part alone.
 */
const seal = { coms: [{ type: 'sprite' }, { type: 'script', js: 'pictures/SpriteGray' }] };
const files: Record<string, unknown> = { ui: { prefabs: { seal } }, atlas: {} };

it('builds what a host page describes, also of parts that the game itself does not use', async () => {
  vi.stubGlobal('UIConfig', { initConfig() {}, UIUrl: 'ui', AtlasJsonUrl: 'atlas', AtlasDirUrl: 'art' });
  // Answers at once from `files`, by address.
  const getJson = ({ url, succ }: HttpOptions<unknown>) => succ?.(files[url]);
  fakeKivra({ Http: { getJson }, ResMgr: { load() {}, release() {} } });
  await loadHostUi();
  expect(kivra.UiBuilder?.getUINode('seal')?.getComponent('SpriteGray')).toBeInstanceOf(Component);
});
