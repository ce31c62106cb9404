import { ACTIVITY, BUTTON } from '../../../../content/names';
import { flashSale as rules } from '../../../../content/rules/activities/flash_sale';
import { frameByName, type Label, type Node, type RichText, register, type Sprite } from '../../../engine';
import { READY, TAKEN, WAITING } from '../../../global/rewards';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getPriceAtPayId } from '../../../helpers/things/prices';
import type { countdown } from '../../../kit/controls/countdown';
import type { price_button } from '../../../kit/offers/price_button';
import { look } from '../../../kit/text';
import type { CellItem } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';
import { ruleOf, rulesOf } from '../../../mgrs/data/active/rules';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';

const TEXTS = { unit: 1002438, before: 1002439, buy: 1002437, left: 1002435, contents: 1002436 };
const [CLAIM, CLAIM_ALL, OVER] = [1001867, 1002440, 1001358];
const CHOSEN = 1.12;
const DIM = '#c9b6ec';

interface Tier {
  payId: number;
  before: number;
  reward: readonly CellItem[];
}

/** Three packs at three prices, or all of them together for less. */
export class act_quick_gift_sys extends view_base {
  ndLanterns!: Node[];
  spLanterns!: Sprite[];
  lbPrices!: Label[];
  /** Over the packs that can be claimed. */
  ndMarks!: Node[];
  spBox!: Sprite;
  rtPrice!: RichText;
  lbBefore!: Label;
  lbContents!: Label;
  rewards!: item_row;
  ndBuy!: Node;
  price!: price_button;
  ndClaim!: Node;
  lbClaim!: Label;
  ndGot!: Node;
  ndAll!: Node;
  ndBuyAll!: Node;
  priceAll!: price_button;
  ndClaimAll!: Node;
  lbClaimAll!: Label;
  ndAllGot!: Node;
  lbLeft!: Label;
  time!: countdown;
  private btnId: number = BUTTON.flashSale;
  private actId: number = ACTIVITY.flashSale;
  private tiers: Tier[] = [];
  private payAll = 0;
  private chosen = 0;

  /** Another function may sell in the same way. */
  override initData({ btnId = BUTTON.flashSale }: { btnId?: number } = {}): void {
    this.btnId = btnId;
  }

  override initWidget(): void {
    this.actId = Config('buttonsort')?.[this.btnId]?.activityId?.[0] ?? ACTIVITY.flashSale;
    this.lbContents.string = i18n(TEXTS.contents);
    this.lbClaim.string = i18n(CLAIM);
    this.lbClaimAll.string = i18n(CLAIM_ALL);
    this.addStateLister(() => this.showStates(), 'MsgActSeckillRwdInfoRsp');
    this.addStateLister(() => this.showRules(), 'UpdateActData');
    this.showRules();
  }

  private get active() {
    return kivra.DataMgr.getDataInst('Active');
  }

  private showRules(): void {
    this.tiers = rulesOf(this.actId, rules.pack).map(({ recharge: payId, before, reward = [] }) => ({
      payId,
      before,
      reward,
    }));
    this.payAll = ruleOf(this.actId, rules.all).recharge ?? 0;
    for (const [tier, label] of this.lbPrices.entries()) label.string = this.priceOf(tier) + i18n(TEXTS.unit);
    this.priceAll.setMoneyText(i18n(TEXTS.buy, getPriceAtPayId(this.payAll) || 0));
    this.lbLeft.string = i18n(TEXTS.left);
    this.time.countTo(this.active.getActivityShowTimeEnded(this.actId), () => {
      this.lbLeft.string = '';
      this.time.lbTime.string = i18n(OVER);
    });
    this.showStates();
  }

  private priceOf(tier: number): string {
    return getPriceAtPayId(this.tiers[tier]?.payId ?? 0) || '0';
  }

  private get states(): number[] {
    const { list } = kivra.NewStore.getData('ActQuickGift');
    return this.lbPrices.map((_, tier) => dataOf(list, 'pos', tier + 1)?.status ?? WAITING);
  }

  private areAll(state: number): boolean {
    return this.states.every(each => each === state);
  }

  private showStates(): void {
    const { onceStatus } = kivra.NewStore.getData('ActQuickGift');
    const [areReady, areTaken] = [this.areAll(READY), this.areAll(TAKEN)];
    for (const [tier, mark] of this.ndMarks.entries()) mark.active = this.states[tier] === READY;
    this.ndAll.active = !onceStatus && (areReady || areTaken || this.areAll(WAITING));
    this.ndBuyAll.active = !areReady && !areTaken;
    this.ndClaimAll.active = areReady;
    this.ndAllGot.active = areTaken;
    this.choose(this.chosen);
  }

  didClickTier(_event: unknown, tier: unknown): void {
    this.choose(Number(tier));
  }

  private choose(tier: number): void {
    this.chosen = tier;
    for (const [place, lantern] of this.ndLanterns.entries()) {
      const isChosen = place === tier;
      lantern.scale = isChosen ? CHOSEN : 1;
      this.spLanterns[place].spriteFrame = frameByName(isChosen ? 'deal-lantern' : 'deal-lantern-off');
      this.lbPrices[place].node.color = isChosen ? look.windowTitle.color : DIM;
    }
    const { before = 0, reward = [] } = this.tiers[tier] ?? {};
    const price = this.priceOf(tier);
    const state = this.states[tier];
    this.spBox.spriteFrame = frameByName(`deal-box-${tier + 1}`);
    this.rtPrice.string = `${price}<size=56>${i18n(TEXTS.unit)}</size>`;
    this.lbBefore.string = i18n(TEXTS.before, before);
    this.rewards.setItems(reward);
    this.price.setMoneyText(i18n(TEXTS.buy, price));
    this.ndBuy.active = state === WAITING;
    this.ndClaim.active = state === READY;
    this.ndGot.active = state === TAKEN;
  }

  onClickQuickGet(): void {
    if (this.isOver()) return;
    if (this.states[this.chosen] === READY) kivra.Net.request(...claimOf(this.chosen));
    else this.buy(this.tiers[this.chosen]?.payId);
  }

  onClickQuickGetAll(): void {
    if (this.isOver()) return;
    if (this.areAll(READY)) kivra.Net.requestList(this.states.map((_, tier) => claimOf(tier)));
    else this.buy(this.payAll);
  }

  private isOver(): boolean {
    if (this.active.isActivityShow(this.actId)) return false;
    tell(OVER);
    return true;
  }

  private buy(payId = 0): void {
    const ask = () => kivra.Net.request(Proto_MAP.Activity.MsgActSeckillRwdInfoReq);
    if (payId) kivra.SdkMgr.requestRecharge({ payId, succ: ask, fail: ask });
  }
}

const claimOf = (tier: number) => [Proto_MAP.Activity.MsgActSeckillRwdReq, { pos: tier + 1 }] as const;

register(act_quick_gift_sys);
