import { type Label, register } from '../../../engine';
import { common_btn_base } from '../../common/pages/common_btn_base';
import type { TabData } from '../../common/pages/tab_row';

interface TierTab extends TabData {
  /** In yuan. */
  btnPrice: number;
}

/** The tab of a sum to be paid. */
export class first_btn_unit extends common_btn_base {
  txtPrice!: Label;

  override initData(index: number, tab: TierTab): void {
    super.initData(index, tab);
    this.txtPrice.string = `${tab.btnPrice}元`;
  }
}

register(first_btn_unit);
