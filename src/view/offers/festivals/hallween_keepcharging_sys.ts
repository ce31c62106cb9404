/*
 * Lists the packs on sale in a festival. For each rule it joins the count already bought from the
 * RecBuy store, the price of its payment and the end of the activity into one ChosenPack, which
 * its row draws and sells. It draws at once from what the store holds, and again when purchases or
 * the activity change.
 */
import { ACTIVITY } from '../../../../content/names';
import { festival } from '../../../../content/rules/activities/festivals';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { getPriceAtPayId } from '../../../helpers/things/prices';
import { rulesOf } from '../../../mgrs/data/active/rules';
import { view_base } from '../../view_base';
import type { ActivityPageData } from '../activities/common_actlist_base';
import type { hallween_keepcharging_unit } from './hallween_keepcharging_unit';
import { type ChosenPack, choicesOf } from './packs';

const { festivalPacks: actId } = ACTIVITY;

/** Packs for yuan, of which the player chooses a part. */
export class hallween_keepcharging_sys extends view_base {
  svPacks!: ScrollView<hallween_keepcharging_unit>;
  private look = 0;

  override initData({ showType = 0 }: Partial<ActivityPageData> = {}): void {
    this.look = showType;
  }

  override initWidget(): void {
    this.followState(() => this.showPacks(), 'MsgRecLimitBuyInfoRsp', 'UpdateActData');
    kivra.Net.request(Proto_MAP.Activity.MsgRecLimitBuyInfoReq);
    this.showPacks();
  }

  private showPacks(): void {
    const active = kivra.DataMgr.getDataInst('Active');
    const { list = [] } = kivra.NewStore.getData('RecBuy');
    const endTime = active.getActivityOpenTimeEnded(actId);
    const packs = rulesOf(actId, festival.pack).map((rule, place): ChosenPack => {
      // Only the first fixed reward is taken; without any, the row's fixed cell gets undefined.
      const { limit, recharge: rechargeId, reward: [fixed] = [] } = rule;
      // The server counts packs from 1 and the rules from 0, so the rule at place 0 looks for pos
      // 1. A pack without an entry counts as bought 0 times.
      const { count = 0 } = list.find(({ pos }) => pos === place + 1) ?? {};
      const sale = { limit, count, rechargeId, money: getPriceAtPayId(rechargeId), endTime };
      return { ...sale, chooseItem: choicesOf(rule), reward: fixed, showType: this.look };
    });
    this.svPacks.showItem(packs);
  }
}

register(hallween_keepcharging_sys);
