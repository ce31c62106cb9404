import { FIND } from '../../../../content/rules/drill_map';
import type { DrillRow } from '../../../../content/tables/war/trials.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { Config } from '../../../tables/config';

/** How much of a cell the player knows. */
export enum Sight {
  Fog,
  Seen,
  /** One step away. */
  Near,
}

interface Cell {
  gridId: number;
  /** Nothing is to be found there without one. */
  row: DrillRow | undefined;
  sight: Sight;
  isVisited: boolean;
  choose(gridId: number): void;
}

/** Row of `i18n`: what nobody expects there. */
export const SURPRISE = 1001847;

/** A cell of the drill's map. */
export class city_exercises2_unit extends BaseComponent {
  spGround!: Sprite;
  ndFog!: Node;
  ndGoods!: Node;
  ndSurprise!: Node;
  txtName!: Label;
  private cell!: Cell;

  initData(_index: number, cell: Cell): void {
    this.cell = cell;
    const { row, sight, isVisited } = cell;
    this.spGround.spriteFrame = frameByName(`drill-cell-${sight}`);
    this.ndFog.active = sight === Sight.Fog;
    const hidden = isVisited || sight === Sight.Fog || row?.type !== FIND.goods;
    this.ndGoods.active = !hidden && !row.surprised;
    this.ndSurprise.active = !hidden && !!row.surprised;
    this.txtName.string = hidden
      ? ''
      : row.surprised
        ? i18n(SURPRISE)
        : (Config('drillevent')?.[row.event ?? 0]?.name ?? '');
  }

  didClickBtn(): void {
    if (this.cell.sight === Sight.Near) this.cell.choose(this.cell.gridId);
  }
}

register(city_exercises2_unit);
