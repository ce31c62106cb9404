import { Component, Node, register, Sprite, type SpriteFrame } from '../../engine';
import type { PageView } from './page_view';

/** A dot for each page, the one of the current page in another picture. */
export class PageViewIndicator extends Component {
  static override readonly copied = ['spacing'];

  pageView!: PageView;
  /** Of the current page, and of all others. */
  spriteFrame: SpriteFrame | null = null;
  spriteFrame2: SpriteFrame | null = null;
  /** From the middle of a dot to that of the next one. */
  spacing = 32;

  override onLoad(): void {
    this.pageView.node.on('page-turning', this.show, this);
    this.show();
  }

  override onDestroy(): void {
    this.pageView.node.targetOff(this);
  }

  private show(): void {
    const { length } = this.pageView.getPages();
    const dots = this.node.children.map(({ components: [sprite] }) => sprite as Sprite);
    while (dots.length < length) {
      const dot = new Node('dot');
      this.node.addChild(dot);
      dots.push(dot.addComponent(Sprite));
    }
    for (const [index, dot] of dots.entries()) {
      dot.node.active = index < length;
      dot.node.x = (index - (length - 1) / 2) * this.spacing;
      dot.spriteFrame = index === this.pageView.getCurrentPageIndex() ? this.spriteFrame : this.spriteFrame2;
    }
  }
}

register(PageViewIndicator);
