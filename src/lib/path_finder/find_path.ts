import type { Point } from '../../engine';
import { Heap } from './heap';

/** Columns from the left, each of cells from the top. Only 0 can be walked on. */
export type Grid = readonly (readonly number[])[];
type Steps = readonly (readonly [x: number, y: number])[];

export const STRAIGHT: Steps = [
  [0, -1],
  [0, 1],
  [-1, 0],
  [1, 0],
];
export const ALL_AROUND: Steps = [...STRAIGHT, [-1, -1], [1, -1], [-1, 1], [1, 1]];

/** More than tiles are ever reached in one search. */
const TURNS = 2 ** 28;

/**
 * The tiles from the first step to the target; none where no way leads there. It always goes on from the tile nearest
 * to the target, which is quick and seldom the shortest way, and leaves out detours in the end.
 */
export function findPath(grid: Grid, start: Point, target: Point, steps: Steps): Point[] {
  if (start.x === target.x && start.y === target.y) return [target];
  if (grid[target.x]?.[target.y] !== 0) return [];
  return new Search(grid, steps, target).wayFrom(start);
}

/** Tiles are numbers here, column by column: a large map has a hundred thousand. */
class Search {
  private readonly height: number;
  /** From where each tile was last reached. */
  private readonly parents: Int32Array;
  private readonly isTaken: Uint8Array;
  private readonly open = new Heap();
  /** The tiles in the order in which they were reached, some of them several times. */
  private readonly reached: number[] = [];

  constructor(
    private readonly grid: Grid,
    private readonly steps: Steps,
    private readonly target: Point,
  ) {
    this.height = grid[0].length;
    this.parents = new Int32Array(grid.length * this.height);
    this.isTaken = new Uint8Array(grid.length * this.height);
  }

  wayFrom({ x, y }: Point): Point[] {
    const start = x * this.height + y;
    const target = this.target.x * this.height + this.target.y;
    for (let tile: number | undefined = start; tile !== undefined; tile = this.next()) {
      this.isTaken[tile] = 1;
      const around = this.around(tile);
      if (around.includes(target)) return this.withoutDetours(this.chain(start, tile, target));
      // of those equally near the latest are next, in the order of the steps
      for (const each of around.reverse()) if (!this.isTaken[each]) this.reach(each, tile);
    }
    return [];
  }

  private around(tile: number): number[] {
    const { grid, height, steps } = this;
    const column = Math.floor(tile / height);
    const row = tile % height;
    const free: number[] = [];
    for (const [dx, dy] of steps) {
      if (grid[column + dx]?.[row + dy] === 0) free.push(tile + dx * height + dy);
    }
    return free;
  }

  private reach(tile: number, parent: number): void {
    const { height, target, reached } = this;
    const distance = (Math.floor(tile / height) - target.x) ** 2 + ((tile % height) - target.y) ** 2;
    this.parents[tile] = parent;
    reached.push(tile);
    this.open.add(distance * TURNS - reached.length);
  }

  private next(): number | undefined {
    const { open, reached } = this;
    for (let rank = open.take(); rank !== undefined; rank = open.take()) {
      const tile = reached[TURNS - 1 - (rank % TURNS)];
      if (!this.isTaken[tile]) return tile;
    }
    return undefined;
  }

  private chain(start: number, last: number, target: number): number[] {
    const chain = [target];
    for (let tile = last; tile !== start; tile = this.parents[tile]) chain.push(tile);
    return chain.reverse();
  }

  /** From each tile on to the last one of the chain that lies beside it. */
  private withoutDetours(chain: number[]): Point[] {
    const places = new Map(chain.map((tile, place) => [tile, place]));
    const way: Point[] = [];
    for (let at = 0; at < chain.length; ) {
      const tile = chain[at];
      way.push({ x: Math.floor(tile / this.height), y: tile % this.height });
      at = Math.max(at + 1, ...this.around(tile).map(each => places.get(each) ?? 0));
    }
    return way;
  }
}
