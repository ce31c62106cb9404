import { Component, type Node, type Point, type TouchEvent } from '../../engine';
import { InertiaMove } from './inertia_move';
import type { PicMap } from './pic_map';

/** A finger that has moved less than this has tapped. */
const TAP_DISTANCE = 5;

type TappedMap = PicMap & { didClickMap(point: Point): void };

/** Lets the player drag a map, and tells the map of taps. */
export class MapMove extends Component {
  private _curMap!: TappedMap;
  private _curMove: InertiaMove | undefined;
  /** The last two places of the camera. */
  private _movePos: Point[] = [];

  /** Fingers count on the node. */
  setMapInfo(node: Node, map: TappedMap): void {
    this._curMap = map;
    if (this._curMove) return;
    this._curMove = node.addComponent(InertiaMove);
    node.on('touch-start', this.onTouchStart, this);
    node.on('touch-move', this.onTouchMove, this);
    node.on('touch-end', this.onTouchEnd, this);
    node.on('touch-cancel', this.forget, this);
  }

  stopMoves(): void {
    this._curMove?.stopMoves();
  }

  private forget(): void {
    this._movePos = [];
  }

  private onTouchStart(): void {
    this.forget();
    this.stopMoves();
  }

  private onTouchMove({ touch: { location, previous } }: TouchEvent): void {
    const { node, _tileSize } = this._curMap;
    const scale = node.worldMatrix.a || 1;
    const point = {
      x: _tileSize.width / 2 - node.x + (previous.x - location.x) / scale,
      y: _tileSize.height / 2 - node.y + (previous.y - location.y) / scale,
    };
    this._movePos = [...this._movePos.slice(-1), point];
    this._curMap.bindCameraOnPos(point);
    // the next move of the same frame starts from there
    this._curMap.updatePos(point.x, point.y);
  }

  private onTouchEnd({ touch: { location, start } }: TouchEvent): void {
    if (this._movePos.length > 1) this._curMove?.setMovePos(this._movePos, this._curMap);
    this.forget();
    const [dx, dy] = [Math.abs(location.x - start.x), Math.abs(location.y - start.y)];
    if (dx >= TAP_DISTANCE || dy >= TAP_DISTANCE) return;
    this._curMap.didClickMap(this._curMap.node.toLocal(location));
  }
}
