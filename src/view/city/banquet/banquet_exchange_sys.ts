import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { exchangeshop_base_sys } from '../../common/shops/exchangeshop_base_sys';

const PRESTIGE = 1002358;

/** What is to be had for the prestige of banquets. */
export class banquet_exchange_sys extends exchangeshop_base_sys {
  txtPres!: Label;
  override _selectType = 25;

  override initWidget(): void {
    this.showPrestige();
    this.followBag(() => this.showPrestige());
  }

  private showPrestige(): void {
    this.txtPres.string = i18n(PRESTIGE, kivra.NewStore.getData('roleInfo').roleData?.prestige ?? 0);
  }
}

register(banquet_exchange_sys);
