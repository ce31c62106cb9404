import { type Node, register } from '../../../engine';
import { TabRow } from './tab_row';

const WIDTH = 132;

/** A tab that leaves it to its owner to select it. It may grow when selected. */
export class shop_btn_unit extends TabRow {
  /** What grows. */
  ndBtn: Node | undefined;
  defaultH = 52;
  selectH = 52;

  override didClickThisBtn(_event?: unknown, isAuto?: unknown): void {
    this.callBack(isAuto);
  }

  override setWidth(width?: number): void {
    super.setWidth(width || WIDTH);
  }

  protected override showSelect(on: boolean): void {
    super.showSelect(on);
    if (this.ndBtn) this.ndBtn.height = on ? this.selectH : this.defaultH;
  }
}

register(shop_btn_unit);
