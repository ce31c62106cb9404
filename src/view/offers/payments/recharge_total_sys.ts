/*
 * Shows rewards for sums reached, as a track of chests and as a list of rows. _initData is the
 * single way to redraw: time, paid sum, track, then list. Both parts come from the same rules and
 * the same stored record, but the track keeps the order of the rules while the list moves claimed
 * rows to the end. The entries field remembers that second order, so that a chosen chest can find
 * its row.
 */
import { ACTIVITY } from '../../../../content/names';
import { payments } from '../../../../content/rules/activities/payments';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { TAKEN, WAITING } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { type milestone_track, stepsReached } from '../../../kit/offers/milestone_track';
import { REWARD_STATES } from '../../../kit/offers/reward_row';
import { money, payment_view } from './payment_view';
import type { RechargeReward, recharge_one_unit } from './recharge_one_unit';

const TEXTS = { paid: 1001338, title: 1001340, missing: 1001344 };
/** Plain wood comes first. */
const CHESTS = [undefined, 'bronze', 'silver', 'gold', 'jade', 'qilin'] as const;

/** Rewards for sums that are reached while the activity runs. */
export class recharge_total_sys extends payment_view {
  override ActId = ACTIVITY.totalOfDay;
  track!: milestone_track;
  svRewards!: ScrollView<recharge_one_unit>;
  /**
   * The rows in the order last handed to the list; didChooseStep searches them, so both must
   * change together.
   */
  private entries: RechargeReward[] = [];

  override initWidget(): void {
    this._initEvent();
    this._initData();
  }

  _initEvent(): void {
    this.followState(() => this._initData(), 'MsgDailyRechargeInfoUpdate', 'MsgDailyRechargeUpdate', 'UpdateActData');
  }

  _initData(): void {
    this.showTime();
    // Number drops the zeros that money pads with: "6.00" is shown as 6.
    this.txtPaid.string = i18n(TEXTS.paid, Number(money(this.paid)));
    this.showMilestones();
    this._initList();
  }

  /**
   * May be undefined before the server has told of this activity; paid then gives 0 and
   * _getRecData gives WAITING.
   */
  private get record() {
    return kivra.NewStore.getData('dRechargeUpInfo')[this.ActId];
  }

  private get sums() {
    return this.rulesOf(payments.ofDay);
  }

  protected get paid(): number {
    return this.record?.recharge ?? 0;
  }

  /** The state of a reward; places count from 1. */
  _getRecData(pos: number): number {
    return this.record?.awdStatus?.[pos - 1] ?? WAITING;
  }

  _initList(): void {
    // The price serves as the key by which didChooseStep finds a row. No sureBack is given, so
    // recharge_one_unit keeps its buy button hidden. With 38 paid, the row for 68 says that 30 is
    // missing.
    const rows = this.sums.map(({ yuan, reward = [] }, place) => ({
      reward,
      price: yuan,
      topStr: i18n(TEXTS.title, yuan),
      status: this._getRecData(place + 1),
      txtBtn: i18n(TEXTS.missing, money(yuan - this.paid)),
      // The place is fixed here, before the rows are reordered, so the server is asked for the
      // reward by its place in the rules.
      getBack: () => this.didClickGet(place + 1),
    }));
    // The way to the shop stays while at least one sum is still to be reached.
    this.btnRecharge.active = rows.some(({ status }) => status === WAITING);
    // Two filters keep the order of the rules within both groups: states [2, 1, 0, 0] put the rows
    // in the order 2, 3, 4, 1.
    this.entries = [...rows.filter(({ status }) => status !== TAKEN), ...rows.filter(({ status }) => status === TAKEN)];
    this.svRewards.showItem(this.entries);
  }

  /** A chest leads to its reward. */
  didChooseStep(place: number): void {
    const { yuan } = this.sums[place];
    // The place of a chest is not the place of its row: with the first of four claimed, chest 0
    // leads to index 3. The sums must differ, as the first match wins.
    this.svRewards.setIndex(this.entries.findIndex(({ price }) => price === yuan));
  }

  private showMilestones(): void {
    const targets = this.sums.map(({ yuan }) => yuan);
    // The six kinds of chest repeat, so a seventh step would start again with the plain one.
    const steps = targets.map((target, place) => ({
      text: `${target}元`,
      state: REWARD_STATES[this._getRecData(place + 1)],
      chest: CHESTS[place % CHESTS.length],
    }));
    this.track.setSteps(steps, stepsReached(targets, this.paid));
  }

  /**
   * Takes a place counted from 1, unlike didChooseStep, which counts from 0.
   */
  didClickGet(pos: number): void {
    this.inTime(() => kivra.Net.request(Proto_MAP.Activity.MsgGetSumRechargeAwdReq, { pos }));
  }
}

register(recharge_total_sys);
