/*
 * Fills an exchange shop once its view is ready: the countdown runs to the end of the activity,
 * the gold in the bag is shown and followed as the bag changes, and the base class then shows the
 * goods.
 */
import { CURRENCY } from '../../../../content/names';
import type { Label } from '../../../engine';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import type { countdown } from '../../../kit/controls/countdown';
import { exchangeshop_base_sys } from '../../common/shops/exchangeshop_base_sys';

/** Sells for gold what draws have opened, as long as their activity runs. */
export abstract class draw_shop extends exchangeshop_base_sys {
  lbOwned!: Label;
  time!: countdown;

  protected override _initView(): void {
    this.time.countToEndOf(this._actId ?? 0);
    this.followBag(() => this.showOwned());
    this.showOwned();
    this._showShopTank();
  }

  private showOwned(): void {
    // Reads the count anew on each call, so the bag's listener and the first showing share one
    // path.
    this.lbOwned.string = String(formatNumToBig(kivra.DataMgr.getDataInst('Bag').getItemCount(CURRENCY.gold), 1));
  }
}
