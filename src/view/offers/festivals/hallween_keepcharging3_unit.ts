import { BaseComponent } from '../../../core/component/base_component';
import { type Node, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { getServTime } from '../../../helpers/time';
import type { CellItem, item_cell } from '../../../kit/things/item_cell';
import type { Choices } from './packs';

const TEXTS = { over: 1001358, soldOut: 1002236 };

/** Something, or a place for what is still to be chosen. */
export interface Choice extends Partial<CellItem> {
  endTime: number;
  canClick?: boolean;
  /** The pack whose options these are. */
  pos?: number;
  chooseItem?: Choices;
}

/** Shows what was chosen, or until then a plus that leads to the choice. */
export class hallween_keepcharging3_unit extends BaseComponent {
  cell!: item_cell;
  ndAdd!: Node;
  private choice!: Choice;

  initData(_index: number, choice: Choice): void {
    const { id, count } = choice;
    this.choice = choice;
    this.cell.setItem(id ? { id, count } : undefined);
    this.ndAdd.active = !id;
  }

  didClickAddBtn(): void {
    const { endTime, canClick } = this.choice;
    if (getServTime() >= endTime) tell(TEXTS.over);
    else if (!canClick) tell(TEXTS.soldOut);
    else this.showUi();
  }

  protected showUi(): void {
    const { pos = 0, chooseItem = {} } = this.choice;
    kivra.ViewMgr.showUI('hallween_keepcharging_pop', null, 0, { pos, itemList: chooseItem });
  }
}

register(hallween_keepcharging3_unit);
