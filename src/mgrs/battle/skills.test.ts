import { beforeEach, expect, it } from 'vitest';
import { fakeTables } from '../../../test/fake_tables';
import { isGreat, isUltimate, skillEffects } from './skills';

const SOLDIERS = 12;
const HEROS = 101011;

beforeEach(() => {
  fakeTables({
    skilllevel: {
      7: { action: 1, actions: [{ 2: 3 }], hit: 4, track: 5 },
      8: { action: 1, hit: 6 },
      [SOLDIERS]: { skilltype: 2 },
      [HEROS]: { skilltype: 2 },
    },
  });
});

it('names each effect of the skills that a battle shows, once', () => {
  const blow = (id: number, originType = 2) => ({ id, originType });
  const rounds = [
    { count: 1, flowList: [blow(7), blow(7), blow(9)] },
    { count: 2, flowList: [blow(8, 4)] },
    { count: 3 },
  ];
  expect([...skillEffects(rounds)].sort()).toEqual([1, 3, 4, 5]);
});

it('knows great skills from the best that soldiers can', () => {
  expect([7, SOLDIERS, HEROS].map(isUltimate)).toEqual([false, true, true]);
  expect([7, SOLDIERS, HEROS].map(isGreat)).toEqual([false, false, true]);
});
