import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, OPAQUE, register } from '../../../engine';
import { TAKEN, WAITING } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { PALE, REWARD_STATES, type reward_row } from '../../../kit/offers/reward_row';
import { ENOUGH, SHORT } from '../../../kit/text';
import type { CellItem } from '../../../kit/things/item_cell';

interface FloorReward {
  reward: readonly CellItem[];
  /** The floor that is asked for, and how high the player has come today. */
  allCount: number;
  nowCount: number;
  /** 0 not reached yet, 1 to be claimed, 2 claimed. */
  state: number;
  claim(): void;
}

const FLOOR = 1002866;

/** The reward of a floor. */
export class endless_reward2_unit extends BaseComponent {
  row!: reward_row;
  ndTitle!: Node;
  lbFloor!: Label;
  lbCount!: Label;
  ndWaiting!: Node;
  private claim!: () => void;

  initData(_index: number, { reward, allCount, nowCount, state, claim }: FloorReward): void {
    // it may have been reached on another day
    const reached = state === WAITING ? nowCount : Math.max(nowCount, allCount);
    this.row.setReward({ title: '', items: reward, state: REWARD_STATES[state] });
    this.lbFloor.string = i18n(FLOOR, allCount);
    this.lbCount.string = `(${reached}/${allCount})`;
    this.lbCount.node.color = allCount <= reached ? ENOUGH : SHORT;
    this.ndTitle.opacity = state === TAKEN ? PALE : OPAQUE;
    this.ndWaiting.active = state === WAITING;
    this.claim = claim;
  }

  didClickClaim(): void {
    this.claim();
  }
}

register(endless_reward2_unit);
