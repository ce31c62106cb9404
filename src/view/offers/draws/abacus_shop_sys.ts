import { ACTIVITY } from '../../../../content/names';
import { type Label, register } from '../../../engine';
import { GOLD } from '../../../global/currency';
import { i18n } from '../../../helpers/i18n';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import type { countdown } from '../../../kit/controls/countdown';
import { exchangeshop_base_sys } from '../../common/shops/exchangeshop_base_sys';

const [OVER] = [1001358];

/** Sells for gold what the luck of draws has opened. */
export class abacus_shop_sys extends exchangeshop_base_sys {
  lbOwned!: Label;
  time!: countdown;
  override _selectType = 27;
  override _actId = ACTIVITY.abacus;

  override initData({ oneLuck }: { oneLuck: number }): void {
    this._drawWorth = oneLuck;
  }

  protected override _initView(): void {
    this.time.countTo(kivra.DataMgr.getDataInst('Active').getActivityOpenTimeEnded(this._actId), () => {
      this.time.lbTime.string = i18n(OVER);
    });
    this.followBag(() => this.showOwned());
    this.showOwned();
    this._showShopTank();
  }

  override _showShopTank(): void {
    this._nowCount = kivra.NewStore.getData('ruyiluck').lucknum ?? 0;
    super._showShopTank();
  }

  private showOwned(): void {
    this.lbOwned.string = String(formatNumToBig(kivra.DataMgr.getDataInst('Bag').getItemCount(GOLD)));
  }
}

register(abacus_shop_sys);
