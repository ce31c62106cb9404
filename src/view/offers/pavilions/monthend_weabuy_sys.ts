/*
 * Lists the packs of one pavilion and lets the player pay for them or claim them. The opener hands
 * over the pavilion's name and the rules of its packs, while status and bought count come from the
 * stored draw state of that pavilion. Both are joined by recharge id into rows for the scroll
 * view, and they are joined anew whenever a draw info message arrives.
 */
import type { Activity } from '../../../../content/made/messages';
import { PAVILIONS, type PavilionName } from '../../../../content/rules/pavilions';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getPriceAtPayId } from '../../../helpers/things/prices';
import { isEndAct } from '../../../helpers/ways/gates';
import type { CellItem } from '../../../kit/things/item_cell';
import { view_base } from '../../view_base';
import type { RechargeReward } from '../payments/recharge_one_unit';
import type { monthend_weareward_unit } from './monthend_weareward_unit';

const PACK = 1002827;

interface OpenData {
  args: PavilionName;
  /** By the rows of `recharge` that pay for them; `count` is how many can be bought. */
  actData: Record<string, { reward: readonly CellItem[]; count: number }>;
}

/** Sells tickets to draw with. */
export class monthend_weabuy_sys extends view_base {
  svGifts!: ScrollView<monthend_weareward_unit>;
  private openData!: OpenData;

  override initData(data: OpenData): void {
    this.openData = data;
  }

  override initWidget(): void {
    const { args: name } = this.openData;
    // Rewards that arrive while this popup is up are presented here, because the pavilion behind
    // it then keeps silent.
    this.addStateLister(state => this.hear(state), `Msg${name}DrawInfoRsp`);
    this.show();
  }

  private hear({ rewardList = [] }: Activity.MsgWeaponDrawInfoRsp): void {
    this.show();
    if (rewardList.length) kivra.ViewMgr.showRewardGet(rewardList);
  }

  private show(): void {
    const { list = [] } = kivra.NewStore.getData(`${this.openData.args}Draw`);
    this.svGifts.showItem(list.map(gift => this.entryOf(gift)));
  }

  private entryOf({ recharge: id = 0, status = 0, count: buyCount = 0 }: Activity.Gift): RechargeReward {
    const { args: name, actData } = this.openData;
    // A pack without a rule still gets a row, with no reward and a limit of 0.
    const { reward = [], count: limitCount = 0 } = actData[id] ?? {};
    const price = getPriceAtPayId(id) || 0;
    // The end of the activity is tested at the tap, not when the row is built, so a list left open
    // past the end sends nothing.
    const inTime = (act: () => void) => () => {
      if (!isEndAct(PAVILIONS[name].actId)) act();
    };
    return {
      topStr: i18n(PACK, price),
      reward,
      status,
      price,
      buyCount,
      limitCount,
      limitAll: true,
      sureBack: inTime(() => kivra.SdkMgr.requestRecharge(id)),
      getBack: inTime(() => kivra.Net.request(Proto_MAP.Activity[`MsgGet${name}recReq`], { id })),
    };
  }
}

register(monthend_weabuy_sys);
