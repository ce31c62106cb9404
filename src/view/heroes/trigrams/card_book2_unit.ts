/*
 * Shows one handbook entry and keeps its id, because the click that opens the details arrives
 * later without it.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import type { item_cell } from '../../../kit/things/item_cell';

/** A trigram of the handbook. */
export class card_book2_unit extends BaseComponent {
  cell!: item_cell;
  private id = 0;

  initData(_index: number, { id }: { id: number }): void {
    this.id = id;
    this.cell.setItem({ id });
  }

  didClickNode(): void {
    // The item has an id but no `uid`, so there is no piece to act on and the action buttons stay
    // hidden.
    kivra.ViewMgr.showUI('card_formation_pop', null, 0, { item: { id: this.id }, hideButton: true });
  }
}

register(card_book2_unit);
