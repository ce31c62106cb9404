import { beforeEach, expect, it, vi } from 'vitest';
import { HERO } from '../../../../content/names';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import { openKit } from '../../../core/pictures/kit';
import '../../../global';
import row from './city_arena_unit.prefab';

let rank = 0;
beforeEach(() => {
  vi.stubGlobal('RES_SERVER', '');
  openKit();
  fakeTables({});
  fakeKivra({ NewStore: { getData: () => ({ rank }) } });
});

it.each([
  ['a newcomer', 0, 'rival'],
  ['whoever is behind', 41, 'rival'],
  ['whoever is before', 1, 'sparring partner'],
])('for %s, on place %i, place 40 is a %s', (_who, own, kind) => {
  rank = own;
  const unit = onStage(row);
  unit.initData(4, { name: '典韦', lv: 1, rank: 40, power: 123_456, head: HERO.ownGuard, outfit: 0 });
  expect([unit.ndFight.active, unit.ndPractise.active]).toEqual([kind === 'rival', kind === 'sparring partner']);
  expect(unit.txtPower.string).toContain('12.3');
});
