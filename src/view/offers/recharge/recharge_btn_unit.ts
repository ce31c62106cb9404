import { register } from '../../../engine';
import { TabRow } from '../../common/pages/tab_row';

/** A tab that selects itself first, and rests while it is selected. */
export class recharge_btn_unit extends TabRow {
  override didClickThisBtn(_event?: unknown, isAuto?: unknown): void {
    this.setSelect(true);
    this.btnData.clickBack(this, isAuto === true);
  }
}

register(recharge_btn_unit);
