/*
 * Shows one tower at a time and lets the player challenge for its seat. `job` says which tower it
 * is; a tab changes it through `choose`, which sets the texts and the best reward and hands over
 * to `showTower` and `showSeat`. Messages from the server lead into the same methods, and progress
 * is read anew from the store on each call. Floors are challenged from their own rows, the seat
 * from here.
 */
import { ACTIVITY } from '../../../../content/names';
import { SEAT, TOP_FLOOR } from '../../../../content/rules/tower';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { isEndAct } from '../../../helpers/ways/gates';
import type { countdown } from '../../../kit/controls/countdown';
import type { item_cell } from '../../../kit/things/item_cell';
import { lang } from '../../../tables/lang_cn';
import { rowWith } from '../../../tables/row_with';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';
import { view_base } from '../../view_base';
import type { mostrank_job_unit } from './mostrank_job_unit';
import type { mostrank_rank_unit } from './mostrank_rank_unit';
import { Chance, clearedOf, gainsOf, JOBS, ruleOf, showChance, victorOf } from './towers';

const TEXT = {
  cleared: 1002872,
  challenge: 1002870,
  sit: 1002886,
  tooLow: 1002877,
  own: 1002878,
  rules: 1002882,
  rulesTitle: 1001115,
};
/** Floors above the highest in sight when the player has cleared none. */
const ABOVE = 6;

/** The towers of the strongest: each is climbed by heroes of one job, and has a seat on its top. */
export class mostrank_rank_sys extends view_base {
  svJobs!: ScrollView<mostrank_job_unit>;
  svFloors!: ScrollView<mostrank_rank_unit>;
  ndHolder!: Node;
  spHolder!: Sprite;
  lbHolder!: Label;
  best!: item_cell;
  readonly buttons: Node[] = [];
  readonly lbButtons: Label[] = [];
  lbCleared!: Label;
  lbRule!: Label;
  time!: countdown;
  private job = JOBS[0];

  override initWidget(): void {
    const end = kivra.DataMgr.getDataInst('Active').getActivityOpenTimeEnded(ACTIVITY.tower);
    if (end) this.time.countTo(end);
    this.svJobs.showItem(
      JOBS.map((type, place) => ({
        type,
        name: lang.OccupationType[type],
        clickNow: !place,
        clickBack: () => this.choose(type),
      })),
    );
    // News of the player's own progress goes through `choose`, which also scrolls to his next
    // floor. A new victor only redraws, so the list does not jump.
    this.followState(() => this.choose(this.job), 'MsgFirstGroupInfoRsp', 'MsgUpdatePassRsp');
    this.followState(() => this.showTower(), 'MsgUpdateFirstPassRsp');
  }

  private choose(job: number): void {
    this.job = job;
    this.lbRule.string = ruleOf(job);
    this.lbCleared.string = i18n(TEXT.cleared, clearedOf(job));
    this.best.setItem(gainsOf(job, SEAT)[0]);
    // With ten floors, none cleared gives place 6, and floors 4 to 1 are in sight. Three cleared
    // gives place 3, which shows floors 7 to 4, the next one lowest. From six on the list starts
    // at the top.
    this.showTower(Math.max(0, ABOVE - clearedOf(job)));
  }

  /** The highest floor stands first; without a `place` the list stays where it is. */
  private showTower(place?: number): void {
    const { job } = this;
    // `floor` counts from 0 for the rows, but victors are stored from 1.
    const floors = Array.from({ length: TOP_FLOOR }, (_, floor) => ({
      roleData: victorOf(job, floor + 1),
      nowFloor: clearedOf(job),
      type: job,
      floor,
    }));
    this.svFloors.showItem(floors.reverse(), place);
    this.showSeat();
  }

  private showSeat(): void {
    const { job } = this;
    const holder = victorOf(job, SEAT);
    this.ndHolder.active = !!holder;
    if (holder) {
      // The figure follows the job and sex of the holder himself.
      const [own, sex] = holder.info ?? [];
      this.lbHolder.string = holder.name;
      this.autoSetSprite(this.spHolder, `art/bookfigure/${rowWith('roleimage', { job: own, sex })?.model}`);
    }
    for (const label of this.lbButtons) label.string = i18n(holder ? TEXT.challenge : TEXT.sit);
    // The seat opens once all floors are cleared, and not for the player who holds it. The locked
    // look can still be tapped, and `didClickSeat` then gives the reason.
    const isOpen = clearedOf(job) >= TOP_FLOOR && holder?.roleId !== RoleId;
    showChance(this.buttons, isOpen ? Chance.Next : Chance.Locked);
  }

  /**
   * The first reason that applies is the one told, so the order of the checks matters. While a
   * battle is open nothing is asked for.
   */
  didClickSeat(): void {
    const { job } = this;
    if (isEndAct(ACTIVITY.tower)) return;
    if (clearedOf(job) < TOP_FLOOR) tell(TEXT.tooLow);
    else if (victorOf(job, SEAT)?.roleId === RoleId) tell(TEXT.own);
    else if (!kivra.DataMgr.getDataInst('Card').isAllCardTypeTrue(job)) kivra.ViewMgr.showTips(ruleOf(job));
    else if (!isBattleOpen()) askForBattle({}, Proto_MAP.Activity.MsgFirstGroupBattleReq, { job });
  }

  didClickReward(): void {
    if (isEndAct(ACTIVITY.tower)) return;
    // Sorted to 1, 2, 3, 4, so that the rewards of a job stand at `job - 1`, where
    // `mostrank_reward_sys` looks for them. `toSorted` makes a copy; sorting `JOBS` itself would
    // change the order of the tabs.
    const reward = JOBS.toSorted().map(job => Array.from({ length: SEAT }, (_, floor) => gainsOf(job, floor + 1)));
    kivra.ViewMgr.showUI('mostrank_reward_sys', null, 0, { reward });
  }

  didClickRule(): void {
    if (!isEndAct(ACTIVITY.tower)) kivra.ViewMgr.showRule(TEXT.rules, TEXT.rulesTitle);
  }
}

register(mostrank_rank_sys);
