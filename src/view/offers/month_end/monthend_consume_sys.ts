/*
 * Shows one contest of spenders, found by the button that opened it. `initData` settles the
 * contest and the kind of window, and must run before `initWidget`, which reads the contest for
 * its texts and requests. The ranking and the player's spending come as separate replies. The
 * stored ranking feeds the first three places, the own rank and the full list that `didClickRank`
 * opens, while the prizes come from the activity's rules.
 */
import type { Common } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { ranked } from '../../../../content/rules/rankings';
import type { ScrollView } from '../../../core/list/scroll_view';
import { Align, type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { ownRank } from '../../../helpers/ranks';
import type { countdown } from '../../../kit/controls/countdown';
import { rulesOf } from '../../../mgrs/data/active/rules';
import { lang } from '../../../tables/lang_cn';
import { view_base } from '../../view_base';
import type { ActivityPageData } from '../activities/common_actlist_base';
import { type Contest, contestOf } from './contests';
import type { monthend_consume_unit } from './monthend_consume_unit';
import type { monthend_rankpeo_unit } from './monthend_rankpeo_unit';

/** Of the scene: the pages of a festival have less room. */
const LOWER = 330;
/** Around it where it is a window of its own. */
const ALONE = { top: 120, bottom: 60 };

interface OpenData extends ActivityPageData {
  /** It stands alone, not in a screen of activities. */
  showBg?: boolean;
}

/** Who spends most while an activity runs, and what that brings. */
export class monthend_consume_sys extends view_base {
  ndPage!: Node;
  /** Only where it stands alone. */
  ndAlone!: Node[];
  ndScene!: Node;
  ndBelow!: Node;
  time!: countdown;
  /** The first three. */
  places!: monthend_rankpeo_unit[];
  lbOwnRank!: Label;
  lbSpent!: Label;
  lbHeading!: Label;
  lbHint!: Label;
  svPrizes!: ScrollView<monthend_consume_unit>;
  private contest!: Contest;
  private list: readonly Common.RankEntry[] = [];

  override initData({ btnId, showBg = false }: OpenData): void {
    // The button must lead to a contest, since the later steps read it without asking.
    this.contest = contestOf(btnId)!;
    this.winFull = showBg;
    this.winMask = showBg;
    this.switch = showBg;
    for (const node of this.ndAlone) node.active = showBg;
    // Replaces the edges of 0 from the prefab, so 120 stay free above and 60 below.
    if (showBg) Object.assign(this.ndPage.getComponent(Align)!, ALONE);
  }

  override initWidget(): void {
    const { actId, rankId, botTitleI18n, botDesI18n } = this.contest;
    if (actId === ACTIVITY.festivalSpenders) this.lowerScene();
    this.lbHeading.string = i18n(botTitleI18n);
    this.lbHint.string = i18n(botDesI18n);
    // With no list yet, this empties the three places and says that the player is not on the list.
    this.showPlaces();
    this.addStateLister(({ type, list = [] }) => {
      // A list of another ranking comes by the same message and must not replace this one.
      if (type !== rankId) return;
      this.list = list;
      this.showPlaces();
    }, 'MsgGetRankListRsp');
    this.addStateLister(({ count = 0 }) => {
      this.lbSpent.string = String(count);
    }, 'MsgCostGoldRsp');
    this.addStateLister(() => this.showPrizes(), 'UpdateActData');
    this.showPrizes();
    // Both requests go out after the listeners are set, so no reply can come too early.
    kivra.Net.request(Proto_MAP.RankList.MsgGetRankListReq, { type: rankId });
    kivra.Net.request(Proto_MAP.Activity.MsgCostGoldReq, { actId });
  }

  private lowerScene(): void {
    const below = this.ndBelow.getComponent(Align)!;
    // The lower part moves up by what the scene loses: a scene of 430 would give 100, from 442 to
    // 342. This must come before the new height is set, or the difference would be 0.
    below.top! -= this.ndScene.height - LOWER;
    this.ndScene.height = LOWER;
  }

  /** From 1; 0 for who is not on the list. */
  private get ownRank(): number {
    return ownRank(this.list);
  }

  private showPlaces(): void {
    const { ownRank } = this;
    this.places.forEach((place, index) => {
      place.setData(this.list[index], index, ownRank);
    });
    // A rank of 0 gives way to the text.
    this.lbOwnRank.string = String(ownRank || lang.NotOnTheList);
  }

  private showPrizes(): void {
    const active = kivra.DataMgr.getDataInst('Active');
    const { actId, condI18 } = this.contest;
    const extras = rulesOf(actId, ranked.extra);
    const end = active.getActivityOpenTimeEnded(actId);
    // Without a known end the countdown is not started.
    if (end) this.time.countTo(end);
    // Prizes and extras are paired by their place in two separate lists, so both need the same
    // order. Where no extra stands at a place, `extra` is undefined and the row hides that part.
    const rows = rulesOf(actId, ranked.prize).map(({ first, last, reward = [] }, place) => ({
      first,
      last,
      reward,
      condI18,
      extra: extras[place] && { spent: extras[place].points, reward: extras[place].reward ?? [] },
    }));
    this.svPrizes.showItem(rows);
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(i18n(this.contest.ruleI18n));
  }

  didClickRank(): void {
    // Hands over the list as it is now; the window opened here asks for none itself and does not
    // follow later replies.
    const { list: rank, contest: args, ownRank: myRank } = this;
    kivra.ViewMgr.showUI('monthend_consumerank_sys', null, 0, { rank, args, myRank });
  }
}

register(monthend_consume_sys);
