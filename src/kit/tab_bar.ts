import { Component, type Node, register } from '../engine';
import type { tab_strip } from './tab_strip';

/** Pages of a screen by their tabs. None is on until the screen chooses one. */
export class tab_bar extends Component {
  /** A tab without its page, hidden here, leaves no gap. */
  tabs!: Node[];
  /** What covers a tab while it is on. */
  covers!: Node[];
  /** Told of each page that is to be shown. */
  chosen: ((index: number) => void) | undefined;
  /** Holds them when they scroll. */
  strip: tab_strip | undefined;
  index = -1;

  override onLoad(): void {
    this.tabs.forEach((tab, index) => {
      tab.on('click', () => this.choose(index), this);
    });
  }

  choose(index: number): void {
    if (index === this.index) return;
    this.index = index;
    this.covers.forEach((cover, each) => {
      cover.active = each === index;
    });
    this.strip?.show(this.tabs[index]);
    this.chosen?.(index);
  }
}

register(tab_bar);
