/*
 * Lists the weekly packs. The rules name the recharges, the `recharge` table holds what they bring
 * in each week, and the store tells the week and the state of each pack. The page is drawn at
 * once, then asks for news and is drawn again with the answer. Its countdown runs to `nextTime`
 * from the store, not to the end of the activity.
 */
import { ACTIVITY } from '../../../../content/names';
import { packs } from '../../../../content/rules/activities/packs';
import { register } from '../../../engine';
import { WAITING } from '../../../global/rewards';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { getPriceAtPayId } from '../../../helpers/things/prices';
import { getRewardItemData } from '../../../helpers/things/rewards';
import { Config } from '../../../tables/config';
import { pack_view } from './pack_view';

const TEXTS = { hint: 1001333, title: 1001334 };

/** Packs whose contents change every week. */
export class recharge_one_sys extends pack_view {
  override ActId = ACTIVITY.weekPacks;

  override initWidget(): void {
    this.lbHint.string = i18n(TEXTS.hint);
    this.followState(() => this.show(), 'MsgGetActWeekPaceInfoRsp', 'UpdateActData');
    this.show();
    kivra.Net.request(Proto_MAP.Activity.MsgGetActWeekPaceInfoReq);
  }

  private show(): void {
    const { list, weeks = 1, nextTime = 0 } = kivra.NewStore.getData('ActWeekGiftInfo');
    this.time?.countTo(nextTime);
    this.showPacks(
      this.rulesOf(packs.week).map(({ recharge: recId }) => {
        // Weeks count from 1, so week 3 takes `loopreward[2]`. A week beyond the end of the list
        // gets the contents of the first.
        const { loopreward = [] } = Config('recharge')?.[recId] ?? {};
        const price = getPriceAtPayId(recId);
        return {
          recId,
          price,
          topStr: i18n(TEXTS.title, price),
          reward: getRewardItemData(loopreward[weeks - 1] ?? loopreward[0]),
          status: dataOf(list, 'id', recId)?.status ?? WAITING,
          sureBack: () => this.buy(recId),
          getBack: () => this.inTime(() => kivra.Net.request(Proto_MAP.Activity.MsgWeekParcelRwdReq, { id: recId })),
        };
      }),
    );
  }
}

register(recharge_one_sys);
