import { ITEM } from '../../../../content/names';
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { exchangeshop_base_sys } from '../../common/shops/exchangeshop_base_sys';

const COINS = 1002982;

/** Scrolls for the coins of enlightenment. */
export class enlightenment_up_pop extends exchangeshop_base_sys {
  lbTips!: Label;
  override _selectType = 35;

  override initWidget(): void {
    this.followBag(() => this.showCoins());
    this.showCoins();
  }

  private showCoins(): void {
    this.lbTips.string = i18n(COINS, kivra.DataMgr.getDataInst('Bag').getItemCount(ITEM.insightCoin));
  }
}

register(enlightenment_up_pop);
