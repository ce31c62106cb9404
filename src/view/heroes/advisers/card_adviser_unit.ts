import type { Common } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import type { adviser_scroll } from './adviser_scroll';

interface SlotData {
  item?: Common.Item;
  /** Of a slot that is still closed: what opens it. */
  closed?: string;
  /** What stands below an empty one. */
  empty?: string;
  /** Chosen at once. */
  select?: boolean;
  click(cell: card_adviser_unit): void;
  /** Of the plus in an empty slot. */
  addClick(cell: card_adviser_unit): void;
}

/** A slot for an adviser. */
export class card_adviser_unit extends BaseComponent {
  scroll!: adviser_scroll;
  ndLight!: Node;
  ndAdd!: Node;
  lbClosed!: Label;
  index = 0;
  private data!: SlotData;

  initData(index: number, data: SlotData): void {
    this.index = index;
    this.data = data;
    const { item, closed = '', empty = '未任命', select } = data;
    this.scroll.setAdviser(item?.id, closed ? '未开启' : empty);
    this.lbClosed.string = closed;
    this.ndAdd.active = !item && !closed;
    if (select) data.click(this);
  }

  setLight(on: boolean): void {
    this.ndLight.active = on;
  }

  didClick(): void {
    this.data.click(this);
  }

  didClickAdd(): void {
    this.data.addClick(this);
  }
}

register(card_adviser_unit);
