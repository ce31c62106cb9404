/*
 * Shows an award as a coloured name, its number and a line beneath. The owner calls setAward,
 * which fills the labels and keeps the id for the tap handler.
 */
import { countText } from '../../../../content/rules/terms';
import { Component, type Label, type Node, register } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { openItemView } from '../../../helpers/things/items';
import type { CellItem } from '../../../kit/things/item_cell';

/** Names something with its number; a tap shows it. */
export class award_link extends Component {
  lbName!: Label;
  lbCount!: Label;
  /** Below the name, in its colour. */
  ndLine!: Node;
  private id = 0;

  /**
   * The id is read when the tap comes, so one handler serves every later award.
   */
  override onLoad(): void {
    this.node.on('touch-end', () => openItemView(this.id));
  }

  /**
   * The name is coloured first, because the line copies the colour from it. A missing count is
   * shown as 0.
   */
  setAward({ id, count }: CellItem): void {
    this.id = id;
    setTxtItemColor(this.lbName, { id });
    this.lbCount.string = countText(count ?? 0);
    this.ndLine.color = this.lbName.node.color;
  }
}

register(award_link);
