/*
 * A tap asks the page view for the neighbouring page, and the view's "page-turning" event then
 * brings both arrows up to date.
 */
import { Component, type Node, register } from '../../engine';
import { onTap } from './arrow';
import type { PageView } from './page_view';

/** Arrows that turn pages. Each hides where nothing follows. */
export class PageMove extends Component {
  pageView!: PageView;
  left!: Node;
  right!: Node;

  override onLoad(): void {
    onTap(this.left, () => this.pageLeft());
    onTap(this.right, () => this.pageRight());
    this.pageView.node.on('page-turning', this.showArrows, this);
    this.showArrows();
  }

  override onDestroy(): void {
    this.pageView.node.targetOff(this);
  }

  pageLeft(): void {
    // On the first page this asks for -1, which scrollToPage clamps to 0.
    this.pageView.scrollToPage(this.pageView.getCurrentPageIndex() - 1);
  }

  pageRight(): void {
    this.pageView.scrollToPage(this.pageView.getCurrentPageIndex() + 1);
  }

  private showArrows(): void {
    const index = this.pageView.getCurrentPageIndex();
    this.left.active = index > 0;
    // Without pages the index is 0 and the last one -1, so both arrows hide.
    this.right.active = index < this.pageView.getPages().length - 1;
  }
}

register(PageMove);
