import type { MapFile } from '../../../content/schema/map_file';
import { Node, type Point, type Size } from '../../engine';
import { BaseComponent } from '../component/base_component';
import { MapTile } from './map_tile';

/** A figure that the camera follows stands a little below the middle. */
export const ABOVE_FIGURE = 100;
const NO_PICTURE = 'block';

/**
 * The pictures that a map is made of, for whoever has them come ahead: without their ending. The map's file is small and
 * stays, so that the map opens without a wait for it.
 */
export function mapPictures(name: string): Promise<string[]> {
  return new Promise(done => {
    kivra.ResMgr.loadWebRes<MapFile>(`map/${name}.json`, (_error, file) => {
      done(file?.tiles.flatMap(({ pic }) => (pic ? `map/${name}/${pic.replace('.png', '')}` : [])) ?? []);
    });
  });
}

/**
 * A map larger than the window, of many pictures over a coarse one. Its points count from its lower left corner; its
 * parent stands in the middle of the window.
 */
export class PicMap extends BaseComponent {
  /** Name of the map. */
  config = '';
  _enable = true;
  _mapData: MapFile | undefined;
  _mapSize: Size = { width: 0, height: 0 };
  _tileSize: Size = { width: 0, height: 0 };
  /** Where the camera was last, and the corners of what it showed. */
  _tarPosition: Point | undefined;
  _lastBottom: Point = { x: 0, y: 0 };
  _lastTop: Point = { x: 0, y: 0 };
  /** What bars hide of the window: the ends of the map can be moved out from under them. */
  hidden = { top: 0, bottom: 0 };

  private _picSize: Size = { width: 0, height: 0 };
  private _mapNode: Node | undefined;
  private tiles: MapTile[] = [];
  private _targetObj: Node | undefined;
  private _targetPos: Point | undefined;
  /** What was placed last, and the pictures that were in sight, as texts to compare. */
  private lastPlace = '';
  private lastRange = '';

  override onDestroy(): void {
    super.onDestroy();
    this.releaseMap();
  }

  // ---- loading

  setMap(name: string, drawn?: () => void): void {
    this.releaseMap();
    this.config = name;
    if (!name) return;
    const path = `map/${name}.json`;
    kivra.ResMgr.loadWebRes<MapFile>(path, (_error, file) => {
      if (!file) return;
      if (this.isValid && name === this.config) {
        this._mapData = file;
        this.drawMap(file);
        drawn?.();
      }
      kivra.ResMgr.releaseWebRes(path);
    });
  }

  releaseMap(): void {
    this._mapNode?.destroy();
    this._mapNode = undefined;
    this._mapData = undefined;
    this.tiles = [];
    this.config = '';
    this.releaseCamera();
  }

  private drawMap({ map, tiles }: MapFile): void {
    const { w, h, tw, th, pw, ph } = map;
    this._mapSize = { width: w * tw, height: h * th };
    this._tileSize = { width: tw, height: th };
    this._picSize = { width: pw, height: ph };
    const { width, height } = this._mapSize;
    this.node.setAnchor(0, 0);
    this.node.setPosition(-width / 2, -height / 2);

    this._mapNode = new Node('map');
    this._mapNode.addChild(this.coarseTile().node);
    const pictures = new Node('HigNode');
    const [columns, rows] = [width / pw, height / ph];
    for (const [k, { Name, pic }] of tiles.entries()) {
      if (Name === NO_PICTURE || !pic) continue;
      const tile = this.makeTile(pic, k % columns, rows - Math.floor(k / columns) - 1, this._picSize);
      pictures.addChild(tile.node);
      this.tiles.push(tile);
    }
    this._mapNode.addChild(pictures);
    this.node.addChild(this._mapNode);
  }

  private makeTile(picture: string, x: number, y: number, { width, height }: Size): MapTile {
    const tile = this.createNodeWithComponent(MapTile);
    tile.node.setAnchor(0, 0);
    tile.initMapTile(`map/${this.config}/${picture}`, x, y, width, height);
    return tile;
  }

  /** Shows the whole map until its pictures are there. */
  private coarseTile(): MapTile {
    const tile = this.makeTile('small.jpg', 0, 0, this._mapSize);
    tile.node.name = 'LowNode';
    tile.setShowState(true);
    return tile;
  }

  /** Hides the map, which then stands still. */
  setEnable(on: boolean): void {
    this._enable = on;
    if (this._mapNode) this._mapNode.active = on;
  }

  // ---- camera

  bindCameraOnNode(node: Node): void {
    this._targetObj = node;
    this._targetPos = undefined;
  }

  bindCameraOnPos(point: Point): void {
    this._targetPos = point;
    this._targetObj = undefined;
  }

  /** The map stays where it is. */
  releaseCamera(): void {
    this._targetObj = undefined;
    this._targetPos = undefined;
    this.lastPlace = '';
    this.lastRange = '';
  }

  override update(dt: number): void {
    super.update(dt);
    const target = this._enable && this._mapNode ? this.target() : undefined;
    if (!target) return;
    this._tarPosition = target;
    this.updatePos(target.x, target.y);
  }

  private target(): Point | undefined {
    const { _targetObj: figure, _targetPos } = this;
    // one that has not been placed yet stands at 0
    return figure?.isValid && figure.x ? { x: figure.x, y: figure.y + ABOVE_FIGURE } : _targetPos;
  }

  /** Moves the map so that the point is in the middle of the window, as far as the map reaches. */
  updatePos(x: number, y: number): void {
    const { width, height } = WinSize;
    const place = `${x} ${y} ${width} ${height}`;
    if (!this._mapNode || place === this.lastPlace) return;
    this.lastPlace = place;
    const { _tileSize: tile, _mapSize: map } = this;
    const [left, right] = within(x - tile.width / 2 - width / 2, width, map.width);
    const [bottom, top] = within(y - tile.height / 2 - height / 2, height, map.height, this.hidden);
    this.node.setPosition(-left - width / 2, -bottom - height / 2);
    this._lastBottom = { x: left, y: bottom };
    this._lastTop = { x: right, y: top };
    this.showTiles();
  }

  private showTiles(): void {
    const { _lastBottom: bottom, _lastTop: top, _picSize: size } = this;
    const first = { x: Math.floor(bottom.x / size.width), y: Math.floor(bottom.y / size.height) };
    const last = { x: Math.ceil(top.x / size.width), y: Math.ceil(top.y / size.height) };
    const range = `${first.x} ${first.y} ${last.x} ${last.y}`;
    if (range === this.lastRange) return;
    const isFirst = !this.lastRange;
    this.lastRange = range;
    for (const tile of this.tiles) {
      const isSeen = tile.x >= first.x && tile.x <= last.x && tile.y >= first.y && tile.y <= last.y;
      if (isSeen) tile.setShowState(isFirst);
      else tile.releasePic();
    }
  }
}

/** Both ends of a window on a length, which its open part does not leave; all of it, where the window is longer. */
function within(
  start: number,
  window: number,
  length: number,
  { top, bottom } = { top: 0, bottom: 0 },
): [start: number, end: number] {
  if (window >= length) return [0, length];
  const first = Math.min(Math.max(start, -bottom), length + top - window);
  return [first, first + window];
}
