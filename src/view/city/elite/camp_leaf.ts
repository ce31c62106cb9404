import { Component, type Label, type Node, register } from '../../../engine';
import type { hero_stand } from '../recruit/hero_stand';

/** How far the chosen one stands out. */
const RISE = 12;

/** A camp on a leaf of the folding screen. */
export class camp_leaf extends Component {
  ndLeaf!: Node;
  ndLight!: Node;
  ndFrameOn!: Node;
  ndMask!: Node;
  hero!: hero_stand;
  txtCount!: Label;
  ndRates!: Node;
  /** What taps on the leaf and on its list do. */
  tapped: (() => void) | undefined;
  askedFor: (() => void) | undefined;

  override onLoad(): void {
    this.ndLeaf.on('click', () => this.tapped?.(), this);
    this.ndRates.on('click', () => this.askedFor?.(), this);
  }

  setChosen(on: boolean): void {
    this.ndLight.active = this.ndFrameOn.active = on;
    this.ndMask.active = !on;
    this.ndLeaf.y = on ? RISE : 0;
  }
}

register(camp_leaf);
