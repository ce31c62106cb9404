/*
 * Runs the ladder page: it draws what the store holds, asks the server for fresh data and draws
 * again when answers arrive. Each reading of the player's data goes through readInfo, which
 * compares tier and star with the last ones shown. A change is noted in the global newKing, and
 * initWidget opens the celebration when it finds one there.
 */
import type { Arena } from '../../../../content/made/messages';
import { COUNTER, CURRENCY, SETTING, VIEW } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { arenaPointChange, setLevelColor, setTitleName } from '../../../helpers/texts/colors';
import { getMoneyCount } from '../../../helpers/things/counts';
import { itemEnough, showIsBoolHighItem } from '../../../helpers/things/prices';
import { getRewardItemData } from '../../../helpers/things/rewards';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { progress_bar } from '../../../kit/progress_bar';
import type { item_row } from '../../../kit/things/item_row';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import type { common_count_unit } from '../../common/counts/common_count_unit';
import { view_base } from '../../view_base';
import type { city_duel3_unit } from './city_duel3_unit';

/** Rows of `i18n`. */
const TEXT = { tries: 1001406, season: 1001405, star: 1001725, rule: 1001413, newRivals: 1003056 };

/** The ladder: rivals to choose from, and where the player stands among all. */
export class city_duel2_sys extends view_base {
  spBadge!: Sprite;
  txtLevel!: Label;
  txtTitle!: Label;
  txtTime!: Label;
  starScore!: progress_bar;
  /**
   * These three arrays run in parallel: one index is one place among the best.
   */
  txtRankName!: Label[];
  txtRankLevel!: Label[];
  txtRankTitle!: Label[];
  rewards!: item_row;
  vexaScoll!: ScrollView<city_duel3_unit>;
  tries!: common_count_unit;
  price!: price_tag;
  /** Celebrates a star that the player has won, or lost. */
  openView = 'city_duel9_pop' as const;
  /** Tier and star of the player, as last shown. */
  private known = '';

  override initWidget(): void {
    const { Net, ViewMgr } = kivra;
    // The tries shown belong to the ladder's counter, and its click leads to buying more.
    this.tries.setData({ id: COUNTER.ladder, name: i18n(TEXT.tries), click: () => this.didClickBuy() });
    this.followState(() => this.showAll(), 'MsgArenaInfoRsp', 'MsgChangeListRsp');
    // This message redraws the rivals alone; badge, stars and rewards wait for one of the two
    // messages followed above.
    this.addStateLister(() => this.showRivals(), 'MsgArenaInfoUpdate');
    this.addStateLister(() => this.showBest(), 'MsgRankListRsp');
    this.price.setPrice(this.cost);
    // What is stored already is shown at once, so the page is not blank while the requests are
    // under way.
    this.showBest();
    this.showAll();
    // Compared with null because 0 is a valid value: readInfo stores 0 when the points are
    // missing.
    if (newKing !== null) {
      ViewMgr.showUI(this.openView, null, 0, { point: newKing });
      // Cleared after use, or the same star would be celebrated again the next time the page
      // opens.
      globalThis.newKing = null;
    }
    // Asked for last, when the listeners that draw the answers are in place.
    Net.request(Proto_MAP.Arena.MsgArenaInfoReq, { roleId: RoleId });
    Net.request(Proto_MAP.Arena.MsgRankListReq, { type: 1 });
  }

  /** Opened by itself it has no way back: it belongs to the hub. */
  override start(): void {
    super.start?.();
    // Inside the hub nothing more is to be done; anywhere else the page closes and the hub's view
    // is opened in its stead.
    if (this.seekParentByName(this.node, 'city_duel_sys')) return;
    this.close();
    openDesignatedUI(VIEW.contests);
  }

  private get cost() {
    // Read anew at each use. Without the setting new rivals cost 0.
    return { id: CURRENCY.gold, count: Number(setting(SETTING.newRivals, 0)) };
  }

  // ---- what is shown

  /** Notes when the player has another star than before. */
  private readInfo(): Partial<Arena.MsgArenaInfoRsp> {
    const info = kivra.NewStore.getData('arenaInfo');
    const { rank, star } = arenaPointChange(info.point);
    // The space keeps the two numbers apart: tier 1 with star 12 must not look like tier 11 with
    // star 2.
    const standing = `${rank} ${star}`;
    // The first reading has nothing to compare with and is just remembered. Going from "3 2" to "3
    // 3" leaves the new points in newKing, and so does falling back.
    if (this.known && this.known !== standing) globalThis.newKing = info.point ?? 0;
    this.known = standing;
    return info;
  }

  private showAll(): void {
    const { point, rank = 0, arenaList = [] } = this.readInfo();
    // Two ranks are at work here: tier, worked out from the points, picks badge and name, while
    // the rank that came with the data picks the rewards.
    const { rank: tier, star, score } = arenaPointChange(point);
    // A tier without a table row gets an empty name and a bar of length 1 instead of 0.
    const { name = '', starpoint = 1 } = Config('dan')?.[tier] ?? {};
    // With tier 0 the badge keeps the frame it has.
    if (tier) this.spBadge.spriteFrame = frameByName(`dan-${tier}`);
    this.txtLevel.string = `${name}(${star}${i18n(TEXT.star)})`;
    this.starScore.setCount(score, starpoint);
    this.txtTime.string = i18n(TEXT.season);
    setLevelColor(kivra.DataMgr.getDataInst('Card').getMyHeroCardData()?.level ?? 0, this.txtTitle);
    this.vexaScoll.showItem(arenaList);
    this.rewards.setItems(getRewardItemData(Config('danrankrew')?.[rank]?.rewId ?? 0));
  }

  private showRivals(): void {
    // Goes through readInfo although it needs just the rivals, so that a change of star is noticed
    // with this message, too.
    this.vexaScoll.showItem(this.readInfo().arenaList ?? []);
  }

  private showBest(): void {
    const { list = [] } = kivra.NewStore.getData('arenaRankInfo');
    // Walks the labels and not the entries: a list that is too short empties the remaining names
    // and titles, and people beyond the last label are left out.
    this.txtRankName.forEach((label, place) => {
      const entry = list[place];
      label.string = entry?.name ?? '';
      setLevelColor(entry?.lv ?? 0, this.txtRankLevel[place]);
      this.txtRankTitle[place].string = entry ? setTitleName(entry.point) : '';
    });
  }

  // ---- buttons

  didClickChange(): void {
    const { cost } = this;
    // Stops before anything is asked or sent if the gold does not suffice.
    if (!itemEnough({ ...cost, showpop: true })) return;
    // The request is sent from the callback alone; the new rivals appear once MsgChangeListRsp
    // brings showAll to run.
    showIsBoolHighItem([cost], () => kivra.Net.request(Proto_MAP.Arena.MsgChangeListReq), TEXT.newRivals);
  }

  private didClickBuy(): void {
    kivra.ViewMgr.showBuyCount({ id: COUNTER.ladder, cost: getMoneyCount(COUNTER.ladder) });
  }

  didClickBox(): void {
    kivra.ViewMgr.showUI('city_duel2_pop');
  }

  didClickDetail(): void {
    kivra.ViewMgr.showRule(TEXT.rule);
  }

  /** The question mark of the hub. */
  didClickRule(): void {
    // Both handlers open the same rules, so the text is chosen in one place.
    this.didClickDetail();
  }

  didClickRank(): void {
    openDesignatedUI(VIEW.ladderRanks);
  }
}

register(city_duel2_sys);
