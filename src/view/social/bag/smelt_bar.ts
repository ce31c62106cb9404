import { Component, type Label, type Node, register } from '../../../engine';
import { Config } from '../../../tables/config';
import type { BagEntry } from '../things/base_bag_unit';
import { yieldsOf } from './yields';

/** Below the list: lets the player tick what is to go, one by one or by quality, and tells what is left of it. */
export class smelt_bar extends Component {
  /** There while the player chooses. */
  ndChoice!: Node;
  /** Boxes by quality, from 1. */
  ndQualities!: Node[];
  ndTicks!: Node[];
  lbYield!: Label;
  hint = '';
  private things: readonly BagEntry[] = [];
  private readonly ticked = new Set<number>();
  private readonly qualities = new Set<number>();

  get isOpen(): boolean {
    return this.ndChoice.active;
  }

  get uidList(): number[] {
    return [...this.ticked];
  }

  isTicked({ uid = 0 }: BagEntry): boolean {
    return this.ticked.has(uid);
  }

  open(things: readonly BagEntry[]): void {
    this.things = things;
    this.ndChoice.active = true;
    this.showYield();
  }

  close(): void {
    this.things = [];
    this.ndChoice.active = false;
    this.ticked.clear();
    this.qualities.clear();
    for (const tick of this.ndTicks) tick.active = false;
  }

  /** Ticks a thing, or takes its tick away. */
  toggle(uid: number): boolean {
    if (!this.ticked.delete(uid)) this.ticked.add(uid);
    this.showYield();
    return this.ticked.has(uid);
  }

  /** Ticks all things of the chosen qualities, and none besides. */
  toggleQuality(quality: number): void {
    const { things, qualities, ticked } = this;
    if (!qualities.delete(quality)) qualities.add(quality);
    this.ndTicks[quality - 1].active = qualities.has(quality);
    ticked.clear();
    for (const { id, uid = 0 } of things) if (qualities.has(Config('item')?.[id]?.quality ?? 1)) ticked.add(uid);
    this.showYield();
  }

  private showYield(): void {
    const going = this.things.filter(thing => this.isTicked(thing));
    this.lbYield.string = going.length ? `已选${going.length}件，可得 ${yieldsOf(going)}` : this.hint;
  }
}

register(smelt_bar);
