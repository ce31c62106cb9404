import { Component, type Node, Scroll } from '../../engine';

/**
 * Couples a list with the one that it stands in, such as the rewards in a row: one drag moves both, each in its own
 * direction. Unless told otherwise these are the list on its own node and the nearest one above.
 */
export class ScrollMove extends Component {
  static override readonly copied = ['childScroll', 'parentScroll'];

  childScroll: Scroll | undefined;
  parentScroll: Scroll | undefined;

  override onLoad(): void {
    this.childScroll ??= this.node.getComponent(Scroll) ?? undefined;
    this.parentScroll ??= scrollAbove(this.childScroll?.node.parent);
    this.couple();
  }

  setChildScroll(view: Scroll): void {
    if (this.childScroll) this.childScroll.outer = undefined;
    this.childScroll = view;
    this.couple();
  }

  setParentScroll(view: Scroll): void {
    this.parentScroll = view;
    this.couple();
  }

  private couple(): void {
    if (this.childScroll) this.childScroll.outer = this.parentScroll;
  }
}

function scrollAbove(node?: Node | null): Scroll | undefined {
  return node ? (node.getComponent(Scroll) ?? scrollAbove(node.parent)) : undefined;
}
