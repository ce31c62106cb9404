import { BaseComponent } from '../../../core/component/base_component';
import { type Node, register } from '../../../engine';
import type { item_cell } from '../../../kit/things/item_cell';

export interface SoulTile {
  id: number;
  lv?: number;
  count?: number | string;
  /** It can be marked. */
  choose?: boolean;
  /** It is marked. */
  showArrow?: boolean;
  chooseClick?(tile: SoulTile, on: boolean): void;
  click?(tile: SoulTile): void;
}

/** A war soul to look at, or to mark with others. */
export class card_book_unit extends BaseComponent {
  ndLight!: Node;
  cell!: item_cell;
  ndBox!: Node;
  ndMark!: Node;
  private tile!: SoulTile;

  initData(_index: number, tile: SoulTile): void {
    this.tile = tile;
    const { id, lv = 1, count, choose } = tile;
    this.cell.setItem({ id, count, lv: lv > 1 ? lv : undefined });
    this.ndBox.active = !!choose;
    this.showMark();
  }

  private showMark(): void {
    this.ndMark.active = this.ndLight.active = !!this.tile.showArrow;
  }

  didClickNode(): void {
    if (this.tile.choose) this.didClickChoose();
    else this.tile.click?.(this.tile);
  }

  didClickChoose(): void {
    const { tile } = this;
    // the entry keeps it while its row shows others
    tile.showArrow = !tile.showArrow;
    this.showMark();
    tile.chooseClick?.(tile, tile.showArrow);
  }
}

register(card_book_unit);
