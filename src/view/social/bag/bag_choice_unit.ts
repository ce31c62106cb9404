import { BaseComponent } from '../../../core/component/base_component';
import { type Node, type RichText, register } from '../../../engine';
import { setAlertName, setItemRichtext } from '../../../helpers/texts/markup';
import type { item_cell } from '../../../kit/things/item_cell';

interface Choice {
  id: number;
  count: number;
  select?: boolean;
  /** Options are counted from 1. */
  click(cell: bag_choice_unit, option: number): void;
}

/** One of the things that a pack holds. A touch on its name tells more about it. */
export class bag_choice_unit extends BaseComponent {
  cell!: item_cell;
  rtName!: RichText;
  ndTick!: Node;
  private choice!: Choice;
  private option = 0;

  initData(index: number, choice: Choice): void {
    this.choice = choice;
    this.option = index + 1;
    this.cell.setItem(choice);
    setItemRichtext(choice.id, this.rtName);
    this.rtName.string = setAlertName(choice.id);
    this.setSelect(false);
    if (choice.select) this.didClick();
  }

  setSelect(on: boolean): void {
    this.ndTick.active = on;
  }

  didClick(): void {
    this.choice.click(this, this.option);
  }
}

register(bag_choice_unit);
