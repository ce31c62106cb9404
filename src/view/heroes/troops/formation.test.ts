import { expect, it } from 'vitest';
import type { Common } from '../../../../content/made/messages';
import { Formation, Obstacle } from './formation';

const troop = (uid: number, id: number, equipIndex = 0) => ({ uid, id, equipIndex }) as Common.Item;
const [TIGER, RATTAN, BOW, GUARD, SPEAR] = [1, 2, 3, 4, 5];

it('a picked troop gets the lit place, else the first empty one, and none beside its like', () => {
  const formation = new Formation([troop(11, TIGER, 2), troop(12, RATTAN)]);
  formation.lit = 4;
  expect(formation.place(troop(13, TIGER))).toBe(Obstacle.SameKind);
  expect(formation.place(troop(12, RATTAN))).toBeUndefined();
  expect(formation.place(troop(14, BOW))).toBeUndefined();
  expect(formation.place(troop(15, GUARD))).toBeUndefined();
  expect(formation.list).toEqual([
    { uid: 14, equipIndex: 1 },
    { uid: 11, equipIndex: 2 },
    { uid: 15, equipIndex: 3 },
    { uid: 12, equipIndex: 4 },
  ]);
  expect(formation.place(troop(16, SPEAR))).toBe(Obstacle.Full);
  for (const slot of [1, 2, 3, 4]) formation.clear(slot);
  expect(formation.list).toEqual([]);
});
