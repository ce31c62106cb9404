/*
 * Shows a trigram or, with none, a text in its place. `initData` can run again on the same cell,
 * so it has to undo what an earlier call left.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import type { item_cell } from '../../../kit/things/item_cell';
import type { Piece } from '../gear/piece_after';

interface TrigramSlot {
  /** What is worn there. */
  item?: Piece;
  /** Names the place while it is empty. */
  text?: string;
}

const EMPTY = '#fff3d0';

/** A place for a trigram. */
export class card_formation_unit extends BaseComponent {
  lbName!: Label;
  ndItem!: Node;
  cell!: item_cell;

  initData(_index: number, { item, text = '' }: TrigramSlot): void {
    // A missing item and an id of 0 both count as empty.
    this.ndItem.active = !!item?.id;
    if (item?.id) {
      this.cell.setItem({ id: item.id });
      setTxtItemColor(this.lbName, { id: item.id });
    } else {
      this.lbName.string = text;
      // Set here because the label may still have the colour of an earlier trigram.
      this.lbName.node.color = EMPTY;
    }
  }
}

register(card_formation_unit);
