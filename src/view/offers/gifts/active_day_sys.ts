import { ACTIVITY } from '../../../../content/names';
import { gifts } from '../../../../content/rules/activities/gifts';
import { type Label, type Node, type RichText, register, type Sprite } from '../../../engine';
import { READY, TAKEN, WAITING } from '../../../global/rewards';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { getPriceAtPayId } from '../../../helpers/things/prices';
import { isEndAct } from '../../../helpers/ways/gates';
import type { countdown } from '../../../kit/controls/countdown';
import { drawEach } from '../../../kit/copies';
import type { price_button } from '../../../kit/offers/price_button';
import type { item_row } from '../../../kit/things/item_row';
import { rulesOf } from '../../../mgrs/data/active/rules';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import { page_dot } from './page_dot';

const LEFT_TODAY = 1001879;

/** By activity. */
const MODES = {
  [ACTIVITY.dailyGift]: {
    title: 1002724,
    slice: 'ActDay',
    news: 'MsgDailyGiftInfoRsp',
    reply: 'MsgDailyGiftRwdRsp',
    request: 'MsgDailyGiftRwdReq',
  },
  [ACTIVITY.treasureGift]: {
    title: 1002790,
    slice: 'Treasure',
    news: 'MsgTreasureGiftInfoRsp',
    reply: 'MsgTreasureGiftRwdRsp',
    request: 'MsgTreasureGiftRwdReq',
  },
} as const;
type Activity = keyof typeof MODES;

/** Packs that are sold for real money so many times a day, one beside the other. */
export class active_day_sys extends view_base {
  lbTitle!: Label;
  spPack!: Sprite;
  txtName!: Label;
  time!: countdown;
  rtPrice!: RichText;
  rewards!: item_row;
  lbLeft!: Label;
  lbCount!: Label;
  ndBuy!: Node;
  price!: price_button;
  btnGet!: Node;
  ndGot!: Node;
  ndArrows!: Node;
  btnBack!: Node;
  btnOn!: Node;
  ndDot!: Node;
  private actId: Activity = ACTIVITY.dailyGift;
  private page = 0;

  override initData({ btnId }: { btnId: number }): void {
    this.actId = Config('buttonsort')?.[btnId]?.activityId?.[0] as Activity;
  }

  override initWidget(): void {
    const { news, reply, title } = this.mode;
    this.addStateLister(() => this.showState(), news);
    this.addStateLister(({ rewardList = [] }) => {
      kivra.ViewMgr.showRewardGet(rewardList);
      this.showState();
    }, reply);
    this.addStateLister(() => this.showPack(), 'UpdateActData');
    this.lbTitle.string = i18n(title);
    this.lbLeft.string = i18n(LEFT_TODAY);
    this.time.countTo(this.active.getActivityOpenTimeEnded(this.actId));
    this.showPack();
  }

  private get mode() {
    return MODES[this.actId];
  }

  private get active() {
    return kivra.DataMgr.getDataInst('Active');
  }

  private get packs() {
    return rulesOf(this.actId, gifts.pack);
  }

  private showPack(): void {
    const { packs, page } = this;
    this.ndArrows.active = packs.length > 1;
    this.btnBack.active = page > 0;
    this.btnOn.active = page < packs.length - 1;
    drawEach(this.ndDot, page_dot, packs, (dot, _pack, place) => dot.setChosen(place === page));
    const pack = packs[page];
    if (!pack) return;
    const { recharge, picture, title, reward = [] } = pack;
    const price = getPriceAtPayId(recharge);
    this.autoSetSprite(this.spPack, `uibg/${picture}`, undefined, true);
    this.txtName.string = i18n(title || this.mode.title);
    this.rtPrice.string = `${price}<size=76>元</size>`;
    this.price.setMoney(price);
    this.rewards.setItems(reward);
    this.showState();
  }

  private showState(): void {
    const { recharge, limit = 0 } = this.packs[this.page] ?? {};
    const { status = WAITING, count = 0 } =
      dataOf(kivra.NewStore.getData(this.mode.slice).awdStatus, 'recharge', recharge) ?? {};
    this.lbCount.string = `${limit - count}/${limit}`;
    this.ndBuy.active = status === WAITING;
    this.btnGet.active = status === READY;
    this.ndGot.active = status === TAKEN;
  }

  private turn(step: number): void {
    this.page = Math.min(Math.max(this.page + step, 0), this.packs.length - 1);
    this.showPack();
  }

  didClickBack(): void {
    this.turn(-1);
  }

  didClickOn(): void {
    this.turn(1);
  }

  didClickBuy(): void {
    if (!isEndAct(this.actId)) kivra.SdkMgr.requestRecharge(this.packs[this.page].recharge);
  }

  didClickGet(): void {
    if (!isEndAct(this.actId)) kivra.Net.request(Proto_MAP.Activity[this.mode.request], { key: this.page + 1 });
  }
}

register(active_day_sys);
