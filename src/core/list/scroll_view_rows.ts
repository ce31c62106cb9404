import { Node } from '../../engine';
import type { ScrollView } from './scroll_view';
import { scrollview_item } from './scroll_view_item';
import { RowKind } from './scroll_view_kind';

/** The kind of all rows, where nobody tells them apart. */
const ONLY_KIND = 1;

/** The rows of a list near its visible part, and those that wait to be needed again. */
export class ListRows {
  /** By the index of their entries, in the order in which they came into sight. */
  readonly held = new Map<number, scrollview_item>();
  /** Length of the shortest kind. */
  shortest = 1;

  private readonly kinds = new Map<number, RowKind>();
  /** Entries that were shown since the list was given: they come back at once. */
  private readonly seen = new Set<number>();

  constructor(private readonly view: ScrollView) {}

  kindAt: (index: number) => RowKind = () => this.kindOf(ONLY_KIND);

  /** What only the owner and its rows know the type of. */
  private get list(): readonly never[] {
    return (this.view._dataList ?? []) as never[];
  }

  // ---- a new list

  /** Frees all rows, but for those whose entry is also in the new list where the owner compares them. */
  reset(): void {
    const old = [...this.held.values()].sort((a, b) => b.index - a.index);
    this.held.clear();
    this.seen.clear();
    for (const kind of this.kinds.values()) kind.forgetAll();
    for (const holder of old) {
      const index = this.view.compareData && holder.isInit ? this.findSame(holder) : -1;
      if (index < 0) holder.kind.release(holder);
      else {
        this.hold(index, holder);
        holder.onRefresh();
      }
    }
    if (this.list.length) this.sort();
  }

  private findSame({ _data }: scrollview_item): number {
    return this.list.findIndex((entry, i) => !this.held.has(i) && this.view.compareData?.(entry, _data as never));
  }

  /** Asks for the kinds once: the owner may answer by what it shows at the time. */
  private sort(): void {
    const { view, list } = this;
    const kinds = view.getSubItemIndex && list.map((entry, i) => this.kindOf(view.getSubItemIndex?.(i, entry)));
    const only = kinds?.[0] ?? this.kindOf();
    this.kindAt = index => kinds?.[index] ?? only;
    this.shortest = Math.min(...[...this.kinds.values()].map(({ extent }) => extent.along));
  }

  private kindOf(key = ONLY_KIND): RowKind {
    const known = this.kinds.get(key);
    if (known) return known;
    const { node, mutiItemMode, itemList, item, vertical } = this.view;
    const prefab = mutiItemMode ? itemList[key] : item;
    if (!prefab) throw new Error(`the list "${node.name}" has no row ${key}`);
    const kind = new RowKind(prefab, vertical);
    this.kinds.set(key, kind);
    return kind;
  }

  // ---- in sight

  /** Gives rows to the entries from `first` to before `end`, and takes them from all others. */
  show(first: number, end: number, hide: boolean): void {
    for (const [index, holder] of this.held) {
      if (index >= first && index < end) continue;
      this.held.delete(index);
      holder.kind.keep(holder);
    }
    for (let index = first; index < end; index++) if (!this.held.has(index)) this.occupy(index, hide);
    for (const kind of this.kinds.values()) kind.rest();
  }

  private occupy(index: number, hide: boolean): void {
    const kind = this.kindAt(index);
    const holder = kind.take(index) ?? this.makeHolder(kind);
    this.hold(index, holder);
    this.view.placeHolder(holder);
    holder.node.active = true;
    if (holder.isInit) return;
    const isBack = this.seen.has(index);
    if (isBack || !this.view.updateRefreshMode) holder.newData(this.list[index], isBack);
    else if (hide) holder.hide();
  }

  private hold(index: number, holder: scrollview_item): void {
    holder.index = index;
    holder.node.zIndex = index;
    this.held.set(index, holder);
  }

  private makeHolder(kind: RowKind): scrollview_item {
    const { vertical, enterAnim, content } = this.view;
    const { along, across } = kind.extent;
    const node = new Node();
    node.setAnchor(0, 1);
    node.setSize(vertical ? across : along, vertical ? along : across);
    const holder = node.addComponent(scrollview_item);
    Object.assign(holder, { kind, enterAnim, scrollview: this.view });
    content.addChild(node);
    return holder;
  }

  /** Fills the next rows that wait for it. What scrolling brings is there at once, without sliding in. */
  fill(count: number, isScrolled: boolean): void {
    let left = count;
    for (const [index, holder] of this.held) {
      const entry = this.list[index];
      if (!entry || holder.isInit) continue;
      this.seen.add(index);
      holder.newData(entry, isScrolled);
      if (--left <= 0) return;
    }
  }

  /** An entry changed: a row that is out of sight has to be filled anew. */
  forget(index: number): void {
    for (const kind of this.kinds.values()) kind.forget(index);
  }
}
