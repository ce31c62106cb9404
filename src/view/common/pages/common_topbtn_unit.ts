import { register } from '../../../engine';
import { TabRow } from './tab_row';

/** A tab that selects itself once its owner has been told. */
export class common_topbtn_unit extends TabRow {
  override didClickThisBtn(_event?: unknown, isAuto?: unknown): void {
    if (this.callBack(isAuto)) this.setSelect(true);
  }
}

register(common_topbtn_unit);
