import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Node } from '../../engine';
import { AStar, AStarType } from './a_star';

let finder: AStar;

beforeEach(() => {
  finder = new Node().addComponent(AStar);
});

/** Rows of cells: S the start, T the target, # closed, 2 neither closed nor free. */
function find(...rows: string[]): string | undefined {
  const at = (mark: string) => {
    const y = rows.findIndex(row => row.includes(mark));
    return { x: rows[y].indexOf(mark), y };
  };
  const columns = [...rows[0]].map((_, x) => rows.map(row => Number({ '#': 1, 2: 2 }[row[x]] ?? 0)));
  return finder
    .getPath(at('S'), at(rows.some(row => row.includes('T')) ? 'T' : 'S'), columns)
    ?.map(({ x, y }) => `${x}${y}`)
    .join(' ');
}

describe('a way', () => {
  it.each([
    ['to where one stands', ['.S'], '10'],
    ['to the next tile', ['ST'], '10'],
    ['along a corridor', ['#####', 'S...T', '#####'], '11 21 31 41'],
    ['of equally near tiles, up before down', ['....', 'S#.T', '....'], '00 10 20 21 31'],
    ['not through cells that are neither closed nor free', ['S2T', '...'], '01 11 21 20'],
    ['without the pocket that was searched first', ['.....', 'S.#.T', '.##..', '...#.'], '11 10 20 30 31 41'],
    ['nowhere, where the target is walled in', ['S.#T', '..##'], ''],
  ])('%s', (_name, rows, way) => {
    expect(find(...rows)).toBe(way);
  });

  it('goes across corners where that is allowed', () => {
    finder.AStarType = AStarType.EIGHT_DIRECTION;
    expect(find('S..', '.#.', '..T')).toBe('01 12 22');
  });
});

it('needs a grid', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  expect(finder.getPath({ x: 0, y: 0 }, { x: 1, y: 1 }, undefined)).toBeUndefined();
  expect(error).toHaveBeenCalledWith('astar need block!');
});

it('looks at each tile once, also for a place that cannot be reached', () => {
  let looks = 0;
  const get = (cells: number[], key: string) => {
    looks++;
    return Reflect.get(cells, key);
  };
  const column = () => new Proxy<number[]>(Array(9).fill(0), { get } as ProxyHandler<number[]>);
  const grid = [...Array.from({ length: 9 }, column), Array(9).fill(1), Array(9).fill(0)];
  expect(finder.getPath({ x: 0, y: 0 }, { x: 10, y: 4 }, grid)).toEqual([]);
  expect(looks).toBeLessThan(81 * 5);
});
