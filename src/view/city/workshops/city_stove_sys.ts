/*
 * Runs the page of one workshop: studies, places, and the making of things. Server state is read
 * anew through stateOf whenever a message arrives. _showWorkInfo then picks the one part of the
 * panel that fits it. Two choices live only here: the quality of the place and the picked paper.
 * Together they give the chance shown and the request sent. A paper comes back from the list
 * through showSelectInfo, and the work that follows is reported by messages, which clear it again.
 */
import { CURRENCY, VIEW } from '../../../../content/names';
import type { PaperRow } from '../../../../content/tables/city/city.rows';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { hasAll } from '../../../helpers/things/prices';
import { isTimeStampEffective } from '../../../helpers/time';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { Config } from '../../../tables/config';
import type { shop_btn_unit } from '../../common/pages/shop_btn_unit';
import type { TabRow } from '../../common/pages/tab_row';
import { view_base } from '../../view_base';
import type { craft_plan } from './craft_plan';
import type { craft_result } from './craft_result';
import type { craft_time } from './craft_time';
import type { study_row } from './study_row';
import {
  MATERIAL_EVENTS,
  openCraftShop,
  paperRow,
  requestsOf,
  stateOf,
  timesFor,
  type Workshop,
  workshopOf,
} from './workshops';

const TEXT = { rules: 1001115, short: 1001401, noGold: 1001074 };

/** The stove and the school: a master studies, and makes things by papers at one of his places. */
export class city_stove_sys extends view_base {
  txtTitle!: Label;
  spScene!: Sprite;
  /** Who works there, for each workshop. */
  ndPeople!: Node[];
  study!: study_row;
  vwTopBtn!: ScrollView<shop_btn_unit>;
  /**
   * Width of a tab. Four of them with gaps of 4 take 4 × 150 + 3 × 4 = 612 of the 688 there are; a
   * fifth needs 766 and has to be scrolled to.
   */
  itemWidth = 150;
  ndNoLevel!: Node;
  txtNoLevel!: Label;
  ndNoStove!: Node;
  txtNoStove!: Label;
  ndHaveStove!: Node;
  txtMidNoWork!: Label;
  rtItemOrNo!: Label;
  txtBtnSelName!: Label;
  plan!: craft_plan;
  waiting!: craft_time;
  result!: craft_result;
  /**
   * Set by initData. initWidget looks up the workshop by it, so initData must have run before.
   */
  private _buildId = 0;
  /** Quality of the chosen place. */
  private _selectType = 0;
  /**
   * Set while the player plans a piece, and cleared by _showWorkInfo. Without it the chance is not
   * written, materials do not redraw the plan, and the button to begin does nothing.
   */
  private _paper: PaperRow | undefined;

  override initData({ buildId }: { buildId: number }): void {
    this._buildId = buildId;
  }

  private get workshop(): Workshop {
    return workshopOf(this._buildId);
  }

  override initWidget(): void {
    const { title, scene, text } = this.workshop;
    this.txtTitle.string = title;
    this.autoSetSprite(this.spScene, `art/scene/${scene}`);
    for (const people of this.ndPeople) people.active = people.name === scene;
    this.txtBtnSelName.string = i18n(text.papers);
    this._initView();
    this._initEvent();
  }

  /**
   * Each kind of message redraws only what it can change: studies their row, crafts the panel, and
   * the wider ones everything.
   */
  private _initEvent(): void {
    const studies = ['MsgStudentStudyRsp', 'MsgSTStudyEndRsp', 'MsgWorkerStudyRsp', 'MsgStudyEndRsp'] as const;
    this.followState(() => this._showStudyUpdate(), ...studies);
    const crafts = [
      ...(['MsgComposePaperRsp', 'MsgSWComposeResRsp', 'MsgComposeEndRsp'] as const),
      ...(['MsgSTComposePaperRsp', 'MsgSTComposeResRsp', 'MsgSTComposeEndRsp'] as const),
    ];
    this.followState(() => this._showWorkInfo(), ...crafts);
    // bought while the workshop stands behind the shop, and everything after a lost link
    this.followState(
      () => this._initView(),
      'MsgUseSWPaperRsp',
      'MsgUseSTPaperRsp',
      'MsgStoveInfoRsp',
      'MsgSchoolInfoRsp',
    );
    // A change of materials redraws the plan only while a paper is picked. The false keeps the
    // number of pieces the player has set.
    this.followState(() => this._paper && this.plan.show(this._buildId, this._paper, false), ...MATERIAL_EVENTS);
  }

  private _initView(): void {
    this.study.show(this._buildId);
    this._showHaveStove();
  }

  private _showStudyUpdate(): void {
    this.study.show(this._buildId);
    // the first study brings the master
    if (this.ndNoLevel.active) this._showHaveStove();
  }

  /** A tab for each place; the best one is chosen. */
  private _showHaveStove(): void {
    const { exp, worker } = stateOf(this._buildId);
    // Without exp there are no tabs, whatever places there are. The qualities rise from left to
    // right: 3, 1, 2 become 1, 2, 3, and the last tab, at place 2, is the one clicked at the
    // start.
    const qualities = exp ? worker.map(({ quality }) => quality).sort((one, other) => one - other) : [];
    const last = qualities.length - 1;
    this.vwTopBtn.showItem(
      qualities.map((quality, place) => ({
        name: i18n(this.workshop.text.place, quality),
        width: this.itemWidth,
        clickNow: place === last,
        // Each tab carries its quality, not its place in the row, since that is what the table of
        // chances and the request ask for.
        clickBack: (row: TabRow) => this.choosePlace(row, quality),
      })),
      last,
    );
    this._showWorkInfo();
  }

  private choosePlace(row: TabRow, quality: number): void {
    row.setSelect(true);
    this._selectType = quality;
    this._showQualityPer();
  }

  /**
   * The order of the cases decides what is seen: no master, no place, running work, a result to
   * collect, and last the invitation to choose. So work that still runs hides a result that waits
   * beside it. Running work also needs the row of its paper; if that is not found, the later cases
   * apply.
   */
  private _showWorkInfo(): void {
    const { exp, worker, compose } = stateOf(this._buildId);
    const { text } = this.workshop;
    const working = worker.find(({ expired }) => isTimeStampEffective(expired));
    const paper = paperRow(this._buildId, working?.itemId);
    // Whatever was planned is dropped here, so after a craft message the player picks a paper
    // again.
    this._paper = undefined;
    this.ndNoLevel.active = !exp;
    this.txtNoLevel.string = i18n(text.noMaster);
    // With no part given, all five are hidden. ndNoLevel is not among them and is switched by
    // itself above.
    if (!exp) this.turnTo();
    else if (!worker.length) {
      this.txtNoStove.string = i18n(text.noPlace);
      this.turnTo(this.ndNoStove);
    } else if (working && paper) {
      this.turnTo(this.waiting.node);
      this.waiting.show(this.workshop, working.expired, paper, this.chanceOf(paper, working.quality));
    } else if (compose.length) {
      this.turnTo(this.result.node);
      this.result.show(this._buildId, compose);
    } else {
      this.txtMidNoWork.string = i18n(text.choose);
      this.rtItemOrNo.string = i18n(text.idle);
      this.turnTo(this.ndHaveStove);
    }
  }

  /** Shows one part of the page in place of all others. */
  private turnTo(part?: Node): void {
    const parts = [this.ndNoStove, this.ndHaveStove, this.plan.node, this.waiting.node, this.result.node];
    for (const each of parts) each.active = each === part;
  }

  /** The player has picked a paper from the list. */
  showSelectInfo(paper: PaperRow): void {
    // The paper is kept first because _showQualityPer reads it. The plan is made active before it
    // is filled, and show starts the count at 1 again.
    this._paper = paper;
    this.turnTo(this.plan.node);
    this.plan.show(this._buildId, paper);
    this._showQualityPer();
  }

  private _showQualityPer(): void {
    if (this._paper) this.plan.showChance(this.chanceOf(this._paper, this._selectType));
  }

  /**
   * Looks for the row where both the quality of the place and that of the paper match. Success is
   * counted in hundredths of a percent: 4500 gives "45%". A row without it gives "0%", and no row
   * at all gives an empty text.
   */
  private chanceOf(paper: PaperRow, place: number): string {
    const chances = Object.values(Config(this.workshop.tables.chances) ?? {});
    const row = chances.find(({ quality, paperquality }) => quality === place && paperquality === paper.quality);
    return row ? `${(row.success ?? 0) / 100}%` : '';
  }

  didClickChoose(): void {
    openDesignatedUI(VIEW.papers, { buildId: this._buildId });
  }

  didClickBuyStove(): void {
    openCraftShop();
  }

  /**
   * Materials for at least one piece are checked before anything is sent. A workshop that makes
   * more than one piece at a time has a request of its own, which also carries the count; the
   * other makes a single piece and sends none.
   */
  didClickBeginWork(): void {
    const { _paper: paper, _selectType: quality } = this;
    if (!paper) return;
    const { MsgComposePaperReq, MsgSTComposePaperReq } = Proto_MAP.MainCity;
    const request = { paperId: paper.id, quality };
    if (!timesFor(paper)) tell(TEXT.short);
    else if (this.workshop.most > 1) kivra.Net.request(MsgSTComposePaperReq, { ...request, count: this.plan.count });
    else kivra.Net.request(MsgComposePaperReq, request);
  }

  /**
   * The price is quickcost from the row of the paper being worked on, paid in gold. Without enough
   * gold the player is told so and no request goes out.
   */
  didClickQuickWork(): void {
    if (!this.waiting.isReady) return;
    const { itemId: paperId = 0, quality } = stateOf(this._buildId).worker.find(({ expired }) => expired) ?? {};
    const { quickcost: count = 0 } = paperRow(this._buildId, paperId) ?? {};
    if (!hasAll({ id: CURRENCY.gold, count })) tell(TEXT.noGold);
    else kivra.Net.request(requestsOf(this._buildId).endCraft, { paperId, quality });
  }

  /**
   * One request serves both outcomes, as the result page has one button for collecting a product
   * and for confirming a failure.
   */
  didClickGetOrSure(): void {
    kivra.Net.request(requestsOf(this._buildId).collect, {});
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(this.workshop.text.rules, TEXT.rules);
  }
}

register(city_stove_sys);
