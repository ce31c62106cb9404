import { type Node, register } from '../../../engine';
import { bindBadge, TabLook } from './tab_look';

/** A row of a table to choose, such as a title or an outfit. */
export interface ChoiceData {
  cfg: { name?: string };
  /** What the player has of it. */
  data?: { dressed?: boolean } | null;
  click(row: common_button1_unit, choice: ChoiceData): void;
  /** Chosen as soon as it is there, once. */
  selectNow?: boolean;
  width?: number;
  /** Function button: the key of the red point. */
  btnId?: number;
}

/** One of several things to choose, with a mark on the one that is worn. Its owner selects it. */
export class common_button1_unit extends TabLook {
  ndDress!: Node;
  choice!: ChoiceData;

  initData(index: number, choice: ChoiceData): void {
    this.takePlace(index);
    this.setData(choice);
  }

  setData(choice: ChoiceData): void {
    const { cfg, data, selectNow, width, btnId } = choice;
    this.choice = choice;
    this.setName(cfg.name ?? '');
    if (selectNow) {
      choice.selectNow = false;
      this.didClickBtn();
    }
    this.ndDress.active = !!data?.dressed;
    this.setWidth(width);
    bindBadge(this.redPoint, btnId);
  }

  didClickBtn(): void {
    this.choice.click(this, this.choice);
  }
}

register(common_button1_unit);
