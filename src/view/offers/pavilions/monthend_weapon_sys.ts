/*
 * Runs the page of one pavilion, which is chosen by the button that opened it. The name of the
 * pavilion picks its rules, its stored draw state and its messages, so one class serves them all.
 * Messages redraw the part they concern: pool, prices or milestones. A draw goes out as a request,
 * and its answer comes back through the draw info message, which updates the progress and then
 * presents the prizes, after a flight unless that is skipped. Taps pass through inTime, which
 * holds them back during a flight; the skip box looks at the flight itself.
 */
import type { Activity } from '../../../../content/made/messages';
import { CURRENCY } from '../../../../content/names';
import { pavilion as rules } from '../../../../content/rules/activities/pavilions';
import { PAVILIONS, type PavilionName } from '../../../../content/rules/pavilions';
import { type Node, type RichText, register, type Sprite } from '../../../engine';
import { READY } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { addRtColor } from '../../../helpers/texts/markup';
import { getItemDataAtStr, thingText } from '../../../helpers/things/rewards';
import type { check_box } from '../../../kit/controls/check_box';
import type { draw_buttons } from '../../../kit/draws/draw_buttons';
import type { progress_bar } from '../../../kit/progress_bar';
import { SHORT } from '../../../kit/text';
import { Config } from '../../../tables/config';
import type { ActivityPageData } from '../activities/common_actlist_base';
import { draw_view, showPrizes } from '../draws/draw_view';
import type { rocking_chest } from '../draws/rocking_chest';
import type { PoolPrize } from './monthend_weapon_unit';
import type { prize_clouds } from './prize_clouds';

/**
 * Ids of texts, given to i18n or tell.
 */
const TEXTS = { drawn: 1002822, draw: 1002823, sure: 1002835, tooPoor: 1001074 };

/** What stands in the middle of each, on which of the two hills. */
const SHOWN: Record<PavilionName, { hill: number; picture?: string; size?: number; y?: number }> = {
  Weapon: { hill: 1, picture: 'upright/green-dragon', size: 330, y: 74 },
  Mount: { hill: 2, picture: 'large/red-hare', size: 330, y: 66 },
  Jewely: { hill: 1, picture: 'large/plan-eight', size: 228, y: 48 },
  Cloth: { hill: 2, picture: 'large/jade-seal', size: 228, y: 48 },
  Card: { hill: 1 },
  Equip: { hill: 2, picture: 'large/armour-6', size: 228, y: 50 },
};
/**
 * The ranking button is hidden in the other pavilions.
 */
const RANKED: PavilionName[] = ['Mount', 'Cloth', 'Equip'];

/** Pavilions whose draws are shown at once, for as long as the client runs. */
const skipped = new Set<number>();

type DrawState = Activity.MsgWeaponDrawInfoRsp;

/** A pavilion of the treasury at the month's end: prizes on clouds around a showpiece. */
export class monthend_weapon_sys extends draw_view {
  spHill!: Sprite;
  spShown!: Sprite;
  ndHero!: Node;
  clouds!: prize_clouds;
  ndRanking!: Node;
  ndGifts!: Node;
  chest!: rocking_chest;
  bar!: progress_bar;
  rtSure!: RichText;
  skip!: check_box;
  buttons!: draw_buttons;
  /**
   * Weapon stands until initData finds a pavilion by its button, and it remains if no button fits.
   */
  override ActId: number = PAVILIONS.Weapon.actId;
  private pavilion: PavilionName = 'Weapon';
  private pool: PoolPrize[] = [];

  /**
   * Must run before initWidget, which uses the pavilion and its ActId for texts, listeners and
   * prices.
   */
  override initData({ btnId }: ActivityPageData): void {
    const names = Object.keys(PAVILIONS) as PavilionName[];
    this.pavilion = names.find(name => PAVILIONS[name].button === btnId) ?? this.pavilion;
    this.ActId = PAVILIONS[this.pavilion].actId;
  }

  override initWidget(): void {
    const { pavilion, ActId } = this;
    this.time?.countTo(this.active.getActivityOpenTimeEnded(ActId));
    this.showScene();
    this.ndRanking.active = RANKED.includes(pavilion);
    this.skip.isOn = skipped.has(ActId);
    this.followState(() => this.showPool(), 'UpdateActData');
    this.followState(() => this.showPrices(), 'MsgBagDataRsp', 'MsgMapBagItemDataUpdate');
    this.followState(() => this.showMilestones(), 'MsgRankRewardRsp', 'MsgGetRankRewardRsp');
    // The name of the message depends on the pavilion, so the answers of another pavilion do not
    // reach this view.
    this.addStateLister(state => this.hear(state), `Msg${pavilion}DrawInfoRsp`);
    this.showPool();
    this.showPrices();
    this.showMilestones();
  }

  /**
   * Partial, because fields may be absent; readers fall back to 0.
   */
  private get state(): Partial<DrawState> {
    return kivra.NewStore.getData(`${this.pavilion}Draw`);
  }

  /** Of one draw, or of ten. */
  private rowFor(times: number) {
    return Object.values(Config('treasure') ?? {}).find(row => row.activity === this.ActId && row.times === times);
  }

  /**
   * In gold, from the first thing that the row consumes; 0 if there is no such row.
   */
  private priceOf(times: number): number {
    return getItemDataAtStr(this.rowFor(times)?.consume, false)[0]?.count ?? 0;
  }

  private get tickets(): number {
    return kivra.DataMgr.getDataInst('Bag').getItemCount(PAVILIONS[this.pavilion].ticket);
  }

  private showScene(): void {
    const { hill, picture, size = 0, y = 0 } = SHOWN[this.pavilion];
    this.autoSetSprite(this.spHill, `art/scene/draw-hill-${hill}`);
    this.ndHero.active = !picture;
    this.spShown.node.active = !!picture;
    // The rest sizes and places the picture, which the hero does not need.
    if (!picture) return;
    this.spShown.node.setSize(size, size);
    this.spShown.node.y = y;
    this.autoSetSprite(this.spShown, `art/${picture}`);
  }

  /**
   * Joins the prize rules with their rows in the pool table. Rules whose row is not in the table
   * drop out, as do rows of another pavilion's pool. The whole pool is kept for the popup of
   * rates, whereas only prizes with a show number lie on clouds, in the order of that number.
   */
  private showPool(): void {
    this.pool = this.rulesOf(rules.prize)
      .flatMap(({ row, reward }) => {
        const prize = Config('treasurepool')?.[row];
        return prize ? { ...prize, newReward: getItemDataAtStr(reward, false) } : [];
      })
      .filter(({ type }) => type === PAVILIONS[this.pavilion].pool)
      .sort((a, b) => (a.show ?? 0) - (b.show ?? 0));
    this.ndGifts.active = this.rulesOf(rules.gift).length > 0;
    this.clouds.setPrizes(this.pool.filter(({ show }) => show));
  }

  /**
   * As long as one ticket is left, both buttons ask for tickets, and the second offers no more
   * draws than there are tickets. With 3 tickets it costs 3 and reads as 3 draws; with none, it
   * costs the gold of the row for ten.
   */
  private showPrices(): void {
    const { ticket } = PAVILIONS[this.pavilion];
    const { tickets } = this;
    const price = (times: number) =>
      tickets
        ? thingText({ id: ticket, count: Math.min(times, tickets) })
        : { id: CURRENCY.gold, count: this.priceOf(times) };
    this.buttons.setPrices(price(1), price(10));
    this.buttons.setTexts(i18n(TEXTS.draw, 1), i18n(TEXTS.draw, tickets ? Math.min(10, tickets) : 10));
  }

  private get milestones(): readonly Activity.KeyState[] {
    return kivra.NewStore.getData('firRewardInfo')[this.ActId] ?? [];
  }

  private showMilestones(): void {
    this.chest.setReady(this.milestones.some(({ state }) => state === READY));
    this.showProgress();
  }

  private showProgress(): void {
    const { count = 0, times = 0 } = this.state;
    const keys = this.milestones.map(({ key = 0 }) => key);
    // The first goal above the count, which relies on goals in ascending order. With goals 10 and
    // 30, a count of 7 gives 7/10 and a count of 10 gives 10/30. Past the last goal the bar stays
    // with that one, and without goals it is empty.
    const next = keys.find(key => key > count) ?? keys[keys.length - 1];
    this.bar.setProgress(next ? count / next : 0, next ? `${i18n(TEXTS.drawn)}${count}/${next}` : '');
    const { limitid = 1 } = this.rowFor(1) ?? {};
    // Draws left in the current round of limitid. With a limitid of 60, 23 draws leave 37, and the
    // 60th starts again at 60, so it never reads 0.
    this.rtSure.string = i18n(TEXTS.sure, addRtColor(String(limitid - (times % limitid)), SHORT));
  }

  /** Rewards belong to the gifts while these are open. */
  private hear({ rewardList = [] }: DrawState): void {
    // Comes before the early return, since a message without rewards can still change the counts.
    this.showProgress();
    if (!rewardList.length || kivra.ViewMgr.isUIShow('monthend_weabuy_sys')) return;
    // Only the telling waits for the flight; the progress is already up to date.
    if (this.skip.isOn) showPrizes(rewardList);
    else this.clouds.fly(() => showPrizes(rewardList));
  }

  /** Nothing else begins while prizes fly, or once all is over. */
  protected override inTime(act: () => void): void {
    if (!this.clouds.areFlying) super.inTime(act);
  }

  didClickDraw(times: number): void {
    this.inTime(() => {
      // Read at the tap, so that it counts what the bag holds now.
      const gold = kivra.DataMgr.getDataInst('Bag').getItemCount(CURRENCY.gold);
      // The row is that of the button, even when tickets cover less: with 3 tickets the second
      // button still sends the id of the row for ten.
      const id = this.rowFor(times)?.id;
      // A single ticket is enough to pass, whatever the gold.
      if (!this.tickets && gold < this.priceOf(times)) tell(TEXTS.tooPoor);
      else kivra.Net.request(Proto_MAP.Activity[`Msg${this.pavilion}DrawReq`], { id });
    });
  }

  didClickSkip(on: boolean): void {
    // A change during a flight is undone and not remembered.
    if (this.clouds.areFlying) this.skip.isOn = !on;
    else if (on) skipped.add(this.ActId);
    else skipped.delete(this.ActId);
  }

  didClickRate(): void {
    // Hands over the list itself, not a copy, so the popup must not reorder it.
    this.inTime(() => kivra.ViewMgr.showUI('monthend_wearate_sys', null, 0, { poolList: this.pool }));
  }

  didClickRanking(): void {
    const btnId = PAVILIONS[this.pavilion].button;
    this.inTime(() => kivra.ViewMgr.showUI('monthend_consume_sys', null, 0, { btnId, showBg: true }));
  }

  didClickShop(): void {
    const { shop: mallType } = PAVILIONS[this.pavilion];
    const { count = 0 } = this.state;
    this.inTime(() => kivra.ViewMgr.showUI('monthend_weashop_sys', null, 0, { mallType, count }));
  }

  didClickGifts(): void {
    // Keyed by recharge id, by which the popup finds the rule for each pack in the draw state.
    const actData = Object.fromEntries(
      this.rulesOf(rules.gift).map(({ recharge, limit: count, reward }) => [
        recharge,
        { reward: getItemDataAtStr(reward, false), count },
      ]),
    );
    this.inTime(() => kivra.ViewMgr.showUI('monthend_weabuy_sys', null, 0, { args: this.pavilion, actData }));
  }

  didClickChest(): void {
    // The count is taken at the tap and stays fixed in the popup, whereas the states of the
    // rewards are followed there.
    const { ActId: actId, state } = this;
    const taskRwd = Object.fromEntries(
      this.rulesOf(rules.milestone).map(({ goal, reward }) => [goal, getItemDataAtStr(reward, false)]),
    );
    const data = { actId, taskRwd, count: state.count ?? 0 };
    this.inTime(() => kivra.ViewMgr.showUI('monthend_weareward_sys', null, 0, data));
  }
}

register(monthend_weapon_sys);
