/*
 * Runs the mining window from the DigInfo store: it shows the ores of other players with the
 * player's own among them, and starts, hurries or ends a dig. Handlers send requests and change
 * nothing on screen themselves; the window is redrawn when a reply arrives that it follows. The
 * field for the ore being dug is derived in showWork and read by the board and by the button
 * handlers, so it has to be set before either relies on it.
 */
import type { DigOre } from '../../../../content/made/messages';
import { COUNTER, CURRENCY, SETTING } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getNetCount, getOneTypeCount } from '../../../helpers/things/counts';
import { hasAll } from '../../../helpers/things/prices';
import { getCountDownByTimeStamp, isTimeStampEffective } from '../../../helpers/time';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { hasTries } from '../../main/battle/launch';
import { view_base } from '../../view_base';
import type { dig_copy_unit } from './dig_copy_unit';
import type { dig_copyAtk_unit } from './dig_copyAtk_unit';
import { oreKinds } from './ores';

const TEXT = { digging: 1001255, drawFirst: 1001256, noGold: 1001074, tooLate: 1001258, endNow: 1001257 };
/** Seconds between two looks at what the others do. */
const LOOK = 5;

/**
 * The price is the second entry of the setting. A missing or non-numeric entry becomes 0, so
 * callers always get a number.
 */
const priceOf = (row: number) => Number(setting(row, [])[1]) || 0;

/** The player's own ore among those of others, which can be robbed. */
export class dig_copy_sys extends view_base {
  svOres!: ScrollView<dig_copyAtk_unit>;
  svKinds!: ScrollView<dig_copy_unit>;
  txtRobberies!: Label;
  txtDigs!: Label;
  txtFree!: Label;
  drawPrice!: price_tag;
  quickPrice!: price_tag;
  /** Buttons while nothing is dug, and while something is. */
  ndIdle!: Node;
  ndBusy!: Node;
  /** The ore that is dug. */
  private work: DigOre.Ore | undefined;

  /**
   * Draws from what the store already holds, then listens, then asks for fresh targets, so the
   * window isn't blank while the first reply is on its way.
   */
  override initWidget(): void {
    this.showCounts();
    this.showWork();
    this.showOres();
    this.addStateLister(() => {
      this.showCounts();
      this.showWork();
    }, 'MsgOreInfoRsp');
    this.followState(() => this.showOres(), 'MsgOnTimeRefreshRsp', 'MsgRefreshOreRsp');
    this.followState(() => this.showWork(), 'MsgRefreshQualityRsp', 'MsgUpdateDigOreRsp', 'MsgDigOreExpireRsp');
    this.followState(() => this.showCounts(), 'MsgCountUpdate', 'MsgAllCountRsp');
    this.look();
    this.schedule(() => this.look(), LOOK);
  }

  /**
   * Only asks; the MsgOnTimeRefreshRsp followed in initWidget brings the new board.
   */
  private look(): void {
    kivra.Net.request(Proto_MAP.DigOre.MsgOnTimeRefreshReq);
  }

  /**
   * Read anew at each use, so no handler works on a state from before the last reply.
   */
  private get state() {
    return kivra.NewStore.getData('DigInfo');
  }

  private showCounts(): void {
    this.txtRobberies.string = getNetCount(COUNTER.robbery);
    this.txtDigs.string = getNetCount(COUNTER.ore);
  }

  /**
   * Splits oreList by time stamp: the first ore still running becomes the work, the first one run
   * out opens the result window. Ends with showOres, because the board contains the work.
   */
  private showWork(): void {
    const { oreList = [], quality = 0, refresh = 0 } = this.state;
    // The drawn quality is compared with the id of the kind, so it names a row of the digore
    // table.
    this.svKinds.showItem(oreKinds().map(digCfg => ({ digCfg, select: digCfg.id === quality })));
    // With no refresh counted the draw is free, and the label takes the place of the price.
    this.txtFree.node.active = !refresh;
    this.drawPrice.node.active = !!refresh;
    this.drawPrice.setPrice({ id: CURRENCY.gold, count: this.priceOfDraw });
    this.quickPrice.setPrice({ id: CURRENCY.gold, count: priceOf(SETTING.oreAtOncePrice) });
    this.work = oreList.find(({ expired }) => isTimeStampEffective(expired));
    this.ndBusy.active = !!this.work;
    this.ndIdle.active = !this.work;
    const done = oreList.find(({ expired }) => !isTimeStampEffective(expired));
    // Opens one finished ore at a time; another one has its turn at a later redraw, when the first
    // has left oreList.
    if (done) kivra.ViewMgr.showUI('dig_result_sys', null, 0, { digInfo: done });
    this.showOres();
  }

  /**
   * Serves both the label and the gold check, so the player is charged against the price he sees.
   */
  private get priceOfDraw(): number {
    return this.state.refresh ? priceOf(SETTING.oreDrawPrice) : 0;
  }

  /** The second place is always the player's. */
  showOres(): void {
    // The player's ore is put in behind the first target. Without work a gap stays there, as in
    // [a, undefined, b, c], so the others keep their places; empty places at the end are cut off,
    // and [undefined, undefined] becomes an empty list.
    const [first, ...others] = this.state.tarList ?? [];
    const board = [first, this.work, ...others];
    while (board.length && !board.at(-1)) board.pop();
    // Turns the place on the board back into the 1-based place in tarList: places 0, 1, 2, 3 give
    // 1, 1, 2, 3. The player's ore isn't in tarList and shares the 1.
    this.svOres.showItem(board.map((digData, place) => ({ digData, pos: Math.max(1, place) })));
  }

  // ---- buttons

  private isRich(price: number): boolean {
    // Also tells the player when gold is short, so callers just stop on false.
    const isRich = hasAll({ id: CURRENCY.gold, count: price });
    if (!isRich) tell(TEXT.noGold);
    return isRich;
  }

  didClickRefresh(): void {
    if (this.work) tell(TEXT.digging);
    else if (this.isRich(this.priceOfDraw)) kivra.Net.request(Proto_MAP.DigOre.MsgRefreshQualityReq);
  }

  didClickDig(): void {
    // A missing quality counts as 0, which stands for nothing drawn yet, and then no dig is
    // requested.
    const { quality: id = 0 } = this.state;
    if (this.work) tell(TEXT.drawFirst);
    else if (!hasTries(getOneTypeCount(COUNTER.ore)?.today)) return;
    else if (!id) tell(TEXT.drawFirst);
    else kivra.Net.request(Proto_MAP.DigOre.MsgDigOreReq, { id });
  }

  didClickDirect(): void {
    kivra.ViewMgr.showUI('dig_direct_sys');
  }

  didClickQuick(): void {
    if (!this.work) return;
    // The stamp on the work says when it ends, whereas expired in the table is the whole length of
    // a dig.
    const { expired = 0 } = Config('digore')?.[this.work.id] ?? {};
    const price = priceOf(SETTING.oreAtOncePrice);
    // Ending at once is offered in the first half only: of a dig of 7200, a countdown of 3600
    // still passes and 3599 is refused.
    if (getCountDownByTimeStamp(this.work.expired) < expired / 2) {
      tell(TEXT.tooLate);
      return;
    }
    if (!this.isRich(price)) return;
    // Sent on confirmation only; the alert names the price that was just checked.
    const sureCallback = () => kivra.Net.request(Proto_MAP.DigOre.MsgQuickDigReq);
    kivra.ViewMgr.showAlert({ describe: i18n(TEXT.endNow, price), sureCallback });
  }

  didClickChangeDig(): void {
    kivra.Net.request(Proto_MAP.DigOre.MsgRefreshOreReq);
  }
}

register(dig_copy_sys);
