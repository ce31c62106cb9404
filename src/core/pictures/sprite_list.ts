import { Component, type Node, register, Sprite, type SpriteFrame } from '../../engine';

/** Frames of one node, one for each look. */
export interface SpriteFrameList {
  sprite: readonly SpriteFrame[];
}

/** Switches its node (entry 0) and its children (entries 1 and on) between prepared looks. */
export class SpriteList extends Component {
  static override readonly copied = ['spriteList', 'index'];

  private lists: readonly SpriteFrameList[] = [];
  private look = 0;

  get spriteList(): readonly SpriteFrameList[] {
    return this.lists;
  }
  set spriteList(lists: readonly SpriteFrameList[]) {
    this.lists = lists;
    this.apply();
  }

  get index(): number {
    return this.look;
  }
  /** Counts on from the start beyond the last look; below 0 it is the last one. */
  set index(index: number) {
    const count = Math.max(0, ...this.lists.map(({ sprite }) => sprite.length));
    const look = Number(index) % count || 0;
    this.look = look < 0 ? count - 1 : look;
    this.apply();
  }

  setIndex(index: number): void {
    this.index = index;
  }

  setSpriteList(lists: readonly SpriteFrameList[]): void {
    this.spriteList = lists;
  }

  private apply(): void {
    if (!this.node) return;
    const nodes: readonly Node[] = [this.node, ...this.node.children];
    this.lists.forEach(({ sprite: frames }, place) => {
      const sprite = frames.length ? nodes[place]?.getComponent(Sprite) : null;
      if (sprite) sprite.spriteFrame = frames[Math.floor(this.look)] ?? null;
    });
  }
}

register(SpriteList);
