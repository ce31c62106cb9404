import { SETTING } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, type RichText, register, type Sprite } from '../../../engine';
import type { entity_static_player } from '../../../entities/entity_static_player';
import { READY, TAKEN } from '../../../global/rewards';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import type { item_row } from '../../../kit/things/item_row';
import { rowWith } from '../../../tables/row_with';
import { setting } from '../../../tables/setting';
import type { recharge_btn_unit } from '../recharge/recharge_btn_unit';
import type { first_btn_unit } from './first_btn_unit';
import { first_pay_offer } from './first_pay_offer';

const DAYS = 3;
/** Keys of the red points of the tiers. */
const BADGES = 104_300;
const WHOLE = 100;

/** Three sums to be paid, each with rewards on three days. */
export class first_pay2_sys extends first_pay_offer {
  vwTier!: ScrollView<first_btn_unit>;
  vwDay!: ScrollView<recharge_btn_unit>;
  /** Mark the days of the tier on which something waits. */
  ndShine!: Node[];
  rtPrice!: RichText;
  txtText!: Label;
  txtDescribe!: Label;
  txtName!: Label;
  txtDes!: Label;
  ndHero!: Node;
  figure!: entity_static_player;
  spPic!: Sprite;
  rewards!: item_row;
  lbNote!: Label;
  private tier = 0;
  private day = 0;

  override initWidget(): void {
    this.addStateLister(({ result }) => {
      this.showState();
      if (result && !this.day) this.celebrate(this.rule?.reward?.[0].id);
    }, 'MsgGetNewRechargeRwdRsp');
    this.addStateLister(() => this.showState(), 'MsgNewRechargeInfoRsp');
    this.showTiers();
  }

  /** The sums, in the order in which they first appear. */
  private get prices(): number[] {
    return [...new Set(this.rules.map(({ yuan }) => yuan))];
  }

  private get rule() {
    const price = this.prices[this.tier];
    return this.rules.find(({ day, yuan }) => day === this.day + 1 && yuan === price);
  }

  private stateOf(tier: number, day: number): number {
    return this.info?.status?.[tier * DAYS + day] ?? 0;
  }

  /** Where something waits, or else where something is still to be earned. */
  private get firstTier(): number {
    const states = this.info?.status ?? [];
    const ready = states.indexOf(READY);
    return Math.floor(Math.max(0, ready >= 0 ? ready : states.findIndex(state => state !== TAKEN)) / DAYS);
  }

  // ---- tabs

  private showTiers(): void {
    const { prices, firstTier } = this;
    const names = setting(SETTING.giftTiers, []);
    const tabs = prices.map((btnPrice, tier) => ({
      name: names[tier],
      btnPrice,
      btnId: BADGES + tier,
      clickNow: tier === firstTier,
      clickBack: () => this.chooseTier(tier),
    }));
    this.vwTier.showItem(tabs);
  }

  private chooseTier(tier: number): void {
    this.tier = tier;
    const days = setting(SETTING.giftDays, []);
    const first = Math.max(
      0,
      days.findIndex((_name, day) => this.stateOf(tier, day) === READY),
    );
    this.vwDay.showItem(
      days.map((name, day) => ({ name, clickNow: day === first, clickBack: () => this.chooseDay(day) })),
    );
  }

  private chooseDay(day: number): void {
    this.day = day;
    this.showOffer();
    this.showState();
  }

  // ---- what it shows

  private showOffer(): void {
    const price = this.prices[this.tier];
    const {
      text = '',
      describe = '',
      des = '',
      image,
      pic,
      scale = WHOLE,
      pos = 0,
    } = rowWith('firstrecharge', { day: this.day + 1, price }) ?? {};
    this.rtPrice.string = `${price}<size=64>元</size>`;
    this.txtText.string = text;
    this.txtDescribe.string = describe;
    this.txtDes.string = des;
    this.ndHero.scale = scale / WHOLE;
    this.figure.node.active = !!image;
    if (image) this.figure.setRoleImage(image, null, true);
    this.spPic.node.active = !!pic;
    this.spPic.node.x = pos;
    if (pic) this.autoSetSprite(this.spPic, `art/firstrecharge/${pic}`);
    const reward = this.rule?.reward ?? [];
    this.rewards.setItems(reward);
    if (reward[0]) setTxtItemColor(this.txtName, reward[0]);
  }

  private showState(): void {
    const { tier, day } = this;
    const { recharge = 0 } = this.info ?? {};
    const state = this.stateOf(tier, day);
    const isPaid = recharge >= this.prices[tier];
    for (const [each, mark] of this.ndShine.entries()) mark.active = this.stateOf(tier, each) === READY;
    this.showControls(state, !isPaid);
    this.lbNote.node.active = isPaid && !state;
  }

  didClickGet(): void {
    this.claim(this.tier * DAYS + this.day + 1);
  }
}

register(first_pay2_sys);
