import type { Bag } from '../../../../content/made/messages';

const [VICTORY, DEFEAT] = ['result_win_sys', 'result_lose_sys'] as const;
/** Sums up several battles, of which the last has been seen. */
const SUMMARY = 'fight_proresult_sys';
/** Some battles of the campaign end with one. */
const TALK = 'plot_sys';
/** Types of rewards that are no result: the dialog shows them beside its own. */
const TOLD_ELSEWHERE = [12, 13, 15, 16, 17];
/** Seconds without any news, in the battle and after it, after which the player is led on to the result. */
const PATIENCE = { battle: 15, result: 3 };
/** However long a frame was: players may have left the page. */
const LONGEST_FRAME = 1;

/** Shows the result of a battle once its end has been seen, whatever comes early, late or never. */
export class ResultWatch {
  private hasEnded = false;
  /** Seconds since the last news. */
  private quiet = 0;
  /** A reward that came before the end has been seen. */
  private early: Bag.MsgRewardUpdate | undefined;

  /** `endNow` ends a battle that has come to a halt. */
  constructor(private readonly endNow: () => void) {}

  /** The battle goes on. */
  heard(): void {
    this.quiet = 0;
  }

  ended(): void {
    this.hasEnded = true;
    this.quiet = 0;
    if (this.early) this.showReward(this.early);
  }

  showReward(reward: Bag.MsgRewardUpdate): void {
    const { type, list } = reward;
    if (!(type > 0) || TOLD_ELSEWHERE.includes(type) || isHistory) return;
    if (!this.hasEnded) this.early = reward;
    else if (!ShowLose) kivra.ViewMgr.showUI(VICTORY, null, 0, { reward: list });
  }

  update(dt: number): void {
    this.quiet = kivra.ViewMgr.isUIExit(TALK) ? 0 : this.quiet + Math.min(dt, LONGEST_FRAME);
    if (this.quiet < (this.hasEnded ? PATIENCE.result : PATIENCE.battle)) return;
    this.quiet = 0;
    if (this.hasEnded) this.showResult();
    else this.endNow();
  }

  /** Only its dialog leads back to the stage: it must come, though no reward does. */
  private showResult(): void {
    const { Net, ViewMgr } = kivra;
    if (!Net.online || [VICTORY, DEFEAT, SUMMARY].some(name => ViewMgr.isUIExit(name))) return;
    ViewMgr.showUI(ShowLose ? DEFEAT : VICTORY, null, 0, { reward: ProReward });
  }
}
