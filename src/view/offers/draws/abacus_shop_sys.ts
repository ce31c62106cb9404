/*
 * Fits the shared shop to the abacus: the opener hands over the luck one draw brings, and the luck
 * gathered is read from the store.
 */
import { ACTIVITY } from '../../../../content/names';
import { register } from '../../../engine';
import { draw_shop } from './draw_shop';

/** Sells what the luck of draws has opened. */
export class abacus_shop_sys extends draw_shop {
  override _selectType = 27;
  override _actId: number = ACTIVITY.abacus;

  override initData({ oneLuck }: { oneLuck: number }): void {
    this._drawWorth = oneLuck;
  }

  /**
   * The count is set before the base method runs, so that it finds the present one.
   */
  override _showShopTank(): void {
    this._nowCount = kivra.NewStore.getData('ruyiluck').lucknum ?? 0;
    super._showShopTank();
  }
}

register(abacus_shop_sys);
