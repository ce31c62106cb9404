import { Component, frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../engine';
import type { CellItem } from '../things/item_cell';
import type { item_row } from '../things/item_row';

/** By the number in which the server tells them. */
export const REWARD_STATES = ['waiting', 'ready', 'got'] as const;
/** What each lies on. */
export const REWARD_FRAMES = ['row', 'row-on', 'row-off'];
/** The chest of each, in plain wood: another material ends the name. */
export const REWARD_CHESTS = ['chest', 'chest-ready', 'chest-open'];

interface Reward {
  title: string;
  items: readonly CellItem[];
  state: (typeof REWARD_STATES)[number];
  /** What is missing. */
  note?: string;
}

/** The opacity of what is past: claimed, or sold out. */
export const PALE = 140;

/** A reward that is to be earned, to be claimed, or claimed. */
export class reward_row extends Component {
  spFrame!: Sprite;
  lbTitle!: Label;
  lbNote!: Label;
  items!: item_row;
  ndClaim!: Node;
  ndStamp!: Node;

  setReward({ title, items, state, note = '' }: Reward): void {
    this.spFrame.spriteFrame = frameByName(REWARD_FRAMES[REWARD_STATES.indexOf(state)]);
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
