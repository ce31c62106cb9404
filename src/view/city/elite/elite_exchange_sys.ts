import { ITEM } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { minToMaxSort } from '../../../helpers/things/sorting';
import type { tab_bar } from '../../../kit/tab_bar';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { elite_exchange_unit, Swap } from './elite_exchange_unit';

const OWNED = 1002300;

/** Spare heroes are given for vouchers, or with these for goods. */
export class elite_exchange_sys extends view_base {
  tabs!: tab_bar;
  txtItem!: Label;
  vexaScoll!: ScrollView<elite_exchange_unit>;
  ndEmpty!: Node;

  override initWidget(): void {
    this.followBag(() => this.showVouchers());
    this.addStateLister(({ list = [] }) => kivra.ViewMgr.showRewardGet(list), 'MsgCardExchangeRsp');
    this.addStateLister(() => this._setShowItem(), 'MsgUpdateCardBagRsp');
    this.showVouchers();
    this.tabs.choose(0);
  }

  private showVouchers(): void {
    this.txtItem.string = i18n(OWNED, kivra.DataMgr.getDataInst('Bag').getItemCount(ITEM.heroVoucher));
  }

  /** All that were never raised, the least first. */
  _setShowItem(): void {
    const type = this.tabs.index + 1;
    const heroes = kivra.DataMgr.getDataInst('Card').getNoUpCardById();
    const swaps = heroes.flatMap(({ uid, id, lv, star, rank, study, awaken }): Swap[] => {
      const { use, get, useitem, getitem, quality = 0 } = Config('card')?.[id] ?? {};
      const [price, gain] = type === 1 ? [use, get] : [useitem, getitem];
      if (lv !== 1 || star || rank || study || awaken || !price || !gain) return [];
      return [
        { uid, id, lv, type, quality, cost: getItemDataAtStr(price, false), gain: getItemDataAtStr(gain, false) },
      ];
    });
    this.ndEmpty.active = !swaps.length;
    this.vexaScoll.showItem(swaps.sort(minToMaxSort('quality')));
  }
}

register(elite_exchange_sys);
