/*
 * Gives the payment pages a common base: the bound label and node, one guarded way to the recharge
 * view, and one way to print sums.
 */
import { SETTING, VIEW } from '../../../../content/names';
import type { Label, Node } from '../../../engine';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { setting } from '../../../tables/setting';
import { offer_view } from '../offer_view';

/**
 * toFixed rounds and pads to the configured number of decimals: with 2, a sum of 6 reads "6.00".
 */
export const money = (yuan: number): string => yuan.toFixed(setting(SETTING.moneyDecimals, 0));

/** It rewards what is paid while the activity runs. */
export abstract class payment_view extends offer_view {
  txtPaid!: Label;
  btnRecharge!: Node;

  didClickRecharge(): void {
    this.inTime(() => openDesignatedUI(VIEW.recharge));
  }
}
