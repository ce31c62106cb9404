import { RedPoint } from '../core/component/redpoint';
import { Component, Layout, type Node, register, type Scroll } from '../engine';

const SECONDS = 0.25;

/** Tabs that scroll sideways: arrows tell where there are more. */
export class tab_strip extends Component {
  scroll!: Scroll;
  /** They tell where there is more, and whether something calls there. */
  ndBack!: Node;
  ndOn!: Node;
  /** The first is chosen before the tabs have their places. */
  private sought: Node | undefined;
  private readonly badges = new Map<Node, RedPoint | undefined>();

  override onLoad(): void {
    this.ndBack.on('click', () => this.move(-1), this);
    this.ndOn.on('click', () => this.move(1), this);
  }

  /** Brings a tab into sight, with a part of the next one where there is one. */
  show(tab: Node): void {
    this.sought = tab;
  }

  private moveTo(tab: Node): void {
    const { scroll } = this;
    scroll.content.getComponent(Layout)?.updateLayout();
    const { x, width } = tab;
    const offset = Math.min(scroll.offset.x, x - width);
    scroll.scrollToOffset(Math.max(offset, x + width - scroll.node.width), 0, SECONDS);
  }

  /** As far as what was cut off at the edge stands free of the other arrow. */
  private move(way: number): void {
    const { scroll } = this;
    const { width } = this.tabs[0];
    const tabs = Math.max(1, Math.floor(scroll.node.width / width) - 2);
    scroll.scrollToOffset(scroll.offset.x + way * tabs * width, 0, SECONDS);
  }

  private get tabs(): readonly Node[] {
    return this.scroll.content.children;
  }

  override update(): void {
    const { scroll, ndBack, ndOn, sought } = this;
    this.sought = undefined;
    if (sought) this.moveTo(sought);
    const { x } = scroll.offset;
    this.showArrow(ndBack, x > 1, tab => tab.x - tab.width / 2 < x);
    this.showArrow(ndOn, x < scroll.maxOffset.x - 1, tab => tab.x + tab.width / 2 > x + scroll.node.width);
  }

  private showArrow(arrow: Node, leadsOn: boolean, isBeyond: (tab: Node) => boolean): void {
    arrow.active = leadsOn;
    arrow.children[0].active = this.tabs.some(tab => this.badgeOf(tab)?.rpNode?.active && isBeyond(tab));
  }

  private badgeOf(tab: Node): RedPoint | undefined {
    if (!this.badges.has(tab)) this.badges.set(tab, tab.getComponentsInChildren(RedPoint)[0]);
    return this.badges.get(tab);
  }
}

register(tab_strip);
