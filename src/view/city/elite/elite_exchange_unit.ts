import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setLevelColor, setTxtItemColor } from '../../../helpers/texts/colors';
import { canAfford, itemEnough } from '../../../helpers/things/prices';
import { type RewardEntry, thingText } from '../../../helpers/things/rewards';
import { ENOUGH, SHORT } from '../../../kit/text';
import type { item_cell } from '../../../kit/things/item_cell';
import { Config } from '../../../tables/config';

/** A hero who can be given for something, together with a price. */
export interface Swap {
  uid: number;
  id: number;
  lv: number;
  /** Number of the tab. */
  type: number;
  quality: number;
  cost: RewardEntry<number>[];
  gain: RewardEntry<number>[];
}

const SURE = 1002307;

const nameOf = (id: number) => Config('item')?.[id]?.name ?? '';

export class elite_exchange_unit extends BaseComponent {
  hero!: item_cell;
  txtName!: Label;
  txtLevel!: Label;
  gain!: item_cell;
  txtCost!: Label;
  private swap!: Swap;

  override onLoad(): void {
    this.followBag(() => this.showCost());
  }

  initData(_index: number, swap: Swap): void {
    this.swap = swap;
    this.hero.setItem({ id: swap.id });
    setTxtItemColor(this.txtName, { id: swap.id });
    setLevelColor(swap.lv, this.txtLevel);
    this.gain.setItem(swap.gain[0]);
    this.showCost();
  }

  private showCost(): void {
    const [cost] = this.swap.cost;
    this.txtCost.string = thingText(cost);
    this.txtCost.node.color = itemEnough(cost) ? ENOUGH : SHORT;
  }

  didClickItem(): void {
    const { uid, id, type, cost, gain } = this.swap;
    if (!canAfford(cost)) return;
    kivra.ViewMgr.showAlert({
      describe: i18n(SURE, nameOf(id), thingText(cost[0]), thingText(gain[0])),
      sureCallback: () => kivra.Net.request(Proto_MAP.Activity.MsgCardExchangeReq, { uid, type }),
    });
  }
}

register(elite_exchange_unit);
