import type { CountryFight } from '../../../../content/made/messages';
import type { CountrycityRow } from '../../../../content/tables/war/war.rows';
import { ABOVE_FIGURE } from '../../../core/map/pic_map';
import { frameByName, moveTo, Node, type Point, register, Sprite } from '../../../engine';
import type { MapObject } from '../../../entities/map/map_entity';
import { map_static } from '../../../entities/map/map_static';
import { isTimeStampEffective } from '../../../helpers/time';
import { HEADER, NAVIGATION } from '../../../kit/window';
import { Config } from '../../../tables/config';
import type { entity_fightbuild } from './entity_fightbuild';
import type { fight_main_sys } from './fight_main_sys';
import type { fight_move_unit } from './fight_move_unit';

type MapTeam = CountryFight.MapTeam;

export const MAP_WIDTH = 2944;
/** The upper cities stand behind the lower ones. */
const HORIZON = 2200;
/** What is out of sight is put away so often, in seconds. */
const TIDYING = 0.7;
/** A city is larger than its foot. */
const MARGIN = 260;
const TEAMS = [1, 2, 3];
/** What the screen needs of its sides, in its upper part and below that, for a city's orders to be free. */
const SIDES = { depth: 660, upper: { left: 370, right: 280 }, lower: { left: 170, right: 170 } };
const ENDS = { top: 190, bottom: 190 };
/** Seconds that the camera takes to show them. */
const PAN = 0.3;

const war = () => kivra.NewStore.getData('fightWorld');
const battle = () => kivra.DataMgr.getDataInst('Battle');
/** A team without heroes has nobody to stand there. */
const isThere = (uid: number) => battle().isGroupOpen(uid) && battle().getGroupHaveHero(uid);
const isOnItsWay = ({ to, etime }: MapTeam) => !!to?.length && isTimeStampEffective(etime);
const keyOf = (roleId: number | null = 0, uid = 0) => `${roleId}-${uid}`;

/** The map of the country war with its cities and the teams that march there. */
export class map_battle extends map_static {
  private readonly places = new Map<number, Point>();
  /** By whose they are; undefined for who is still to come. */
  private readonly marchers = new Map<string, fight_move_unit | undefined>();
  private sinceTidying = 0;
  /** Whom the camera follows to a city's orders. */
  private readonly eye = new Node('eye');
  override hidden = { top: HEADER, bottom: NAVIGATION };

  get screen(): fight_main_sys {
    return this._curScene as fight_main_sys;
  }

  // ---- cities

  addBatBuilds(): void {
    const rows = Object.values(Config('countrycity') ?? {}).filter(({ pos }) => pos);
    for (const { id, pos: [x, y] = [0, 0] } of rows) this.places.set(id, { x, y });
    const own = this.getCityPos(this.screen.firstCity ?? battle().getGroupCity(selectUid));
    if (own) this.bindCameraOnPos(own);
    const middle = own ?? { x: 0, y: 0 };
    const distance = ({ pos: [x, y] = [0, 0] }: CountrycityRow) => Math.hypot(x - middle.x, y - middle.y);
    this.fetchOutwards(rows, distance, row => this.addBatBuildSync(row));
  }

  private addBatBuildSync({ id, pos: [x, y] = [0, 0] }: CountrycityRow): void {
    kivra.EntityMgr.createBatBuild<entity_fightbuild>(id, (city, node) => {
      if (this.isValid) this.addOtherObject(city, { x, y }, HORIZON - y);
      else node.destroy();
    });
  }

  getCityPos(city = 0): Point | undefined {
    return this.places.get(city);
  }

  moveCameraToCity(city = 0): void {
    const place = this.getCityPos(city);
    if (place) this.bindCameraOnPos(place);
  }

  moveCameraToMainCity(): void {
    this.moveCameraToCity(battle().getMainCity());
  }

  /** Moves on until a place is free of what stands around the map. */
  uncover({ x, y }: Point): void {
    const { _lastBottom: bottom, _lastTop: top, _tileSize: tile, eye } = this;
    const { left, right } = top.y - y < SIDES.depth ? SIDES.upper : SIDES.lower;
    const across = distanceTo(x, bottom.x + left, top.x - right);
    const along = distanceTo(y, bottom.y + ENDS.bottom, top.y - ENDS.top);
    if (!across && !along) return;
    const middle = { x: (bottom.x + top.x + tile.width) / 2, y: (bottom.y + top.y + tile.height) / 2 - ABOVE_FIGURE };
    if (!eye.parent) this.node.addChild(eye);
    eye.stopAllActions();
    eye.setPosition(middle.x, middle.y);
    eye.runAction(moveTo(PAN, middle.x + across, middle.y + along));
    this.bindCameraOnNode(eye);
  }

  override didClickMap(): void {
    this.cleanBuildBtn();
  }

  // ---- teams

  /** Own teams stand somewhere, whether they have ever marched or not; of others only who is on the way is seen. */
  addTeams(): void {
    if (!this.places.size) return;
    const { country = 0, ownteamlist = [], mapteamlist = [] } = war();
    const ownId = RoleId ?? 0;
    const { roleData } = kivra.NewStore.getData('roleInfo');
    const { currentDress } = kivra.NewStore.getData('titleInfo');
    const { name = '', sex = 1, job = 1 } = roleData ?? {};
    const { currentDress: outfit } = kivra.NewStore.getData('wardrobeInfo');
    const info = [ownId, ServerId ?? 0, sex, job, country, currentDress ?? 0];
    const player = { info, name, robotId: 0, outfit: outfit ?? 0 };
    for (const { uid } of ownteamlist) {
      const known = battle().getTeamDataByUidAndRoleId(uid, ownId);
      this.addParSync(known ?? { uid, player, from: 0, stime: 0, etime: 0 });
    }
    for (const team of mapteamlist) {
      if (team.player.info?.[0] !== ownId && isOnItsWay(team)) this.addParSync(team);
    }
  }

  private addParSync(record: MapTeam): void {
    const { uid, player, from } = record;
    const roleId = player.info?.[0];
    const key = keyOf(roleId, uid);
    if (this.marchers.has(key)) return;
    this.marchers.set(key, undefined);
    kivra.EntityMgr.createMovePeo<fight_move_unit>(record, (team, node) => {
      if (!this.isValid) {
        node.destroy();
        return;
      }
      this.marchers.set(key, team);
      if (team.isOwn) node.active = isThere(uid);
      team._mapCp = this;
      this.addObject(team, team.placeIn(team.isOwn ? battle().getGroupCity(uid) : from));
    });
  }

  override addObjectSync(object: MapObject, { x, y }: Point = { x: 0, y: 0 }): void {
    object.mapId = ++this._objectNum;
    object.node.setPosition(x, y);
    this._objects[object.mapId] = object;
    this._layerObj.addChild(object.node);
    const { isOwn, uid } = object as fight_move_unit;
    if (isOwn && uid === selectUid && !this.screen.firstCity) this.moveCameraToGroup(uid);
  }

  private ownTeam(uid: number): fight_move_unit | undefined {
    return this.marchers.get(keyOf(RoleId, uid));
  }

  /** A team has set out, or has come home. Before the own ones are there, all are still to be added. */
  moveTeam(record: MapTeam): void {
    if (!this.marchers.size) return;
    const team = this.marchers.get(keyOf(record.player.info?.[0], record.uid));
    if (team?.mapId) team.setMoveTime(record);
    else if (isOnItsWay(record)) this.addParSync(record);
  }

  /** Who has arrived is in the city, and not seen any more. */
  forget({ roleId, uid, mapId = 0, node }: fight_move_unit): void {
    this.marchers.delete(keyOf(roleId, uid));
    delete this._objects[mapId];
    node.destroy();
  }

  refreshTeamAct(uid: number): void {
    const team = this.ownTeam(uid);
    if (team) team.node.active = isThere(uid);
  }

  moveCameraToGroup(uid: number): void {
    const team = this.ownTeam(uid);
    if (team?.mapId) this.bindCameraOnPos({ x: team.node.x, y: team.node.y });
    else this.moveCameraToCity(battle().getGroupCity(uid));
  }

  playRecoverAnim(uid: number, isRecovering: boolean): void {
    this.ownTeam(uid)?.playRecoverAnim(isRecovering);
  }

  /** Puts own teams where they are by now. */
  refreshMyTeam(): void {
    for (const uid of TEAMS) {
      const team = this.ownTeam(uid);
      const record = battle().getMyTeamData(uid);
      if (!team?.mapId) continue;
      if (record?.to?.length) team.setMoveTime(record);
      else team.standIn(record?.from ?? battle().getMainCity());
    }
  }

  override addWayPointMapLayer({ x, y }: Point, name = ''): void {
    const mark = new Node(name);
    mark.addComponent(Sprite).spriteFrame = frameByName('war-step');
    mark.setPosition(x, y);
    this._layerWayObj.addChild(mark);
  }

  // ---- what is in sight

  override update(dt: number): void {
    super.update(dt);
    this._updateShow(dt);
  }

  override bindCameraOnNode(node: Node): void {
    super.bindCameraOnNode(node);
    this.sinceTidying = TIDYING;
  }

  private _updateShow(dt: number): void {
    if (!this._enable || !this._tarPosition) return;
    this.sinceTidying += dt;
    if (this.sinceTidying < TIDYING) return;
    this.sinceTidying = 0;
    const { _lastBottom: bottom, _lastTop: top } = this;
    for (const object of Object.values(this._otherObjects)) {
      const { x, y } = object.node;
      const isSeen = x >= bottom.x - MARGIN && x <= top.x + MARGIN && y >= bottom.y - MARGIN && y <= top.y + MARGIN;
      (object as entity_fightbuild).setShow(isSeen);
    }
  }
}

/** How far a place lies outside of a stretch. */
const distanceTo = (place: number, start: number, end: number) => Math.min(0, place - start) + Math.max(0, place - end);

register(map_battle);
