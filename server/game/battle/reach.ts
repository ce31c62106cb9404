import type { Reach } from '../../../content/tables/forms';
import type { Unit } from './unit';

const PER_ROW = 3;

const row = (pos: number) => Math.ceil(pos / PER_ROW);
const line = (pos: number) => (pos - 1) % PER_ROW;

/** The units that a fighter at a position reaches, among those who are alive: the nearest first. */
export function reached(reach: Reach, from: number, units: readonly Unit[]): Unit[] {
  const distance = ({ pos }: Unit) => Math.abs(line(pos) - line(from));
  const nearest = units
    .filter(({ isAlive }) => isAlive)
    .sort((one, other) => row(one.pos) - row(other.pos) || distance(one) - distance(other) || one.pos - other.pos);
  const [first] = nearest;
  if (!first) return [];
  const behind = nearest.filter(({ pos }) => row(pos) === row(nearest[nearest.length - 1].pos));
  switch (reach) {
    case 'one':
      return [first];
    case 'oneBehind':
      return [behind[0]];
    case 'line':
      return nearest.filter(({ pos }) => line(pos) === line(first.pos));
    case 'front':
      return nearest.filter(({ pos }) => row(pos) === row(first.pos));
    case 'back':
      return behind;
    case 'all':
      return nearest;
  }
}
