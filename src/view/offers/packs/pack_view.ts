import type { ScrollView } from '../../../core/list/scroll_view';
import type { Label } from '../../../engine';
import { TAKEN } from '../../../global/rewards';
import { offer_view } from '../offer_view';
import type { RechargeReward, recharge_one_unit } from '../payments/recharge_one_unit';

/** Packs that are paid with real money, and then claimed. */
export abstract class pack_view extends offer_view {
  svPacks!: ScrollView<recharge_one_unit>;
  lbHint!: Label;

  /** Those that are claimed come last. */
  protected showPacks(packs: readonly RechargeReward[]): void {
    this.svPacks.showItem(
      packs.toSorted((one, other) => Number(one.status === TAKEN) - Number(other.status === TAKEN)),
    );
  }

  protected buy(recId: number): void {
    this.inTime(() => kivra.SdkMgr.requestRecharge(recId));
  }
}
