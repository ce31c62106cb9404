import { PicMap } from '../../core/map/pic_map';
import type { Point } from '../../engine';

const [CLOSED, SHADED] = [1, 1];
/** How far a random place nearby is, in tiles: at least this, at most twice as much. */
const NEARBY = 5;

/**
 * Knows where one can stand on a map. Points count from its lower left corner. Map tiles count from the upper left
 * corner, as the grids of its file do; grid tiles from the lower left one.
 */
export abstract class map_ground extends PicMap {
  // ---- tiles

  getMapTileByPos({ x, y }: Point): Point {
    const { _tileSize: tile, _mapSize: map } = this;
    return { x: Math.floor(x / tile.width), y: Math.floor((map.height - y) / tile.height) };
  }

  getPosByMapTile({ x, y }: Point): Point {
    const { _tileSize: tile, _mapSize: map } = this;
    return { x: (x + 0.5) * tile.width, y: map.height - (y + 0.5) * tile.height };
  }

  getTilePositon({ x, y }: Point): Point {
    const { _tileSize: tile } = this;
    return { x: Math.floor(x / tile.width), y: Math.floor(y / tile.height) };
  }

  transformTileToPos({ x, y }: Point): Point {
    const { _tileSize: tile } = this;
    return { x: (Math.trunc(x) + 0.5) * tile.width, y: (Math.trunc(y) + 0.5) * tile.height };
  }

  // ---- what a place is like

  /** Its edges are off the map. */
  isPosAtMap(point: Point | undefined): point is Point {
    const { width, height } = this._mapSize;
    return !!point && point.x > 0 && point.x < width && point.y > 0 && point.y < height;
  }

  /** Nobody can go there by a tap, or be placed there. */
  isBlock(point: Point | undefined): boolean {
    if (!this.isPosAtMap(point)) return true;
    const { x, y } = this.getMapTileByPos(point);
    return this._mapData?.block?.[x]?.[y] === CLOSED;
  }

  isShadow(point: Point): boolean {
    if (!this.isPosAtMap(point)) return false;
    const { x, y } = this.getMapTileByPos(point);
    return this._mapData?.shadow?.[x]?.[y] === SHADED;
  }

  isGridBlock(tile: Point): boolean {
    return this.isBlock(this.transformTileToPos(tile));
  }

  // ---- free places

  /** A free place near a random point five to ten tiles away on both axes. */
  calcRandomPos({ x, y }: Point): Point {
    const way = () => {
      const share = (Math.random() * 2 - 1) * NEARBY;
      return this._tileSize.width * (share + (share < 0 ? -NEARBY : NEARBY));
    };
    return this.calculateRandomPos({ x: x + way(), y: y + way() });
  }

  /** The point itself, or the middle of a free tile near it; the point also where nothing is free. */
  calculateRandomPos(point: Point): Point {
    if (!this.isBlock(point)) return point;
    const tile = this.getValueGrid1(this.getTilePositon(point));
    return tile ? this.transformTileToPos(tile) : point;
  }

  /** The first free grid tile on rings around one that reach farther and farther. */
  getValueGrid1({ x, y }: Point): Point | undefined {
    const { map } = this._mapData ?? {};
    if (!map) return undefined;
    // the point may lie beside the map
    const farthest = Math.max(Math.abs(x), Math.abs(y), Math.abs(map.w - x), Math.abs(map.h - y));
    for (let r = 1; r <= farthest; r++) {
      const sides = [
        (c: number) => ({ x: x - r, y: y - r + c }),
        (c: number) => ({ x: x + r, y: y - r + 1 + c }),
        (c: number) => ({ x: x - r + c, y: y - r }),
        (c: number) => ({ x: x - r + c, y: y + r }),
      ];
      for (const side of sides) {
        for (let c = 0; c < 2 * r; c++) if (!this.isGridBlock(side(c))) return side(c);
      }
    }
    return undefined;
  }
}
