/*
 * Shows who is on the entered field and how the player stands there. The answer to entering is
 * copied into `entry`, news of the war is merged into that copy, and the labels are drawn from it.
 * A new list of seats replaces the one shown, while the waiting time is worked out again on each
 * update. Two globals carry results to other code: `LegBatInfo` holds the texts of the standing,
 * and `ImRelive` is what a seat checks before it starts a fight.
 */
import type { AllianceWar } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { placeText } from '../../../helpers/ranks';
import { getServTime } from '../../../helpers/time';
import { look, SHORT_ON_DARK } from '../../../kit/text';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { view_base } from '../../view_base';
import type { legion_battlelist_unit } from './legion_battlelist_unit';
import { ownEntry } from './standings';

/** Rows of `i18n`. */
const TEXT = {
  hint: 1001224,
  score: 1001225,
  wins: 1001226,
  losses: 1001227,
  states: 1001228,
  buff: 1001229,
  penalty: 1001230,
};
/**
 * Places in the list of state texts as well as values of `status`, so their numbers cannot change
 * alone.
 */
const [READY, OUT] = [0, 2];

/** A field of the war between legions: everybody who holds a seat there, and how the player stands. */
export class legion_battlelist_sys extends view_base {
  lbTitle!: Label;
  lbRank!: Label;
  lbPoints!: Label;
  lbKills!: Label;
  lbStreak!: Label;
  lbBuff!: Label;
  lbState!: Label;
  lbScore!: Label;
  lbHint!: Label;
  svSeats!: ScrollView<legion_battlelist_unit>;
  private entry: Partial<AllianceWar.MsgEnterSceneRsp> = {};

  /**
   * Has to run before `initWidget`, which draws from the entry. The copy is there because
   * `followWar` writes into it, and the caller's object stays as it was.
   */
  override initData({ sceneData }: { sceneData: Partial<AllianceWar.MsgEnterSceneRsp> }): void {
    this.entry = { ...sceneData };
  }

  override initWidget(): void {
    const { name = '', score = 0 } = Config('alliscene')?.[EnterSceneId] ?? {};
    this.addStateLister(() => this.followWar(), 'AlliWarInfoUpdate');
    this.addStateLister(({ list = [] }) => this.showSeats(list), 'BattleListUpdate');
    this.addStateLister(() => this.close(), 'NetReconnected');
    this.lbTitle.string = name;
    this.lbHint.string = i18n(TEXT.hint);
    this.lbScore.string = i18n(TEXT.score, score);
    this.showStanding();
    this.showState();
    this.showSeats(this.entry.sceneData ?? []);
  }

  override onDestroy(): void {
    super.onDestroy();
    // While the view manager resets, the view goes without telling the server.
    if (kivra.ViewMgr.isResetting) return;
    // The view keeps no id of its own, so the global must still name this field when it is
    // destroyed.
    kivra.Net.request(Proto_MAP.AllianceWar.MsgLeaveSceneReq, { sceneId: EnterSceneId });
  }

  // ---- how the player stands

  /** Others may have fought with the player. */
  private followWar(): void {
    const { entry } = ownEntry(kivra.NewStore.getData('WarInfo').roleList);
    // Without an own entry in the list the numbers known so far stay. `cd` and `status` are not
    // touched here in either case.
    if (entry) {
      const { point, killCount, winCount } = entry;
      Object.assign(this.entry, { point, killCount, winCount });
    }
    this.showStanding();
  }

  private showStanding(): void {
    const { point = 0, killCount = 0 } = this.entry;
    // The rank comes from the list in the store, not from `entry`, so it is looked up afresh at
    // each drawing.
    this.lbRank.string = placeText(ownEntry(kivra.NewStore.getData('WarInfo').roleList).place);
    this.lbPoints.string = String(point);
    this.lbKills.string = String(killCount);
    this.lbStreak.string = this.streak || lang.NotHave;
    this.lbBuff.string = this.buff;
    // `winStr` gets its brackets only when there is a streak; without one it stays empty.
    globalThis.LegBatInfo = {
      rankNum: this.lbRank.string,
      score: point,
      killNum: killCount,
      addAttr: this.buff,
      winStr: this.streak && `(${this.streak})`,
    };
  }

  /**
   * The sign tells wins from losses: 3 gives the text for three wins, -3 the one for three losses,
   * and 0 gives no text.
   */
  private get streak(): string {
    const { winCount = 0 } = this.entry;
    return winCount ? i18n(winCount > 0 ? TEXT.wins : TEXT.losses, Math.abs(winCount)) : '';
  }

  private get buff(): string {
    const { winCount = 0 } = this.entry;
    // Both ends of a range count, and where ranges overlap the last row wins. A row without a
    // range gets [1, 0], which no number can fit.
    const row = Object.values(Config('linkwinbuff') ?? {}).findLast(({ wincount: [min, max] = [1, 0] }) => {
      return min <= winCount && winCount <= max;
    });
    if (!row) return lang.NotHave;
    // The table holds hundredths, and only the first attribute is read: 500 becomes 5 and takes
    // the buff text, while -500 takes the penalty text, also with 5.
    const value = (row.attr?.[0][1] ?? 0) / 100;
    return i18n(value > 0 ? TEXT.buff : TEXT.penalty, Math.abs(value));
  }

  override update(dt: number): void {
    super.update(dt);
    this.showState();
  }

  private showState(): void {
    const { cd = 0, status = READY } = this.entry;
    // `cd` is a moment on the server's clock, not a length. A rest of 2.3 shows as 3, and a moment
    // already past gives 0.
    const left = Math.max(0, Math.ceil(cd - getServTime()));
    // Once the wait is over the player counts as ready without a new message, so `ImRelive` turns
    // true by itself.
    const state = status === OUT && !left ? READY : status;
    globalThis.ImRelive = state !== OUT;
    // One text holds the names of all states, parted by "|" in the order of `status`.
    this.lbState.string = i18n(TEXT.states, left).split('|')[state];
    this.lbState.node.color = state === OUT ? SHORT_ON_DARK : look.accent.color;
  }

  // ---- the others

  private showSeats(list: readonly AllianceWar.Seat[]): void {
    // Positions are counted before the player's own seat is taken out, because a fight is asked
    // for by position. If the player sits second of three, the others keep 1 and 3.
    const seats = list.map((sceneData, place) => ({ sceneData, pos: place + 1 }));
    this.svSeats.showItem(seats.filter(({ sceneData }) => sceneData.roleId !== RoleId));
  }
}

register(legion_battlelist_sys);
