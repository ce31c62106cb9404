import { Component, cloneNode, Node, type Point, register } from '../engine';
import { combat_str_item } from './combat_str_item';

type Fill<Args extends unknown[]> = (item: combat_str_item, ...args: Args) => void;

/** Texts that rise one after the other: each new one pushes the earlier ones further up and shortens their stay. */
export class combat_str<Args extends unknown[] = [text: string]> extends Component {
  /** So many show at once; the oldest makes room for one more. */
  maxNum = 5;
  defaultPos: Point = { x: 0, y: 0 };
  /** Where a text rises to, from its start, and how much further each push sends it. */
  maxOffset: Point = { x: 0, y: 140 };
  offsetAdd: Point = { x: 0, y: 40 };
  /** How large it swells, and how large it stays. */
  maxScale = 2;
  minScale = 1;
  speed = 8;
  delayStart = 0;
  delayFinish = 3;

  private fill!: Fill<Args>;
  private free: combat_str_item[] = [];
  private playing: combat_str_item[] = [];

  /** `fill` puts what `show` is given into a copy of the template. */
  init(template: Node, fill: Fill<Args>): void {
    this.fill = fill;
    this.free = Array.from({ length: this.maxNum }, () => {
      const item = new Node().addComponent(combat_str_item);
      item.node.active = false;
      item.pool = this;
      item.content = cloneNode(template);
      item.content.active = true;
      item.node.addChild(item.content);
      this.node.addChild(item.node);
      return item;
    });
  }

  show(...args: Args): combat_str_item | undefined {
    if (!this.free.length) this.playing[0]?.finishNow();
    for (const item of [...this.playing]) item.speedUp();
    const item = this.free.pop();
    if (!item) return undefined;
    this.fill(item, ...args);
    this.playing.push(item);
    item.play();
    return item;
  }

  itemFinish(item: combat_str_item): void {
    const place = this.playing.indexOf(item);
    if (place < 0) return;
    this.playing.splice(place, 1);
    this.free.push(item);
  }
}

register(combat_str);
