import { register } from '../../../engine';
import { TabRow } from './tab_row';

/** A tab that answers every click, also while it is selected, and selects itself first. */
export class common_btn_base extends TabRow {
  override didClickThisBtn(_event?: unknown, isAuto?: unknown): void {
    this.setSelect(true);
    this.btnData.clickBack(this, isAuto === true);
  }

  protected override showSelect(on: boolean): void {
    super.showSelect(on);
    this.btnShop.interactable = true;
  }
}

register(common_btn_base);
