import { WHOLE } from '../../../content/rules/attributes';
import type { MaincityarrRow, PeacebuildRow } from '../../../content/tables/city/city.rows';
import { framesIn } from '../../core/pace';
import { type Component, Node, OPAQUE, type Point, type Rect } from '../../engine';
import { Config } from '../../tables/config';
import type { entity_cityPlayer } from './entity_cityPlayer';
import { type MapHost, map_ways } from './map_ways';

const BIRTHPLACE = { x: 400, y: 900 };
const USUAL_STROLLER = 1;
const SPEED = 400;
const NO_WAY = '此处无路，得绕行';
/** Of each frame, for whoever joins the map; more of a long one. */
const PATIENCE_MS = 8;
/** So many things are fetched in a frame: to make one takes a phone some milliseconds. */
const FETCHED = 3;
/** Seconds between two looks at names. */
const PARTING = 0.3;
/** Draw order above the ground. */
const LAYERS = { buildObj: 199, wayObj: 200, Obj: 201 };

/** Whatever stands on a map. */
export interface MapObject extends Component {
  mapId?: number;
  _mapCp?: map_entity;
  /** Another player. */
  isPlayer?: boolean;
  /** The player looks at this one: whoever comes up to it does not cover its name. */
  readonly isChosen?: boolean;
  /** Gives way to the names of those who stand before this one. */
  ndName?: Node;
  /** Ends being chosen. */
  hideCircleAndBtn?(): void;
  hideBotBtn?(): void;
}

type Placed = [object: MapObject, point: Point, zIndex?: number];

/** A map with buildings and people on it. They come by and by, so that a full map holds up nobody. */
export abstract class map_entity extends map_ways {
  mainRole: entity_cityPlayer | undefined;
  /** Where the own figure appears. */
  bornPos: Point | undefined;
  /** By their numbers: who walks, and all else. */
  _objects: Record<number, MapObject> = {};
  _otherObjects: Record<number, MapObject> = {};
  _objectNum = 0;
  _otherObjNum = 0;
  _layerObj!: Node;
  _layerBuildObj!: Node;
  private readonly _addObjList: [object: MapObject, point?: Point][] = [];
  private readonly _addOtherObjList: Placed[] = [];
  private readonly toFetch: (() => void)[] = [];

  /** Comes before anything can stand on the map. */
  addLayNd(host: MapHost): void {
    this._curScene = host;
    this._layerBuildObj ??= this.addLayer('buildObj');
    this._layerWayObj ??= this.addLayer('wayObj');
    this._layerObj ??= this.addLayer('Obj');
    this.schedule(() => this.partNames(), PARTING);
  }

  private addLayer(name: keyof typeof LAYERS): Node {
    const layer = new Node(name);
    this.node.addChild(layer, LAYERS[name]);
    return layer;
  }

  override update(dt: number): void {
    super.update(dt);
    this._addSync(dt);
  }

  /** Whoever still waits has no other owner. */
  override onDestroy(): void {
    super.onDestroy();
    for (const [object] of [...this._addObjList, ...this._addOtherObjList]) object.node.destroy();
  }

  private _addSync(dt: number): void {
    for (const fetch of this.toFetch.splice(0, FETCHED * framesIn(dt))) fetch();
    for (const walker of this._addObjList.splice(0, framesIn(dt))) this.addObjectSync(...walker);
    const end = performance.now() + PATIENCE_MS * framesIn(dt);
    const next = () => this._addOtherObjList.shift();
    for (let other = next(); other; other = performance.now() < end ? next() : undefined) {
      this.addOtherObjectSync(...other);
    }
  }

  // ---- objects

  addObject(object: MapObject, point?: Point): void {
    this._addObjList.push([object, point]);
  }

  /** Places the own figure. */
  addObjectSync(object: MapObject, _point?: Point): void {
    const figure = object as entity_cityPlayer;
    const { x, y } = this.bornPos ?? BIRTHPLACE;
    this.mainRole = figure;
    figure.mapId = ++this._objectNum;
    figure._mapCp = this;
    figure.isMainRole = true;
    figure.node.setPosition(x, y);
    this._objects[figure.mapId] = figure;
    this._layerObj.addChild(figure.node);
  }

  /** Has rows of a table fetched over the next frames, those first that are nearest to where the player looks. */
  protected fetchOutwards<Row>(rows: readonly Row[], distance: (row: Row) => number, fetch: (row: Row) => void): void {
    const sorted = [...rows].sort((one, other) => distance(one) - distance(other));
    this.toFetch.push(...sorted.map(row => () => fetch(row)));
  }

  addOtherObject(...placed: Placed): void {
    this._addOtherObjList.push(placed);
  }

  addOtherObjectSync(object: MapObject, { x, y }: Point, zIndex?: number): void {
    object.mapId = ++this._otherObjNum;
    object._mapCp = this;
    object.node.setPosition(x, y);
    this._otherObjects[object.mapId] = object;
    this._layerBuildObj.addChild(object.node, zIndex);
  }

  /** Of names that would cover each other only the foremost is seen; the own ones give way to who is chosen. */
  private partNames(): void {
    const objects = [...Object.values(this._objects), ...Object.values(this._otherObjects)];
    const foremost = objects
      .filter(({ ndName, node }) => ndName && node.active)
      .sort((one, other) => turnOf(one) - turnOf(other) || other.node.zIndex - one.node.zIndex);
    const seen: Rect[] = [];
    const chosen: Rect[] = [];
    for (const { ndName, isPlayer, isChosen } of foremost as (MapObject & { ndName: Node })[]) {
      const rect = ndName.worldRect;
      const isFree = !(isPlayer ? seen : chosen).some(other => overlap(rect, other));
      ndName.opacity = isFree ? OPAQUE : 0;
      if (isFree) seen.push(rect);
      if (isChosen) chosen.push(rect);
    }
  }

  /** The buildings of the city, from its first one outwards: there the player looks when it opens. */
  addNpcs(): void {
    const rows = Object.values(Config('maincityarr') ?? {});
    const [middle = 0] = rows[0]?.position ?? [];
    const distance = ({ position: [x] = [0, 0] }: MaincityarrRow) => Math.abs(x - middle);
    this.fetchOutwards(rows, distance, row => this.addNpcSync(row));
  }

  private addNpcSync({ id, position, index }: MaincityarrRow): void {
    kivra.EntityMgr.createBuild(id, building => this.place(building, position, index));
  }

  /** The buildings of the world map. */
  addBuilds(): void {
    for (const row of this._initBuildList()) this.addBuildSync(row);
  }

  protected _initBuildList(): PeacebuildRow[] {
    return Object.values(Config('peacebuild') ?? {});
  }

  protected addBuildSync({ id, position }: PeacebuildRow): void {
    kivra.EntityMgr.createWorldBuild(id, building => this.place(building, position));
  }

  /** Fetches the own figure. */
  addPartners(): void {
    kivra.EntityMgr.createNewStaticPlayer(figure => {
      if (this.isValid) this.addObject(figure);
      else figure.node.destroy();
    });
  }

  /** Somebody who strolls, by a row of `NPC`. */
  addMoveNpc(row = this._getRandomCfg()): void {
    if (!row) return;
    kivra.EntityMgr.createNewStaticPlayer<entity_cityPlayer>(figure => {
      figure.npcCfg = row;
      this.place(figure, row.pos?.[0]);
    });
  }

  /** What arrives too late, or has no place, goes again. */
  private place(object: MapObject, position: readonly [x: number, y: number] | undefined, zIndex?: number): void {
    if (this.isValid && position) this.addOtherObject(object, { x: position[0], y: position[1] }, zIndex);
    else object.node.destroy();
  }

  _getRandomCfg() {
    const strollers = Config('NPC');
    let draw = Math.random() * WHOLE;
    for (const row of Object.values(strollers ?? {})) {
      draw -= row.rate ?? 0;
      if (draw < 0) return row;
    }
    return strollers?.[USUAL_STROLLER];
  }

  // ---- taps

  didClickMap(point: Point, arrived?: () => void): void {
    this.cleanBuildBtn();
    if (!this.mainRole) return;
    globalThis.AutoRun = false;
    kivra.NewStore.triggerDesignListener('AutoRunClose');
    this.mainRole.RUNSPEED = SPEED;
    if (this.isBlock(point)) this.mainRole.showTalkString(NO_WAY);
    this._mainRoleMove(point, arrived);
  }

  _mainRoleMove(point: Point, arrived?: () => void): void {
    this.cleanAllWay();
    this.cleanPeoCircle();
    if (!this.isBlock(point)) this.mainRole?.moveTo(point, arrived);
  }

  cleanPeoCircle(): void {
    for (const object of Object.values(this._otherObjects)) object.hideCircleAndBtn?.();
  }

  cleanBuildBtn(): void {
    for (const object of Object.values(this._otherObjects)) object.hideBotBtn?.();
  }

  cleanMapOtherPlayer(): void {
    for (const [id, object] of Object.entries(this._otherObjects)) {
      if (!object.isPlayer) continue;
      object.node.destroy();
      delete this._otherObjects[Number(id)];
    }
  }
}

/** Names are shown in this order, as far as there is room. */
const turnOf = ({ isChosen, isPlayer }: MapObject) => (isChosen ? 0 : isPlayer ? 2 : 1);

const overlap = (one: Rect, other: Rect) =>
  one.x < other.x + other.width &&
  other.x < one.x + one.width &&
  one.y < other.y + other.height &&
  other.y < one.y + one.height;
