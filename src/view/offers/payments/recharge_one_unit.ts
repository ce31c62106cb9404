import type { Activity } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { TAKEN, WAITING } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import type { price_button } from '../../../kit/offers/price_button';
import { REWARD_STATES, type reward_row } from '../../../kit/offers/reward_row';
import type { CellItem } from '../../../kit/things/item_cell';

export interface RechargeReward {
  topStr: string;
  reward: readonly CellItem[];
  /** 0 not earned or not bought, 1 to be claimed, 2 claimed. */
  status: number;
  /** In yuan, where it can be bought. */
  price?: number | string;
  sureBack?(): void;
  getBack(): void;
  /** Stands there in place of a button until it is earned. */
  txtBtn?: string;
  limitCount?: number;
  /** The limit holds for good, not for a day. */
  limitAll?: boolean;
  buyCount?: number;
  /** Of a pack that is sold for it: a row follows what the server tells of the packs of the week. */
  recId?: number;
}

/** More items than these become smaller, so that they leave air before the button. */
const ROOM = 4.85;
const BELOW_LIMIT = -16;
const TEXTS = { limit: 1001100, dailyLimit: 1001101 };

/** A reward for payments, or a pack that is sold for money. */
export class recharge_one_unit extends BaseComponent {
  row!: reward_row;
  btnBuy!: Node;
  buy!: price_button;
  lbLimit!: Label;
  protected entry!: RechargeReward;

  override onLoad(): void {
    super.onLoad();
    this._initEvent();
  }

  _initEvent(): void {
    this.addStateLister(message => this._initAwd(message), 'MsgWeekParcelUpdate');
  }

  _initAwd({ list = [] }: Activity.MsgWeekParcelUpdate): void {
    const own = list.find(({ id }) => id === this.entry?.recId);
    if (own) this._setStatus(own.status ?? WAITING);
  }

  initData(_index: number, entry: RechargeReward): void {
    this.entry = entry;
    this._initUnit();
  }

  _initUnit(): void {
    const { price, limitAll, buyCount = 0, limitCount, status } = this.entry;
    if (price !== undefined) this.buy.setMoney(price);
    this.lbLimit.string = `${i18n(limitAll ? TEXTS.limit : TEXTS.dailyLimit)}${buyCount}/${limitCount}`;
    this._setStatus(status);
  }

  _setStatus(status: number): void {
    const { topStr, reward, txtBtn, sureBack, limitCount } = this.entry;
    this.row.setReward({ title: topStr, items: reward, state: REWARD_STATES[status], note: txtBtn });
    this.row.items.node.scale = Math.min(1, ROOM / reward.length);
    this.btnBuy.active = status === WAITING && !!sureBack && !txtBtn;
    this.lbLimit.node.active = !!limitCount && status !== TAKEN;
    this.row.ndClaim.y = limitCount ? BELOW_LIMIT : 0;
  }

  didClickBtn(): void {
    this.entry.sureBack?.();
  }

  didClickGet(): void {
    this.entry.getBack();
  }
}

register(recharge_one_unit);
