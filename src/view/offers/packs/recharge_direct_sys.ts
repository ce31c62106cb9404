/*
 * Lists the packs of the day that are paid with real money. Each rule gives a recharge id, by
 * which the price and the state in the store are found, and the finished rows go to `showPacks`,
 * which puts the claimed ones last. Any followed change builds the whole list again. Buying and
 * claiming both pass through `inTime`, so they do nothing once the activity has ended.
 */
import { ACTIVITY } from '../../../../content/names';
import { packs } from '../../../../content/rules/activities/packs';
import { register } from '../../../engine';
import { WAITING } from '../../../global/rewards';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { getPriceAtPayId } from '../../../helpers/things/prices';
import { pack_view } from './pack_view';

const TEXTS = { hint: 1001336, title: 1001335 };

/** Packs of the day. */
export class recharge_direct_sys extends pack_view {
  override ActId = ACTIVITY.directPacks;

  override initWidget(): void {
    this.lbHint.string = i18n(TEXTS.hint);
    this.followState(() => this.show(), 'MsgActDirectBigRecRsp', 'UpdateActData');
    this.show();
  }

  private show(): void {
    const { list } = kivra.NewStore.getData('RechargeDirect');
    this.showTime();
    this.showPacks(
      this.rulesOf(packs.direct).map(({ recharge: recId, limit: limitCount, reward = [] }) => {
        const price = getPriceAtPayId(recId);
        // A pack that the store does not list counts as waiting, which also makes its `buyCount` 0
        // instead of 1.
        const status = dataOf(list, 'id', recId)?.status ?? WAITING;
        return {
          recId,
          price,
          topStr: i18n(TEXTS.title, price),
          reward,
          status,
          limitCount,
          buyCount: Number(status !== WAITING),
          sureBack: () => this.buy(recId),
          getBack: () => this.inTime(() => kivra.Net.request(Proto_MAP.Activity.MsgActDirectBigRwdReq, { id: recId })),
        };
      }),
    );
  }
}

register(recharge_direct_sys);
