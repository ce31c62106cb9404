import { Component, type Point } from '../../engine';
import type { PicMap } from './pic_map';

/** Lets a map glide on after it was dragged. */
export class InertiaMove extends Component {
  /** Seconds until it stands. */
  moveAllTime = 1.5;
  /** The first step is so much shorter than the last one of the finger. */
  moveSpeed = 3;
  private map: PicMap | undefined;
  private time = 0;
  private point: Point = { x: 0, y: 0 };
  private firstStep: Point = { x: 0, y: 0 };

  /** Takes the last two places of the camera. */
  setMovePos([older, newer]: readonly Point[], map: PicMap): void {
    this.map = map;
    this.time = 0;
    this.point = newer;
    this.firstStep = { x: (newer.x - older.x) / this.moveSpeed, y: (newer.y - older.y) / this.moveSpeed };
  }

  stopMoves(): void {
    this.map = undefined;
  }

  override update(dt: number): void {
    const { map, point, firstStep, moveAllTime } = this;
    if (!map) return;
    const share = 1 - this.time / moveAllTime;
    this.time += dt;
    if (this.time >= moveAllTime) {
      this.stopMoves();
      return;
    }
    this.point = { x: point.x + firstStep.x * share, y: point.y + firstStep.y * share };
    map.bindCameraOnPos(this.point);
  }
}
