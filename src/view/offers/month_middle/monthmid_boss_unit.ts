import { Component, type Label, register, type Sprite } from '../../../engine';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { showRank } from '../../../kit/people/medal';

export interface Hitter {
  /** 0 for who has not fought. */
  rank: number;
  name: string;
  damage: number;
  /** The boss's full health. */
  full: number;
}

/** Somebody who has hurt a tyrant. */
export class monthmid_boss_unit extends Component {
  spMedal!: Sprite;
  lbRank!: Label;
  lbName!: Label;
  lbDamage!: Label;
  lbShare!: Label;

  initData(_index: number, { rank, name, damage, full }: Hitter): void {
    showRank(rank, this.spMedal, this.lbRank);
    this.lbName.string = name;
    this.lbDamage.string = String(formatNumToBig(damage, undefined, undefined, undefined, true));
    this.lbShare.string = `${((damage / full) * 100).toFixed(1)}%`;
  }
}

register(monthmid_boss_unit);
