import type { Cruise } from '../../../../content/made/messages';
import { type Point, register } from '../../../engine';
import type { MapObject } from '../../../entities/map/map_entity';
import { map_static } from '../../../entities/map/map_static';
import { HEADER, NAVIGATION } from '../../../kit/window';
import { Config } from '../../../tables/config';
import type { entity_worldPlayer } from './entity_worldPlayer';

/** Pixels a second of who walks by himself. */
const STROLL = 200;

/** The map of the patrol, with its buildings and all who walk there. */
export class map_world extends map_static {
  override hidden = { top: HEADER, bottom: NAVIGATION };

  /** The own figure comes first to where the camera looks; each of the others has a way of its own. */
  addWalkers(list: readonly Cruise.PatrolRole[], ownId: number): void {
    const ways = Object.values(Config('peacemap') ?? {});
    const others = list.filter(({ roleId }) => roleId !== ownId);
    for (const role of list.filter(({ roleId }) => roleId === ownId)) {
      this.fetch(role, [], walker => this.addObject(walker));
    }
    for (const [place, role] of others.entries()) {
      const way = ways[place]?.waypoint.map(([x, y]) => ({ x, y }));
      if (way) this.fetch(role, way, walker => this.addOtherObject(walker, way[0]));
    }
  }

  private fetch(role: Cruise.PatrolRole, way: readonly Point[], add: (walker: entity_worldPlayer) => void): void {
    kivra.EntityMgr.createWorldPlayer<entity_worldPlayer>(role, way, (walker, node) => {
      if (this.isValid) add(walker);
      else node.destroy();
    });
  }

  /** All who walk stand on one layer: the nearer before those behind. */
  override addOtherObjectSync(object: MapObject, point: Point, zIndex?: number): void {
    super.addOtherObjectSync(object, point, zIndex);
    if (!object.isPlayer) return;
    this._layerBuildObj.removeChild(object.node);
    this._layerObj.addChild(object.node);
  }

  override update(dt: number): void {
    super.update(dt);
    const { mainRole } = this;
    if (!AutoRun || mainRole?._stateMachine.state !== 'F') return;
    mainRole.RUNSPEED = STROLL;
    this._mainRoleMove(this.calcRandomPos(mainRole.node));
  }
}

register(map_world);
