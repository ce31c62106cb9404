/*
 * Tints one node with the colour at a chosen place of a list. The setters store their value and
 * repaint at once, so target, list and place may come in any order; without a target nothing is
 * painted.
 */
import { type Color, Component, Node, register, toColor, WHITE } from '../../engine';

/** Switches a node's colour between prepared ones. */
export class ColorList extends Component {
  static override readonly copied = ['colorList', 'colorIndex', 'target'];

  private node_: Node | undefined;
  private place = 0;
  private colors: readonly Color[] = [];

  override onLoad(): void {
    if (!this.node_) this.target = this.node;
  }

  get target(): Node | undefined {
    return this.node_;
  }
  set target(node: Node | undefined) {
    if (!(node instanceof Node)) return;
    this.node_ = node;
    this.apply();
  }

  get colorIndex(): number {
    return this.place;
  }
  /** What is no whole number counts as 0. */
  set colorIndex(index: number | string) {
    // The text is tested, so "2" gives 2, while -1 and 1.5 give 0.
    this.place = /^\d+$/.test(String(index)) ? Number(index) : 0;
    this.apply();
  }

  get colorList(): readonly Color[] {
    return this.colors;
  }
  set colorList(colors: readonly Color[]) {
    this.colors = colors;
    this.apply();
  }

  addColor(color?: Color | string): void {
    this.colorList = color === undefined ? this.colors : [...this.colors, toColor(color)];
  }

  private apply(): void {
    // The place is kept even beyond the list, so a longer list set later shows its colour.
    if (this.node_) this.node_.color = this.colors[this.place] ?? WHITE;
  }
}

register(ColorList);
