import { Component, frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../engine';
import type { CellItem } from '../things/item_cell';
import type { item_row } from '../things/item_row';

interface Reward {
  title: string;
  items: readonly CellItem[];
  state: 'waiting' | 'ready' | 'got';
  /** What is missing. */
  note?: string;
}

const FRAMES = { waiting: 'row', ready: 'row-on', got: 'row-off' };
const PALE = 140;

/** A reward that is to be earned, to be claimed, or claimed. */
export class reward_row extends Component {
  spFrame!: Sprite;
  lbTitle!: Label;
  lbNote!: Label;
  items!: item_row;
  ndClaim!: Node;
  ndStamp!: Node;

  setReward({ title, items, state, note = '' }: Reward): void {
    this.spFrame.spriteFrame = frameByName(FRAMES[state]);
    this.lbTitle.string = title;
    this.lbNote.string = state === 'waiting' ? note : '';
    this.items.setItems(items);
    this.ndClaim.active = state === 'ready';
    this.ndStamp.active = state === 'got';
    const isPast = state === 'got';
    this.items.node.opacity = isPast ? PALE : OPAQUE;
    this.lbTitle.node.opacity = isPast ? PALE : OPAQUE;
  }
}

register(reward_row);
