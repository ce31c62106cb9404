import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, OPAQUE, register } from '../../../engine';
import { READY, TAKEN } from '../../../global/rewards';
import { PALE, REWARD_STATES, type reward_row } from '../../../kit/offers/reward_row';
import { ENOUGH, look } from '../../../kit/text';
import type { CellItem } from '../../../kit/things/item_cell';

interface RushReward {
  title: string;
  items: readonly CellItem[];
  /** What the player has reached, and what is asked for. */
  value: number;
  goal: number;
  /** 0 not reached yet, 1 to be claimed, 2 claimed. */
  status: number;
  claim(): void;
}

/** The reward of a goal. */
export class rush_reward_unit extends BaseComponent {
  row!: reward_row;
  ndTitle!: Node;
  lbTitle!: Label;
  lbCount!: Label;
  private claim!: () => void;

  initData(_index: number, { title, items, value, goal, status, claim }: RushReward): void {
    this.row.setReward({ title: '', items, state: REWARD_STATES[status] });
    this.lbTitle.string = title;
    this.lbCount.string = `(${value}/${goal})`;
    this.lbCount.node.color = status === READY ? ENOUGH : look.note.color;
    this.ndTitle.opacity = status === TAKEN ? PALE : OPAQUE;
    this.claim = claim;
  }

  didClickClaim(): void {
    this.claim();
  }
}

register(rush_reward_unit);
