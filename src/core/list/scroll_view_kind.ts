import { type Node, Scroll } from '../../engine';
import type { RowPrefab, scrollview_item } from './scroll_view_item';
import type { Extent } from './scroll_view_places';

/** Length that is expected of a row whose own length depends on what it shows. */
const UNMEASURED = 100;

/** Rows out of sight that keep what they show, so that it is there at once when the player scrolls back. */
const KEPT = 40;

/** The rows of one prefab: how large they are until they are measured, and the holders that are not in sight. */
export class RowKind {
  readonly extent: Extent;
  /** Built to be measured; the first row will be this one. */
  private sample: Node | undefined;
  private readonly free: scrollview_item[] = [];
  /** Rows out of sight by their entries, the one that left longest ago first. */
  private readonly kept = new Map<number, scrollview_item>();

  constructor(
    private readonly prefab: RowPrefab,
    vertical: boolean,
  ) {
    this.sample = prefab.instantiate();
    const { width, height } = this.sample;
    this.extent = vertical
      ? { along: height || UNMEASURED, across: width }
      : { along: width || UNMEASURED, across: height };
  }

  build(): Node {
    const row = this.sample ?? this.prefab.instantiate();
    this.sample = undefined;
    return row;
  }

  /** The holder that still shows an entry, or else one that may show another. */
  take(index: number): scrollview_item | undefined {
    const same = this.kept.get(index);
    if (!same && this.free.length) return this.free.pop();
    const [oldest] = this.kept.size < KEPT ? [] : this.kept.values();
    const holder = same ?? oldest;
    if (!holder) return undefined;
    this.kept.delete(holder.index);
    if (!same) {
      holder.isInit = false;
      // how far a list in the row was scrolled belongs to the old entry
      for (const scroll of holder.node.getComponentsInChildren(Scroll)) scroll.scrollToOffset(0, 0);
    }
    return holder;
  }

  /** Takes a row that went out of sight. It keeps what it shows, in case it comes back. */
  keep(holder: scrollview_item): void {
    if (holder.isInit) this.kept.set(holder.index, holder);
    else this.free.push(holder);
    holder.node.active = false;
  }

  /** Frees a row for any other entry. */
  release(holder: scrollview_item): void {
    holder.isInit = false;
    this.free.push(holder);
  }

  /** Frees the row that is kept for an entry: the entry has changed. */
  forget(index: number): void {
    const holder = this.kept.get(index);
    if (holder && this.kept.delete(index)) this.release(holder);
  }

  /** Frees all rows that are kept: the list is a new one. */
  forgetAll(): void {
    for (const index of [...this.kept.keys()].reverse()) this.forget(index);
  }

  /** Hides the free rows that found no entry. */
  rest(): void {
    for (const { node } of this.free) node.active = false;
  }
}
