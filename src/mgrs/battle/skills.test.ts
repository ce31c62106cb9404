import { expect, it } from 'vitest';
import { fakeTables } from '../../../test/fake_tables';
import { skillEffects } from './skills';

it('names each effect of the skills that a battle shows, once', () => {
  fakeTables({ skilllevel: { 7: { action: 1, actions: [{ 2: 3 }], hit: 4, track: 5 }, 8: { action: 1, hit: 6 } } });
  const blow = (id: number, originType = 2) => ({ id, originType });
  const rounds = [
    { count: 1, flowList: [blow(7), blow(7), blow(9)] },
    { count: 2, flowList: [blow(8, 4)] },
    { count: 3 },
  ];
  expect([...skillEffects(rounds)].sort()).toEqual([1, 3, 4, 5]);
});
