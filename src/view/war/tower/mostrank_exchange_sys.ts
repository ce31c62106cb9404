/*
 * Sets the common exchange shop to the tower shop by overriding three of its fields, and adds the
 * countdown and the number of coins owned. `showOwned` runs once on opening and again through
 * `followBag`.
 */
import { ACTIVITY, CURRENCY } from '../../../../content/names';
import { type Label, register } from '../../../engine';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import type { countdown } from '../../../kit/controls/countdown';
import { exchangeshop_base_sys } from '../../common/shops/exchangeshop_base_sys';

/** What the coins of trials and towers are good for, as long as the towers stand. */
export class mostrank_exchange_sys extends exchangeshop_base_sys {
  lbOwned!: Label;
  time!: countdown;
  override _selectType = 31;
  override _actId = ACTIVITY.towerShop;
  override _showItemNum = true;

  override initWidget(): void {
    const end = kivra.DataMgr.getDataInst('Active').getActivityOpenTimeEnded(ACTIVITY.towerShop);
    // Without an end time the countdown is not started.
    if (end) this.time.countTo(end);
    this.followBag(() => this.showOwned());
    // Puts the number there before the bag first changes.
    this.showOwned();
  }

  private showOwned(): void {
    this.lbOwned.string = String(
      formatNumToBig(kivra.DataMgr.getDataInst('Bag').getItemCount(CURRENCY.treasureCoin), 1),
    );
  }
}

register(mostrank_exchange_sys);
