import type { Common, WangZhe } from '../../../../content/made/messages';
import { BATTLE, COUNTER, CURRENCY, HOURS } from '../../../../content/names';
import { VICTORY } from '../../../../content/rules/hegemony';
import { type Label, Layout, type Node, register, type Scroll } from '../../../engine';
import { boolWangZheNowTimeState, hoursOf } from '../../../helpers/day_windows';
import { i18n } from '../../../helpers/i18n';
import { placeText } from '../../../helpers/ranks';
import { tell } from '../../../helpers/tell';
import { getMoneyCount, getOneTypeCount } from '../../../helpers/things/counts';
import { itemEnough } from '../../../helpers/things/prices';
import type { row_grid } from '../../../kit/row_grid';
import { look, SHORT_ON_DARK } from '../../../kit/text';
import type { BattleReport } from '../../../mgrs/battle/report';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';
import { view_base } from '../../view_base';
import { CHALLENGES, fleetOf, isChallenger, MATCHES, mayChallenge } from './fleet';
import { startBattle } from './hegemony_load_sys';
import type { hegemony_unit } from './hegemony_unit';

/** Rows of `i18n`. */
const TEXT = {
  matches: 1002999,
  challenges: 1003000,
  points: 1003001,
  tries: 1003003,
  buy: 1003005,
  usedUp: 1001390,
  rule: 1003020,
};
/** The list of the contest itself. */
const CONTEST = 0;
/** Between rows of ships: without buttons they need less room. */
const CLOSER = -96;

/** The hegemony: by day the player is matched, in the evening the first challenge each other. */
export class hegemony_sys extends view_base {
  txtTitle!: Label;
  scFleet!: Scroll;
  vexaScoll!: row_grid<hegemony_unit>;
  ndLayout!: Node;
  /** Drum and button, while players are matched. */
  ndUnder!: Node;
  txtRank!: Label;
  txtCount!: Label;
  /** Shown when no try is left. */
  txtTips!: Node;
  /** Shown to who stands too far behind to challenge anybody. */
  ndBehind!: Node;
  /** Seconds between two looks at who stands where. */
  _updateRankTime = 5;
  private phase = 0;
  private sinceUpdate = 0;
  /** Of a match whose opponent has not been announced yet. */
  private report: BattleReport | undefined;

  override initWidget(): void {
    this.addStateLister(report => {
      if (report.type === BATTLE.hegemony) this.report = report;
    }, 'MsgBattleRsp');
    this.addStateLister(standing => this.hear(standing), 'MsgWangZheUpdateRankRsp');
    this.addStateLister(() => this.showFleet(), 'MsgGetWZRankListRsp');
    this.followState(() => this.showTries(), 'MsgCountUpdate', 'MsgAllCountRsp');
    this.showPhase();
  }

  override update(dt: number): void {
    super.update(dt);
    this.sinceUpdate += dt;
    if (boolWangZheNowTimeState().index !== this.phase) {
      this.scFleet.scrollToTop();
      this.showPhase();
    } else if (this.sinceUpdate >= this._updateRankTime) this.askForPlaces();
  }

  /** Shows what goes on now. */
  private showPhase(): void {
    this.phase = boolWangZheNowTimeState().index;
    const isMatching = this.phase === MATCHES;
    const fleet = this.ndLayout.getComponent(Layout) as Layout;
    const [title, hours] = isMatching ? [TEXT.matches, HOURS.matches] : [TEXT.challenges, HOURS.challenges];
    this.txtTitle.string = `${i18n(title)} ${hoursOf(hours)}`;
    this.ndUnder.active = isMatching;
    fleet.spacingY = isMatching ? CLOSER : 0;
    fleet.updateLayout();
    this.showStanding();
    this.showFleet();
    this.askForPlaces();
  }

  /** Others fight, too: the own place changes with the list. */
  private askForPlaces(): void {
    this.sinceUpdate = 0;
    kivra.Net.request(Proto_MAP.WangZhe.MsgWangZheInfoReq);
    kivra.Net.request(Proto_MAP.WangZhe.WangZheRankInfoReq, { index: CONTEST });
  }

  // ---- what is shown

  private showTries(): void {
    const { today = 0, todayall = 0 } = getOneTypeCount(COUNTER.hegemony) ?? {};
    const { rank } = kivra.NewStore.getData('WangZheRank');
    this.txtTips.active = !today;
    this.ndBehind.active = !!today && this.phase === CHALLENGES && !isChallenger(rank);
    this.txtCount.string = i18n(TEXT.tries, today, todayall);
    this.txtCount.node.color = today ? look.scene.color : SHORT_ON_DARK;
  }

  private showStanding(): void {
    const { rank, point = 0 } = kivra.NewStore.getData('WangZheRank');
    this.txtRank.string = `${i18n(TEXT.points)}${point}  ${placeText(rank)}`;
    this.showTries();
  }

  private showFleet(): void {
    const { phase } = this;
    const { rank: own } = kivra.NewStore.getData('WangZheRank');
    const ships = fleetOf(phase, kivra.NewStore.getData('WangZheAllRank')[CONTEST] ?? [], own);
    this.vexaScoll.showItem(
      ships.map(item => ({
        item,
        canChallenge: mayChallenge(phase, own, item?.rank),
        click: rival => this.challenge(rival),
      })),
    );
  }

  /** Nobody will announce the opponent any more. */
  override onDestroy(): void {
    super.onDestroy();
    startBattle(this.report);
  }

  // ---- battles

  /** An opponent is shown before the battle is. */
  private hear({ name, head, myName }: Partial<WangZhe.MsgWangZheUpdateRankRsp>): void {
    const { report: battleInfo } = this;
    this.report = undefined;
    if (!name) {
      this.showStanding();
      this.showFleet();
      return;
    }
    globalThis.ProName = name;
    kivra.ViewMgr.showUI('hegemony_load_sys', null, 0, { name, head, myName, battleInfo });
  }

  didClickMatch(): void {
    this.withTry(() => askForBattle({ gains: [VICTORY] }, Proto_MAP.WangZhe.MsgPointBattleReq));
  }

  private challenge({ name, rank: key }: Common.RankEntry): void {
    this.withTry(() => askForBattle({ name, gains: [VICTORY] }, Proto_MAP.WangZhe.MsgRankBattleReq, { key }));
  }

  /** Without one the server takes the price of another, for which the player is asked first. */
  private withTry(fight: () => void): void {
    if (isBattleOpen()) return;
    const { today = 0, costcount = 0, buy = 0, toweekall = 0, buyweek = 0 } = getOneTypeCount(COUNTER.hegemony) ?? {};
    if (today) {
      fight();
      return;
    }
    if (buy >= costcount) {
      tell(TEXT.usedUp);
      return;
    }
    const count = Number(getMoneyCount(COUNTER.hegemony));
    kivra.ViewMgr.showAlert({
      describe: i18n(TEXT.buy, count, costcount - buy, toweekall - buyweek),
      sureCallback: () => {
        if (itemEnough({ id: CURRENCY.gold, count, showpop: true })) fight();
      },
    });
  }

  // ---- other buttons

  didClickRecords(): void {
    kivra.ViewMgr.showUI('hegemony_look_sys');
  }

  didClickRanks(): void {
    kivra.ViewMgr.showUI('hegemony_rank_sys');
  }

  didClickRewards(): void {
    kivra.ViewMgr.showUI('hegemony_reward_sys');
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rule);
  }
}

register(hegemony_sys);
