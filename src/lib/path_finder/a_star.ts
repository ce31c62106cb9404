import { Component, type Point, register } from '../../engine';
import { ALL_AROUND, findPath, type Grid, STRAIGHT } from './find_path';

export const AStarType = { FOUR_DIRECTION: 0, EIGHT_DIRECTION: 1 } as const;

/** Finds ways on the map of its view, whose script asks it. */
export class AStar extends Component {
  AStarType: number = AStarType.FOUR_DIRECTION;

  /** The tiles after the start: none where no way leads there, nothing at all where no grid says what is free. */
  getPath(start: Point, target: Point, grid: Grid | undefined): Point[] | undefined {
    if (!grid?.[0]?.length) {
      console.error('astar need block!');
      return undefined;
    }
    return findPath(grid, start, target, this.AStarType === AStarType.EIGHT_DIRECTION ? ALL_AROUND : STRAIGHT);
  }
}

register(AStar);
