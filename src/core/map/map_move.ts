import { Component, input, type Node, type Point, type TouchEvent } from '../../engine';
import { InertiaMove } from './inertia_move';
import type { PicMap } from './pic_map';

type TappedMap = PicMap & { didClickMap(point: Point): void };

/** Lets the player drag a map, and tells the map of taps. */
export class MapMove extends Component {
  private _curMap!: TappedMap;
  private _curMove: InertiaMove | undefined;
  /** The last two places of the camera. */
  private _movePos: Point[] = [];
  /** The finger came down on something that stands on the map and is pressed itself. */
  private isPress = false;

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

  private onTouchStart({ taken }: TouchEvent): void {
    this.forget();
    this.isPress = taken;
    this.stopMoves();
  }

  private onTouchMove(event: TouchEvent): void {
    const { location, previous, isDrag } = event.touch;
    if (isDrag && this.isPress) {
      this.isPress = false;
      input.cancel(event);
    }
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

  private onTouchEnd({ touch: { location, isDrag } }: TouchEvent): void {
    const places = this._movePos;
    this.forget();
    if (!isDrag && !this.isPress) this._curMap.didClickMap(this._curMap.node.toLocal(location));
    else if (isDrag && places.length > 1) this._curMove?.setMovePos(places, this._curMap);
  }
}
