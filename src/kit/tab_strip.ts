import { RedPoint } from '../core/component/redpoint';
import { type Node, register, type Scroll } from '../engine';
import { tab_bar } from './tab_bar';

const SECONDS = 0.25;

/** Tabs that scroll: the chosen one comes into sight. */
export class tab_strip extends tab_bar {
  scroll!: Scroll;
  /** They tell where there is more, and whether something calls there. */
  ndBack!: Node;
  ndOn!: Node;
  /** Chosen before the tabs had their places, perhaps. */
  private sought: Node | undefined;
  private badges: (RedPoint | undefined)[] = [];

  override onLoad(): void {
    super.onLoad();
    this.badges = this.tabs.map(tab => tab.getComponentsInChildren(RedPoint)[0]);
    this.ndBack.on('click', () => this.move(-1), this);
    this.ndOn.on('click', () => this.move(1), this);
  }

  override choose(index: number): void {
    super.choose(index);
    this.sought = this.tabs[index];
  }

  /** Brings a tab into sight, with a part of the next one where there is one. */
  private show({ x, width }: Node): void {
    const { scroll } = this;
    const offset = Math.min(scroll.offset.x, x - width);
    scroll.scrollToOffset(Math.max(offset, x + width - scroll.node.width), 0, SECONDS);
  }

  private move(tabs: number): void {
    const { scroll } = this;
    scroll.scrollToOffset(scroll.offset.x + tabs * this.tabs[0].width, 0, SECONDS);
  }

  override update(): void {
    const { scroll, ndBack, ndOn, sought } = this;
    this.sought = undefined;
    if (sought) this.show(sought);
    const { x } = scroll.offset;
    this.showArrow(ndBack, x > 1, tab => tab.x - tab.width / 2 < x);
    this.showArrow(ndOn, x < scroll.maxOffset.x - 1, tab => tab.x + tab.width / 2 > x + scroll.node.width);
  }

  private showArrow(arrow: Node, leadsOn: boolean, isBeyond: (tab: Node) => boolean): void {
    arrow.active = leadsOn;
    arrow.children[0].active = this.badges.some((badge, i) => badge?.rpNode?.active && isBeyond(this.tabs[i]));
  }
}

register(tab_strip);
