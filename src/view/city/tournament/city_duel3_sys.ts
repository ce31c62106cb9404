/*
 * Follows the phase of the tournament and shows either the eight seats or the bracket of the
 * final. `update` compares the current phase with the one kept here; a change runs `enter`, which
 * switches the scene, draws what the store already has and asks the server for news. The answers
 * come back through the listeners set up in `initWidget`, which draw the same parts again. The
 * last answer about the winners is kept, because its texts depend on the phase too.
 */
import type { FightParty } from '../../../../content/made/messages';
import { COUNTER, HOURS, ITEM, VIEW } from '../../../../content/names';
import { type Label, type Node, type Prefab, register } from '../../../engine';
import { boolTourNowTimeState, getActOpenSeconds, hoursOf, TOURNAMENT_PHASE } from '../../../helpers/day_windows';
import { i18n } from '../../../helpers/i18n';
import { getOneTypeCount } from '../../../helpers/things/counts';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { dressButton } from '../../../kit/dress';
import { lang } from '../../../tables/lang_cn';
import { view_base } from '../../view_base';
import type { city_duel_unit } from './city_duel_unit';
import type { city_duel7_unit } from './city_duel7_unit';

/** How long after the beginning of the final its results are asked for. */
const DELAY = 20;
/** Rows of `i18n`. */
const TEXT = {
  title: 1001498,
  ownTitle: 2200030,
  hours: 1001499,
  rule: 1001500,
  former: 1001496,
  champion: 1001497,
  first: 1002191,
  second: 1001536,
  final: 1001537,
};
const { none, first, second, final, over, finalists } = TOURNAMENT_PHASE;
/**
 * Each phase needs a row here, as `showWinners` looks the title up by phase. Phases in between
 * borrow a neighbour's: `finalists` still has the title of `second`, `over` that of `final`.
 */
const STAGES = {
  [none]: TEXT.first,
  [first]: TEXT.first,
  [second]: TEXT.second,
  [finalists]: TEXT.second,
  [final]: TEXT.final,
  [over]: TEXT.final,
};
/** Where the feet of those on the seats stand, from the upper left corner of the scene. */
const SEATS = [
  [360, 470],
  [130, 758],
  [360, 758],
  [590, 758],
  [92, 1046],
  [271, 1046],
  [449, 1046],
  [628, 1046],
];

/** The tournament: seats that are fought for by day, and the final in the evening. */
export class city_duel3_sys extends view_base {
  /** Of the seats, and of the final. */
  ndScenes!: Node[];
  /** Hold who stands there, and count from the upper left corner of the scene. */
  ndSeats!: Node;
  ndChild!: Node;
  pfSeat!: Prefab<city_duel_unit>;
  pfChild!: Prefab<city_duel7_unit>;
  txtTitle!: Label;
  txtDetail!: Label;
  /** Not shown until somebody has won. */
  ndLastWin!: Node;
  txtLastWin!: Label;
  txtNowWin!: Label;
  txtCheerButton!: Label;
  ndCheer!: Node;
  private seats: city_duel_unit[] = [];
  /**
   * Made once, by the first `showBracket` that runs in the final, and only filled anew after that.
   */
  private bracket: city_duel7_unit | undefined;
  /**
   * Starts at -1 so that the first phase read counts as a change and runs `enter`.
   */
  private phase = -1;
  private hasResults = false;
  /**
   * Empty until the first answer; `showWinners` then falls back on its defaults.
   */
  private winners: Partial<FightParty.MsgGetFirstWinRsp> = {};

  /**
   * The seats have to be made before `followPhase`, since that runs `enter`, which may fill them
   * at once.
   */
  override initWidget(): void {
    this.seats = SEATS.map(([x, y]) => {
      const node = this.pfSeat.instantiate();
      // `SEATS` counts downwards while y grows upwards: [130, 758] becomes (130, -758).
      node.setPosition(x, -y);
      this.ndSeats.addChild(node);
      return node.getComponent(this.pfSeat.script) as city_duel_unit;
    });
    this.txtDetail.string = i18n(TEXT.hours, hoursOf(HOURS.seats), hoursOf(HOURS.finals));
    this.followState(() => this.showCheer(), 'MsgTourInfoRsp', 'MsgCountUpdate', 'MsgAllCountRsp');
    this.addStateLister(() => this.showSeats(), 'MsgFirstListRsp');
    this.followState(() => this.showBracket(), 'MsgLastListRsp', 'MsgLastRankRsp');
    this.addStateLister(winners => this.showWinners(winners), 'MsgGetFirstWinRsp');
    this.showCheer();
    this.followPhase();
  }

  override update(dt: number): void {
    super.update(dt);
    this.followPhase();
  }

  // ---- phases

  private followPhase(): void {
    const { index: phase } = boolTourNowTimeState();
    if (phase !== this.phase) this.enter(phase);
    // Turns true once per final: 19 seconds after the beginning it is still false, at 20 the
    // results are asked for. Whoever opens the page when all is over gets them right away.
    const hasResults = phase === over || (phase === final && getActOpenSeconds(HOURS.finals) >= DELAY);
    if (hasResults === this.hasResults) return;
    this.hasResults = hasResults;
    if (hasResults) kivra.Net.request(Proto_MAP.FightParty.MsgLastRankReq);
    this.showBracket();
  }

  /**
   * `phase` is set first because `isFinal`, `showWinners` and `showBracket` all read it. Drawing
   * comes before the requests, so the page shows what is in the store while the answers are on
   * their way.
   */
  private enter(phase: number): void {
    const { Net } = kivra;
    const { MsgFirstListReq, MsgLastListReq, MsgSecListReq, MsgGetFirstWinReq } = Proto_MAP.FightParty;
    this.phase = phase;
    this.ndScenes.forEach((scene, place) => {
      // Place 0, the seats, is on while `isFinal` is false; place 1, the final, while it is true.
      scene.active = this.isFinal === !!place;
    });
    this.showWinners(this.winners);
    Net.request(MsgGetFirstWinReq);
    if (this.isFinal) {
      this.showBracket();
      Net.request(MsgLastListReq);
      Net.request(MsgSecListReq);
    } else {
      this.showSeats();
      Net.request(MsgFirstListReq);
    }
  }

  /** From the hour on in which the finalists are known. */
  private get isFinal(): boolean {
    // Compares by number, so the order of the values in `TOURNAMENT_PHASE` matters here.
    return this.phase >= final;
  }

  // ---- what is shown

  private showSeats(): void {
    const { list = [] } = kivra.NewStore.getData('FirstList');
    this.seats.forEach((seat, place) => {
      seat.initData(
        place,
        list.find(({ rank }) => rank === place + 1),
      );
    });
  }

  private showBracket(): void {
    // Answers may arrive in other phases as well; without this the bracket would be made before it
    // is needed.
    if (!this.isFinal) return;
    if (!this.bracket) {
      const node = this.pfChild.instantiate();
      this.ndChild.addChild(node);
      this.bracket = node.getComponent(this.pfChild.script) as city_duel7_unit;
    }
    const { list: finals = [] } = kivra.NewStore.getData('LastRank');
    const { list: players = [] } = kivra.NewStore.getData('LastList');
    const common = { showFinal: true, nowStatus: this.phase };
    // Until the results are due and have come, the plates are filled from the list of players,
    // without any winners.
    if (this.hasResults && finals.length) {
      // The store has the best player last, the bracket wants him first. `toReversed` makes a
      // copy; turning the stored list itself around would flip the order at every redraw.
      const list = finals.map(({ group, list: ranked }) => ({ group, list: ranked?.toReversed() }));
      this.bracket.setData({ ...common, list, showResult: true });
    } else this.bracket.setData({ ...common, list: players });
  }

  /**
   * Runs for each answer and again from `enter` with the kept one, since title and champion change
   * with the phase.
   */
  private showWinners(winners: Partial<FightParty.MsgGetFirstWinRsp>): void {
    // Without a list of servers the range is 1 to 20. A list such as [7, 7] has equal ends and
    // takes the title for a single server.
    const { name, oldName = '', servList: [from = 1, to = 20] = [] } = winners;
    // While these phases last, a name that came with the answer is held back and the text for
    // nobody is shown instead.
    const isUndecided = this.phase === second || this.phase === final;
    const stage = i18n(STAGES[this.phase as keyof typeof STAGES]);
    this.winners = winners;
    this.txtTitle.string = from === to ? i18n(TEXT.ownTitle, from, stage) : i18n(TEXT.title, from, to, stage);
    this.txtNowWin.string = i18n(TEXT.champion, (!isUndecided && name) || lang.ReadyMaster);
    this.ndLastWin.active = !!oldName;
    this.txtLastWin.string = i18n(TEXT.former, oldName);
  }

  // ---- buttons

  private get canCheer(): boolean {
    // Without a counter both numbers are 0 and thus equal, so cheering counts as possible.
    const { today = 0, todayall = 0 } = getOneTypeCount(COUNTER.cheer) ?? {};
    return today === todayall;
  }

  private showCheer(): void {
    this.txtCheerButton.string = lang.TourCheerTxt[this.canCheer ? 0 : 1];
    dressButton(this.ndCheer, this.canCheer ? 'red' : 'off');
  }

  didClickCheer(): void {
    // Asked again here, so that a tap sends nothing while the button is dressed as off.
    if (this.canCheer) kivra.Net.request(Proto_MAP.FightParty.MsgSupportFightReq);
  }

  didClickBuyCheer(): void {
    kivra.ViewMgr.showUI('city_duel5_pop');
  }

  didClickBox(): void {
    kivra.ViewMgr.showUI('city_duel3_pop');
  }

  didClickShowRank(): void {
    kivra.ViewMgr.showUI('city_duel7_sys');
  }

  didClickOpenShop(): void {
    openDesignatedUI(VIEW.ladderShop, { mallId: ITEM.guessTicket });
  }

  /** The question mark of the hub. */
  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rule);
  }
}

register(city_duel3_sys);
