/*
 * Opens the common draw shop for one pavilion, with the draws made there as its count.
 */
import { PAVILIONS } from '../../../../content/rules/pavilions';
import { register } from '../../../engine';
import { draw_shop } from '../draws/draw_shop';

/** Sells what draws in a pavilion have opened. */
export class monthend_weashop_sys extends draw_shop {
  /**
   * Fills the fields that draw_shop works with.
   */
  override initData({ mallType, count }: { mallType: number; count: number }): void {
    this._selectType = mallType;
    this._nowCount = count;
    this._drawWorth = 1;
    // The opener sends no activity, so it is found by the shop number; pavilions therefore need
    // shops of their own, as the first match wins.
    this._actId = Object.values(PAVILIONS).find(({ shop }) => shop === mallType)?.actId;
  }
}

register(monthend_weashop_sys);
