/*
 * Shows a building of the patrol map from its row in `peacebuild` and opens the function behind
 * it. `initBuild` picks the row before `onLoad` uses it for picture, name and badge.
 */
import type { PeacebuildRow } from '../../../../content/tables/city/city.rows';
import { BaseComponent } from '../../../core/component/base_component';
import type { RedPoint } from '../../../core/component/redpoint';
import { type Label, register, type Sprite } from '../../../engine';
import type { map_entity } from '../../../entities/map/map_entity';
import { openFunction } from '../../../helpers/ways/functions';
import { Config } from '../../../tables/config';

/** A building on the map of the patrol. The player walks to its door, and goes in. */
export class entity_worldbuild extends BaseComponent {
  spBuild!: Sprite;
  txtName!: Label;
  redPoint!: RedPoint;
  mapId?: number;
  _mapCp: map_entity | undefined;
  private row: PeacebuildRow = { id: 0 };

  /**
   * The id has to exist in the table, as `onLoad` takes the row apart without a check.
   */
  initBuild(id: number): void {
    this.row = Config('peacebuild')![id];
  }

  override onLoad(): void {
    const { picture, name = '', buttonid } = this.row;
    this.autoSetSprite(this.spBuild, `art/peacekeeping/build/${picture}`);
    this.txtName.string = name;
    if (buttonid) this.redPoint.setRPKey(buttonid);
  }

  /**
   * With a `targetpos` the map gets that point and `enter` as what to do there; without one the
   * function opens at once.
   */
  didClickBuild(): void {
    const { targetpos, buttonid = 0 } = this.row;
    const enter = () => openFunction(buttonid);
    if (targetpos) this._mapCp?.didClickMap({ x: targetpos[0], y: targetpos[1] }, enter);
    else enter();
  }
}

register(entity_worldbuild);
