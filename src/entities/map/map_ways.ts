import { forever, moveBy, Node, type Point, Sprite, sequence } from '../../engine';
import type { Grid } from '../../lib/path_finder/find_path';
import { map_ground } from './map_ground';
import { directionOf, turnPoints } from './turn_points';

const MARK = 'art/citywalk/icon_jd_gbd';
const ARROW = 'art/citywalk/icon_jd_gb';
const ABOVE_TARGET = 40;

/** The view that a map belongs to. */
export interface MapHost {
  getPath(start: Point, target: Point, block: Grid | undefined): Point[] | undefined;
}

/** Finds ways on a map and marks them on the ground. */
export abstract class map_ways extends map_ground {
  _curScene: MapHost | undefined;
  _layerWayObj!: Node;

  /**
   * The points at which somebody turns who walks there: none where no way leads to the target, nothing at all where
   * one of both is off the map or nobody knows a way.
   */
  getPath(from: Point, to: Point, hideMarks = false): Point[] | undefined {
    if (!this.isPosAtMap(from) || !this.isPosAtMap(to)) return undefined;
    const [start, target] = [from, to].map(point => this.getMapTileByPos(point));
    const tiles = this._curScene?.getPath(start, target, this._mapData?.block);
    if (tiles?.length && !hideMarks) {
      for (const tile of [start, ...tiles]) this.addWayPointMapLayer(this.getPosByMapTile(tile));
      this.pointAt(this.getPosByMapTile(target));
    }
    return tiles && turnPoints(tiles).map(tile => this.getPosByMapTile(tile));
  }

  calculateDirection(from: Point, to: Point): number {
    return directionOf(from, to);
  }

  /** Marks of one name can go together, without the others. */
  addWayPointMapLayer(point: Point, name = ''): void {
    this.addMark(name, MARK, point);
  }

  private pointAt({ x, y }: Point): void {
    const arrow = this.addMark('arrow', ARROW, { x, y: y + ABOVE_TARGET });
    arrow.runAction(forever(sequence(moveBy(0.2, 0, 10), moveBy(0.2, 0, -10))));
  }

  private addMark(name: string, picture: string, { x, y }: Point): Node {
    const node = new Node(name);
    node.setPosition(x, y);
    this._layerWayObj.addChild(node);
    this.autoSetSprite(node.addComponent(Sprite), picture);
    return node;
  }

  cleanAllWay(): void {
    this._layerWayObj.destroyAllChildren();
  }

  cleanAllUidWay(name: string): void {
    for (const mark of [...this._layerWayObj.children]) if (mark.name === name) mark.destroy();
  }
}
