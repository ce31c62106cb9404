import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';

const TEXT = { won: 1002542, lost: 1001026 };

interface Contest {
  win: boolean;
  /** Of each battle: 0 for a victory, 1 for a defeat. */
  winNum: readonly number[];
  cityId: number;
}

/** How the contest for a seat has ended. */
export class fight_proresult_sys extends view_base {
  /** For a new governor. */
  ndSeal!: Node;
  txtResult!: Label;
  ndBattles!: Node[];
  spMarks!: Sprite[];
  private contest!: Contest;

  override initData(contest: Contest): void {
    this.contest = contest;
  }

  override initWidget(): void {
    const { win, winNum, cityId } = this.contest;
    this.ndSeal.active = win;
    this.txtResult.string = i18n(win ? TEXT.won : TEXT.lost, Config('countrycity')?.[cityId]?.name ?? '');
    for (const [place, node] of this.ndBattles.entries()) {
      node.active = place < winNum.length;
      this.spMarks[place].spriteFrame = frameByName(winNum[place] ? 'stamp-lost' : 'stamp-won');
    }
  }

  /** The battlefield is left with it. */
  override onDestroy(): void {
    super.onDestroy();
    if (!kivra.ViewMgr.isResetting) kivra.ViewMgr.closeUI('fight_bat_sys');
  }
}

register(fight_proresult_sys);
