import { Component, frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { READY, TAKEN } from '../../../global/rewards';
import { PALE, REWARD_CHESTS } from '../../../kit/offers/reward_row';

interface BossBox {
  percent: number;
  /** 0 locked, 1 to be claimed, 2 claimed. */
  status: number;
  choose(): void;
}

/** By place, from the lowest share of health on: plain wood comes last. */
const MATERIALS = ['-qilin', '-gold', '-silver', '-jade', ''];
const GREY = 1;

/** What a tyrant leaves when he is hurt so much. */
export class monthmid_bossbox_unit extends Component {
  spChest!: Sprite;
  ndGlow!: Node;
  /** Begins a part of the bar. */
  ndLine!: Node;
  lbPercent!: Label;
  private choose: (() => void) | undefined;

  override onLoad(): void {
    this.node.on('click', () => this.choose?.(), this);
  }

  initData(index: number, { percent, status, choose }: BossBox): void {
    this.spChest.spriteFrame = frameByName(`${REWARD_CHESTS[status]}${MATERIALS[index % MATERIALS.length]}`);
    this.spChest.state = status === TAKEN ? GREY : 0;
    this.ndGlow.active = status === READY;
    this.ndLine.active = index > 0;
    this.lbPercent.string = `${percent}%`;
    this.lbPercent.node.opacity = status === TAKEN ? PALE : OPAQUE;
    this.choose = choose;
  }
}

register(monthmid_bossbox_unit);
