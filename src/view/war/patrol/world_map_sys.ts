import type { Cruise } from '../../../../content/made/messages';
import { SETTING, VIEW } from '../../../../content/names';
import { MapMove } from '../../../core/map/map_move';
import { mapPictures } from '../../../core/map/pic_map';
import { type Label, type Node, OPAQUE, type Point, register } from '../../../engine';
import type { MapHost } from '../../../entities/map/map_ways';
import { tell } from '../../../helpers/tell';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { walkingPlayers } from '../../../helpers/things/figures';
import { getCountDownByTimeStamp, getServTime, isTimeStampEffective } from '../../../helpers/time';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { AStar } from '../../../lib/path_finder/a_star';
import type { Grid } from '../../../lib/path_finder/find_path';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';
import { map_world } from './map_world';

const TEXT = {
  locked: 1001477,
  unlocked: 1001479,
  byItself: 1001483,
  byTaps: 1001484,
  justBack: 1001485,
  walking: 1001835,
  resting: 1001494,
  rules: 1001471,
};
/** Row of `wardrobe`: every other traveller wears it. */
const FIRST_OUTFIT = 1;
const HOME = { x: 1566, y: 1616 };
/** Seconds between two ways home, and between two looks at the others. */
const [REST, LOOK] = [59, 5];

/** The patrol of the world: a map on which the player walks among others, to what stands there. */
export class world_map_sys extends view_base implements MapHost {
  ndMap!: Node;
  finder!: AStar;
  txtCoin!: Label;
  /** Marks the button while the player walks by himself. */
  ndAuto!: Node;
  ndHome!: Node;
  txtRest!: Label;
  private home?: Cruise.MsgEnterHomeRsp;
  /** Comes with those who are there. */
  private map?: map_world;
  private mover!: MapMove;
  private restUntil = 0;

  static async ahead(): Promise<string[]> {
    const ground = await mapPictures(setting(SETTING.patrolMap, ''));
    return [...ground, ...walkingPlayers(), ...walkingPlayers(FIRST_OUTFIT)];
  }

  override initData({ homeData }: { homeData?: Cruise.MsgEnterHomeRsp } = {}): void {
    this.home = homeData;
    globalThis.AutoRun = false;
  }

  override initWidget(): void {
    this.followState(() => this.showCoin(), 'MsgRoleDataRsp', 'MsgRoleAttrUpdate');
    this.followState(() => this.showAuto(), 'AutoRunClose');
    this.addStateLister((reply: Cruise.MsgEnterHomeRsp) => this.takeNews(reply), 'MsgEnterHomeRsp');
    kivra.Net.request(Proto_MAP.Cruise.MsgCruiseTaskInfoReq);
    kivra.Net.request(Proto_MAP.Cruise.MsgCruiseInfoReq);
    this.showCoin();
    if (this.home) this.enter(this.home);
    else this.askForEntry();
  }

  /** Not everybody comes through the gate of the city. */
  private askForEntry(): void {
    const { leaveTime = 0 } = kivra.NewStore.getData('CruiseInfo').list ?? {};
    if (!isTimeStampEffective(leaveTime)) {
      kivra.Net.request(Proto_MAP.Cruise.MsgEnterHomeReq);
      return;
    }
    tell(TEXT.resting);
    this.close();
  }

  private takeNews(reply: Cruise.MsgEnterHomeRsp): void {
    if (!this.home) this.enter(reply);
    else if (!reply.list?.length) this.map?.cleanMapOtherPlayer();
  }

  private enter(home: Cruise.MsgEnterHomeRsp): void {
    this.home = home;
    this.createMap(home.list);
    const { homeId } = home;
    this.schedule(() => kivra.Net.request(Proto_MAP.Cruise.MsgCruiseAllInfoReq, { homeId }), LOOK);
  }

  /** Also after a battle: nothing of the city is to be seen. */
  override onEnable(): void {
    super.onEnable();
    kivra.ViewMgr.hideUI('city_scene_sys');
  }

  /** The city comes back into sight. */
  override onDestroy(): void {
    super.onDestroy();
    globalThis.AutoRun = false;
    if (kivra.ViewMgr.isUIExit('city_scene_sys')) kivra.ViewMgr.showUI('city_scene_sys');
  }

  // ---- the map

  private createMap(people: readonly Cruise.PatrolRole[] = []): void {
    const map = this.createNodeWithComponent(map_world);
    this.map = map;
    this.ndMap.addChild(map.node);
    this.mover = this.ndMap.getComponent(MapMove)!;
    this.mover.setMapInfo(this.ndMap, map);
    map.loadMap(setting(SETTING.patrolMap, ''), () => {
      map.addLayNd(this);
      map.bornPos = HOME;
      map.bindCameraOnPos(HOME);
      map.addBuilds();
      map.addWalkers(people, RoleId ?? 0);
    });
  }

  getPath(start: Point, target: Point, block: Grid | undefined): Point[] | undefined {
    return this.finder.getPath(start, target, block);
  }

  /** The camera goes with the own figure, whatever the player was looking at. */
  followOwn(): void {
    this.mover.stopMoves();
    const { map } = this;
    if (map?.mainRole) map.bindCameraOnNode(map.mainRole.node);
  }

  // ---- what stands around it

  private showCoin(): void {
    const { armycoin = 0 } = kivra.NewStore.getData('roleInfo').roleData ?? {};
    this.txtCoin.string = String(formatNumToBig(armycoin, 1));
  }

  private showAuto(): void {
    this.ndAuto.active = AutoRun;
  }

  override update(dt: number): void {
    super.update(dt);
    const rest = getCountDownByTimeStamp(this.restUntil);
    this.ndHome.opacity = rest ? 150 : OPAQUE;
    this.txtRest.string = rest ? `${String(rest).padStart(2, '0')}S` : '';
  }

  // ---- buttons

  didClickAuto(): void {
    globalThis.AutoRun = !AutoRun;
    this.showAuto();
    tell(AutoRun ? TEXT.byItself : TEXT.byTaps);
  }

  didClickBackCity(): void {
    const own = this.map?.mainRole;
    if (getCountDownByTimeStamp(this.restUntil)) tell(TEXT.justBack);
    else if (own?._stateMachine.state === 'M') tell(TEXT.walking);
    else if (own) {
      this.restUntil = getServTime() + REST;
      own.setPosition(HOME);
      this.followOwn();
    }
  }

  didClickMapLock(): void {
    tell(this.map?.mainRole?._mapCanMove ? TEXT.locked : TEXT.unlocked);
  }

  didClickLog(): void {
    openDesignatedUI(VIEW.patrolLog);
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rules);
  }
}

register(world_map_sys);
