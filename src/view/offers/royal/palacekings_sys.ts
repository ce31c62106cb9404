/*
 * Shows the great prize, the player's luck and the cost of a draw, and sends the draw. The window
 * is first filled from rules and bag, then the server is asked for the player's state, which
 * arrives through the listener for `MsgKSDrawInfoRsp`. That same listener shows prizes when the
 * message carries some.
 */
import { ACTIVITY, ITEM } from '../../../../content/names';
import { royalTreasure } from '../../../../content/rules/activities/royal_treasure';
import { countText } from '../../../../content/rules/terms';
import { type Label, type Node, type RichText, register, type Sprite } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { setAlertName } from '../../../helpers/texts/markup';
import { canAfford, getDrawCostById } from '../../../helpers/things/prices';
import { getDateByTimeStamp, isTimeStampEffective } from '../../../helpers/time';
import type { draw_buttons } from '../../../kit/draws/draw_buttons';
import type { progress_bar } from '../../../kit/progress_bar';
import { Config } from '../../../tables/config';
import { draw_view, showPrizes } from '../draws/draw_view';

const TEXT = { rules: 1002673, early: 1036640 };
/** Rows of `draw`, for one prize and for ten. */
const DRAWS: Record<number, number> = { 1: 15, 10: 16 };

/** The treasury, where orders buy a look at royal treasures: some go home with the player. */
export class palacekings_sys extends draw_view {
  spPrize!: Sprite;
  lbPrize!: Label;
  ndMark!: Node;
  luck!: progress_bar;
  rtOwned!: RichText;
  buttons!: draw_buttons;
  override ActId = ACTIVITY.royalTreasure;

  override initWidget(): void {
    // State and prizes share one message: `rewardList` falls back to an empty list, so a message
    // without prizes just updates the mark and the luck.
    this.addStateLister(({ rwdStatus, lucknum, rewardList = [] }) => {
      this.ndMark.active = !!rwdStatus;
      this.showLuck(lucknum);
      if (rewardList.length) showPrizes(rewardList);
    }, 'MsgKSDrawInfoRsp');
    this.followBag(() => this.showCosts());
    this.addStateLister(() => this.showPrize(), 'UpdateActData');
    this.showPrize();
    this.showLuck();
    this.showCosts();
    // Comes last, when the listeners already stand and the window has something to show without
    // the answer.
    kivra.Net.request(Proto_MAP.Activity.MsgKingShipInfoReq);
  }

  /**
   * Runs again whenever the activity data change, since both the time and the prize depend on
   * them. Without a row for the prize the title is emptied and the picture stays as it was.
   */
  private showPrize(): void {
    this.showTime();
    const { id = 0 } = this.ruleOf(royalTreasure.great);
    const { pic, title = '' } = Config('royaltyshow')?.[id] ?? {};
    if (pic) this.autoSetSprite(this.spPrize, `art/${pic}`);
    this.lbPrize.string = title;
  }

  private get opensAt(): number {
    return this.active.getActivityOpenTimeStart(this.ActId);
  }

  private get isEarly(): boolean {
    return isTimeStampEffective(this.opensAt);
  }

  /** Whoever comes too early reads when the treasury opens. */
  protected override showTime(): void {
    if (!this.isEarly) {
      super.showTime();
      return;
    }
    const { Mo, D } = getDateByTimeStamp(this.opensAt, false);
    this.time?.countTo(0, () => {
      if (this.time) this.time.lbTime.string = `${Mo}月${D}日开启`;
    });
  }

  private showLuck(luck = 0): void {
    // The gauge is full at the `draws` of the rule, or at 0 if it names none.
    this.luck.setCount(luck, this.ruleOf(royalTreasure.full).draws ?? 0);
  }

  private showCosts(): void {
    const owned = kivra.DataMgr.getDataInst('Bag').getItemCount(ITEM.royalOrder);
    this.rtOwned.string = setAlertName(ITEM.royalOrder) + countText(owned);
    // Integer keys are listed in ascending order, so the price of 1 draw (row 15) goes before that
    // of 10 (row 16). The button gets the first cost of a row.
    this.buttons.setPrices(...Object.values(DRAWS).map(id => getDrawCostById(id)[0]));
  }

  /**
   * `times` has to be a key of `DRAWS`, for it is turned into a row id: 10 becomes 16. Before the
   * opening the player gets a message instead, and nothing is sent.
   */
  didClickDraw(times: number): void {
    if (this.isEarly) tell(TEXT.early);
    else this.inTime(() => this.draw(DRAWS[times]));
  }

  /**
   * The whole list of costs is checked here, though the button shows its first entry alone. The
   * request names the row, not the price.
   */
  private draw(id: number): void {
    if (canAfford(getDrawCostById(id))) {
      kivra.Net.request(Proto_MAP.Activity.MsgKingShipReq, { id });
    }
  }

  didClickBook(): void {
    kivra.ViewMgr.showUI('palacekings_book_sys');
  }

  didClickReward(): void {
    kivra.ViewMgr.showUI('palacekings_reward_pop');
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rules);
  }
}

register(palacekings_sys);
