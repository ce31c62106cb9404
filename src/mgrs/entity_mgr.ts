import type { Component, Node } from '../engine';
import type { Named, ScriptOf } from '../global/view_names';

type Player = ScriptOf<'entity_newPlayer'>;
type Figure = ScriptOf<'entity_static_player'>;
type Made<T extends Component> = (entity: T, node: Node) => void;
/** Called in place of `Made` when an entity cannot be loaded. */
type Failed = (error: unknown) => void;

// what the entities of maps and fights are set up with
type Building = Component & { initBuild(id: number): void };
type Traveller = Component & { initRoleData(role: object, way: readonly unknown[]): void };
type Troop = Component & { setData(team: object): void };
type Banner = Component & { initSkill(id: number, isEnemy: boolean, isBuff: boolean): void };

/**
 * Makes whatever stands on a stage or a map, always anew. An entity is set up before it is handed over, and handed
 * over before it is in the scene: whoever asked adds it.
 */
export class EntityMgr {
  getEntity<T extends Component>(name: string, setUp: (entity: T) => void, made?: Made<T>, failed?: Failed): void {
    kivra.ResMgr.loadPref(name, (error, node) => {
      if (!node) {
        kivra.ViewMgr.reportMissing(name, error);
        failed?.(error);
        return;
      }
      const entity = node.getComponent(name) as T;
      setUp(entity);
      made?.(entity, node);
    });
  }

  /** A reusable part of the screen. */
  createUnitEntity<Name extends string>(name: Named<Name>, made?: Made<ScriptOf<Name>>, failed?: Failed): void {
    this.getEntity(name, () => {}, made, failed);
  }

  createCard(made?: Made<ScriptOf<'card_unit'>>, failed?: Failed): void {
    this.createUnitEntity('card_unit', made, failed);
  }

  // ---- fights

  createNewPlayer(made?: Made<Player>, failed?: Failed): void {
    this.createUnitEntity('entity_newPlayer', made, failed);
  }

  /** The banner with the name of a skill, or of a buff. */
  createSkill(id: number, isEnemy: boolean, isBuff: boolean, made?: Made<Banner>, failed?: Failed): void {
    this.getEntity('skill_unit', banner => banner.initSkill(id, isEnemy, isBuff), made, failed);
  }

  // ---- figures inside views; a view keeps the one it got, and changes it with `setRoleImage`

  /** A figure that stands as in a fight. */
  createStatePlayer(imageId: number, animate: boolean, made?: Made<Figure>, failed?: Failed): void {
    this.getEntity('entity_static_player', figure => figure.setRoleData(imageId, animate), made, failed);
  }

  createRolePlayerById(
    imageId: number,
    weaponId?: number | null,
    animate?: boolean,
    made?: Made<Figure>,
    clip?: string,
    failed?: Failed,
  ): void {
    const setUp = (figure: Figure) => figure.setRoleImage(imageId, weaponId, animate, clip);
    this.getEntity('entity_static_player', setUp, made, failed);
  }

  /** A figure by the name of its model. */
  createRolePlayerByPath(
    modelPath: string,
    weaponId?: number | null,
    animate?: boolean,
    made?: Made<Figure>,
    failed?: Failed,
  ): void {
    const setUp = (figure: Figure) => figure.setRolePath(modelPath, weaponId, animate);
    this.getEntity('entity_static_player', setUp, made, failed);
  }

  // ---- maps

  /** Whoever walks on the map of the city. */
  createNewStaticPlayer<T extends Component>(made?: Made<T>, failed?: Failed): void {
    this.getEntity<T>('entity_cityPlayer', () => {}, made, failed);
  }

  createWorldPlayer<T extends Traveller>(role: object, way: readonly unknown[], made?: Made<T>, failed?: Failed): void {
    this.getEntity<T>('entity_worldPlayer', player => player.initRoleData(role, way), made, failed);
  }

  /** A building of the city by its row of `maincityarr`. */
  createBuild<T extends Building>(row: number, made?: Made<T>, failed?: Failed): void {
    this.getEntity<T>('entity_build', building => building.initBuild(row), made, failed);
  }

  createWorldBuild<T extends Building>(id: number, made?: Made<T>, failed?: Failed): void {
    this.getEntity<T>('entity_worldbuild', building => building.initBuild(id), made, failed);
  }

  /** A city of the country war. */
  createBatBuild<T extends Building>(city: number, made?: Made<T>, failed?: Failed): void {
    this.getEntity<T>('entity_fightbuild', building => building.initBuild(city), made, failed);
  }

  createMovePeo<T extends Troop>(team: object, made?: Made<T>, failed?: Failed): void {
    this.getEntity<T>('fight_move_unit', troop => troop.setData(team), made, failed);
  }
}
