/*
 * Runs the draw over prizes the player picked. The state in the ChoiceData store goes from
 * choosing to drawing to all drawn, and decides which button shows and whether a draw may start. A
 * draw's answer goes through turn to the inherited animation; _setRwdShow then redraws the ring
 * and either plans the next draw or shows the winnings. In automatic mode these gather in won and
 * are shown together when the draws stop.
 */
import type { Common, Activity as Messages, Slices } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { choice as rules } from '../../../../content/rules/activities/choice';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { itemEnough } from '../../../helpers/things/prices';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { isEndAct } from '../../../helpers/ways/gates';
import type { consumer_choice_unit } from './consumer_choice_unit';
import type { Tier } from './consumer_choice3_unit';
import { showPrizes } from './draw_view';
import { recharge_turntable_sys } from './recharge_turntable_sys';

const TEXTS = {
  reset: 1002813,
  toChoose: 1002814,
  none: 1002817,
  rules: 1002818,
  over: 1001358,
  allDrawn: 1002839,
  notYet: 2200016,
};
/** Its name; those of the others follow. */
const FIRST_TIER = 1002807;
/** Nothing is chosen yet, there is something to draw, all is drawn. */
const [TO_CHOOSE, DRAWING, DRAWN] = [0, 1, 2];
/** Seconds from one draw to the next. */
const PAUSE = 0.5;
/**
 * What the button offers next, so it reads as stop while draws go on.
 */
const AUTO = { on: '停止', off: '自动' };

/** A carpet with prizes of the player's own choice. What is spent brings draws; none comes twice. */
export class consumer_choice_sys extends recharge_turntable_sys {
  /**
   * Only narrows the inherited type; a plain field could overwrite what the base class holds.
   */
  declare prizes: consumer_choice_unit[];
  ndChoose!: Node;
  ndReset!: Node;
  /** The same in grey, while draws go on. */
  ndResting!: Node;
  lbAuto!: Label;
  override ActId = ACTIVITY.choice;
  private isAuto = false;
  /** Won, and not shown yet. */
  private won: Common.Reward[] = [];

  /**
   * The answer to a draw is left out of followState, because it has to move the light before the
   * ring is redrawn.
   */
  protected override _initEvent(): void {
    this.followState(() => this._initWidget(), 'MsgChoiceRwdInfoRsp', 'UpdateActData');
    this.addStateLister(drawn => this.turn(drawn), 'MsgUpdataChoiceRsp');
    kivra.Net.request(Proto_MAP.Activity.MsgChoiceRwdInfoReq);
  }

  protected override _initWidget(): void {
    this.showTime();
    this.getDrawInfo();
    // The count and buttons may change during a run, but the prizes wait for its end.
    if (!this.ring.isRunning) this.showRing();
  }

  private get state(): Partial<Slices['ChoiceData']> {
    return kivra.NewStore.getData('ChoiceData');
  }

  private showRing(): void {
    const { rewardList = [] } = this.state;
    for (const [place, prize] of this.prizes.entries()) prize.setData(rewardList[place]);
  }

  protected override getDrawInfo(): void {
    // Before the first answer the state counts as nothing chosen, which shows the button to
    // choose.
    const { status = TO_CHOOSE, count = 0 } = this.state;
    this.count = count;
    this.lbCount.string = String(count);
    this.ndChoose.active = status === TO_CHOOSE;
    this.ndResting.active = status === DRAWING;
    this.ndReset.active = status === DRAWN;
  }

  /** The light stops on what was not drawn before. */
  private turn({ reward = [] }: Messages.MsgUpdataChoiceRsp): void {
    if (!reward.length) return;
    this.won.push(...reward);
    const { rewardList = [] } = this.state;
    // The same item can lie in several places. The store already marks the new one as drawn, but
    // the cells still show the ring before this draw. With one item in slots 2 and 9 and slot 2
    // drawn earlier, slot 9 is found. Redrawing the ring before this search would hide the
    // difference.
    const place = rewardList.findIndex(
      ({ id, status }, slot) => id === reward[0].id && status && !this.prizes[slot].isDrawn,
    );
    this.getDrawInfo();
    // When no place is found, -1 is raised to 0 so that the light still runs. The list stays empty
    // because the winnings are kept in won.
    this.setAnim({ endIndex: Math.max(0, place), list: [] });
  }

  protected override _setRwdShow(): void {
    this.showRing();
    // The pause lets the player see the result before the light sets off again.
    if (this.isAuto) this.scheduleOnce(this.goOn, PAUSE);
    else this.showWon();
  }

  /**
   * Kept as one function, since unschedule has to be given the same one that was planned.
   */
  private readonly goOn = () => this.didClickDraw();

  /**
   * Emptied after showing, so nothing is shown twice.
   */
  private showWon(): void {
    if (this.won.length) showPrizes(this.won);
    this.won = [];
  }

  private setAuto(on: boolean): void {
    this.isAuto = on;
    this.lbAuto.string = on ? AUTO.on : AUTO.off;
  }

  override didClickDraw(): void {
    // Drops a draw that is planned but not begun, so a tap during the pause does not lead to two.
    this.unschedule(this.goOn);
    if (this.ring.isRunning) return;
    const why = this.whyNot();
    if (!why) {
      kivra.Net.request(Proto_MAP.Activity.MsgDrawChoiceRwdReq);
      return;
    }
    // Automatic draws end here too, when draws or prizes run out: first the winnings gathered,
    // then the reason.
    this.showWon();
    this.setAuto(false);
    tell(why);
  }

  /**
   * Gives the text for the first thing in the way, or undefined when a draw may start. An
   * unfinished choice is named before a lack of draws.
   */
  private whyNot(): number | undefined {
    const { status = TO_CHOOSE } = this.state;
    if (status === DRAWN) return TEXTS.allDrawn;
    if (status === TO_CHOOSE) return TEXTS.toChoose;
    if (!this.active.isActivityOpen(this.ActId)) return TEXTS.over;
    return this.count > 0 ? undefined : TEXTS.none;
  }

  /**
   * While the light runs only the switch changes, and _setRwdShow reads it at the end of the run.
   */
  didClickAuto(): void {
    this.setAuto(!this.isAuto);
    this.didClickDraw();
  }

  didClickChoose(): void {
    if (!isEndAct(this.ActId)) kivra.ViewMgr.showUI('consumer_choice_pop', null, 0, { tiers: this.tiers() });
  }

  /**
   * Joins two tables by tier: one says how many to pick, the other what there is. Names follow one
   * another, so tier 3 has the text 1002807 + 3 - 1 = 1002809.
   */
  private tiers(): Tier[] {
    return this.rulesOf(rules.tier).map(({ tier, picks }) => ({
      pos: tier,
      count: picks,
      i18n: i18n(FIRST_TIER + tier - 1),
      list: this.rulesOf(rules.prizes)
        .filter(prizes => prizes.tier === tier)
        .flatMap(({ reward }) => getItemDataAtStr(reward, false)),
    }));
  }

  didClickReset(): void {
    // Nothing is stopped during a run; otherwise a tap on reset ends automatic draws and shows
    // what they won, even if the reset is then refused.
    if (this.ring.isRunning || isEndAct(this.ActId)) return;
    this.unschedule(this.goOn);
    this.showWon();
    this.setAuto(false);
    if (this.state.status !== DRAWN) {
      tell(TEXTS.notYet);
      return;
    }
    const price = this.goldFor(rules.reset);
    // The price is checked on confirming, not on asking, since the gold may have changed while the
    // question stood open.
    const sureCallback = () => {
      if (itemEnough({ ...price, showpop: true })) kivra.Net.request(Proto_MAP.Activity.MsgRefreshChoiceReq);
    };
    kivra.ViewMgr.showAlert({ describe: i18n(TEXTS.reset, price.count), sureCallback });
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXTS.rules);
  }
}

register(consumer_choice_sys);
