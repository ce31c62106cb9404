import { engine, type Node, Scroll, type Size } from '../../engine';
import { framesIn } from '../pace';
import type { EntryOf, Row, RowPrefab, scrollview_item } from './scroll_view_item';
import { type Extent, RowPlaces } from './scroll_view_places';
import { ListRows } from './scroll_view_rows';

type Index = number | string;

/** A flick brings no more than that into sight in a frame. */
const ROWS_A_FRAME = 4;
const CHECK_DELAY = 0.1;
const JUMP_DELAY = 0.2;
/** Share of a row that the list moves before it looks again which rows are in sight. */
const STEP = 0.2;

/**
 * A list of any length: only entries near its visible part have a row, and rows are re-used. It moves vertically, if it
 * may. Where the content's anchor is at the lower (or right) end, entry 0 stands there and the others follow upwards.
 * `R` is the script of its rows: what their `initData` draws is what the list shows.
 */
export class ScrollView<R extends Row = Row> extends Scroll {
  static override readonly copied = [
    ...Scroll.copied,
    'mutiItemMode',
    'item',
    'itemList',
    'enterAnim',
    'dynamicLength',
    'maxLength',
    'hideChild',
    'updateRefreshMode',
    'maxRefreshCount',
    'updateTime',
    'columns',
    'spacingX',
    'spacingY',
    'padding',
  ];

  /** Rows come from `itemList`, by the key of `getSubItemIndex`. */
  mutiItemMode = false;
  item: RowPrefab<R> | undefined;
  itemList: readonly RowPrefab<R>[] = [];
  /** A row slides in from the right when it gets its entry. */
  enterAnim = true;
  /** The view is as long as its content, up to `maxLength`. */
  dynamicLength = false;
  maxLength = 0;
  /** After `showItem`, old rows are hidden until they are filled anew. */
  hideChild = false;
  /** Off: every entry gets its row at once, wherever it stands. */
  updateRefreshMode = true;
  /** Rows that are filled at a time; 0: four. */
  maxRefreshCount = 0;
  /** Seconds from one time to the next; 0: every frame. */
  updateTime = 0;
  /** Most rows side by side. */
  columns = 1;
  spacingX = 0;
  spacingY = 0;
  /** Room before the first row and after the last. */
  padding = 0;

  /** The owner's own list: the edits below change it. */
  _dataList: unknown[] | undefined;

  private readonly places = new RowPlaces();
  private readonly rows = new ListRows(this);
  private pending: { list: unknown[]; index?: Index } | undefined;
  private keyFinder: ((entry: unknown, key: unknown) => boolean) | undefined;
  private _needUpdateShow = false;
  private _lastOffset = 0;
  /** It has been scrolled since the list was given. */
  private hasMoved = false;
  private _updateTime = 0;
  private _isRevert = false;

  private readonly checkLength = () => {
    if (this.axis.max === 0) this.scrollToOffset(0, 0);
    this._needUpdateShow = true;
  };

  /** The key of an entry's row: its place in `itemList`. */
  getSubItemIndex?(index: number, entry: EntryOf<R>): number;
  /** When set, `showItem` leaves a row as it is if its entry is also in the new list. */
  compareData?(entry: EntryOf<R>, saved: EntryOf<R>): boolean;

  override onLoad(): void {
    this.content ??= this.node.children[0];
    this._isRevert = this.vertical ? this.content.anchorY === 0 : this.content.anchorX === 1;
    super.onLoad();
  }

  // ---- the list

  /** Shows a list from the next frame on, and then jumps to an entry if one is named. */
  showItem(list?: readonly EntryOf<R>[] | null, index?: Index): void {
    this.pending = { list: (list ?? []) as unknown[], index };
  }

  /** Has the edits find an entry by a key of the owner's; without it the key is the index. */
  setKeyFinder<K>(finder?: (entry: EntryOf<R>, key: K) => boolean): void {
    if (finder) this.keyFinder = finder as (entry: unknown, key: unknown) => boolean;
  }

  addItemData(entry: EntryOf<R>, position = -1): void {
    const list = this._dataList;
    if (!list || !entry) return;
    list.splice(position >= 0 && position < list.length ? position : list.length, 0, entry);
    this.refresh();
  }

  updateItemData(key: unknown, entry: EntryOf<R>): void {
    this.put(key, entry)?.refreshData(entry);
  }

  /** The old row slides out, and back in with the new entry. */
  replaceItemData(key: unknown, entry: EntryOf<R>): void {
    this.put(key, entry)?.replaceData(entry);
  }

  removeItem(key: unknown): void {
    this.removeAt(this.indexOf(key));
  }

  removeAt(index: number): void {
    if (!this._dataList?.[index]) return;
    this._dataList.splice(index, 1);
    this.refresh();
  }

  resort(compare?: (a: EntryOf<R>, b: EntryOf<R>) => number): void {
    if (!compare) return;
    this._dataList?.sort(compare as (a: unknown, b: unknown) => number);
    this.refresh();
  }

  private put(key: unknown, entry: unknown): scrollview_item | undefined {
    const index = this.indexOf(key);
    if (!this._dataList?.[index]) return undefined;
    this._dataList[index] = entry;
    this.rows.forget(index);
    return this.rows.held.get(index);
  }

  private indexOf(key: unknown): number {
    const { keyFinder } = this;
    return keyFinder ? (this._dataList ?? []).findIndex(entry => keyFinder(entry, key)) : Number(key);
  }

  private refresh(): void {
    const { rows, places } = this;
    this.stopAutoScroll();
    rows.reset();
    this.reach = rows.shortest;
    places.reset(this._dataList?.length ?? 0, index => rows.kindAt(index).extent);
    // rows that stay as they are may have moved to other places
    for (const { index, node } of rows.held.values()) places.resize(index, this.extentOf(node));
    this.settle();
    this.arrange();
    this.updateShow(this.hideChild);
    this.hasMoved = false;
    this.scheduleOnce(this.checkLength, CHECK_DELAY);
  }

  // ---- its nodes

  /** The row of an entry, if it has one now. */
  getItem(index: number): Node | undefined {
    return this.rows.held.get(index)?.row;
  }

  getAllChilden(): readonly Node[] {
    return this.content.children;
  }

  getItemLength(): number {
    return this.content.children.length;
  }

  // ---- jumps

  /** Jumps to an entry a little later, when the first rows are there. The gap before it stays in sight. */
  setIndex(index?: Index): void {
    if (!/^\d+$/.test(String(index))) return;
    const wanted = Number(index);
    const { places, gap } = this;
    this.scheduleOnce(() => {
      if (!this._dataList?.[wanted]) return;
      this.jump(this._isRevert ? places.length - places.endOf(wanted) : places.startOf(wanted) - gap.along);
    }, JUMP_DELAY);
  }

  setOffset(x: number, y: number): void {
    const offset = this.vertical ? y : x;
    this.scheduleOnce(() => this.jump(this._isRevert ? this.places.length - offset : offset), JUMP_DELAY);
  }

  private jump(offset: number): void {
    if (this.vertical) this.scrollToOffset(0, offset);
    else this.scrollToOffset(offset, 0);
  }

  // ---- places

  private get axis() {
    return this.vertical ? this.axisY : this.axisX;
  }

  private get gap(): Extent {
    return this.extentOf({ width: this.spacingX, height: this.spacingY });
  }

  private extentOf({ width, height }: Size): Extent {
    return this.vertical ? { along: height, across: width } : { along: width, across: height };
  }

  /** How far the visible part is from entry 0. */
  private get travel(): number {
    return this._isRevert ? this.axis.max - this.axis.offset : this.axis.offset;
  }

  /** What is in sight stays there when rows before it turn out to have another size. */
  override arrange(): void {
    const { places, axis, travel } = this;
    const first = places.lineAt(travel);
    const before = places.startOf(first);
    this.settle();
    this.measure();
    const goal = travel + places.startOf(first) - before;
    axis.shift((this._isRevert ? axis.max - goal : goal) - axis.offset);
    for (const holder of this.rows.held.values()) this.placeHolder(holder);
    this._needUpdateShow = true;
    this.place();
  }

  /** The height of what is seen, where rows have gaps that may change. */
  private get viewToFill(): number | undefined {
    if (!this.vertical || this._isRevert || this.spacingY <= 0) return undefined;
    return this.dynamicLength && this.maxLength > 0 ? this.maxLength : this.node.height;
  }

  /** Brings the content, and the view if that follows, to the length of all rows. */
  private settle(): void {
    const { places, node, content, columns, gap, padding, vertical } = this;
    const { across } = this.extentOf(node);
    places.settle(across, { columns, gap, padding, view: this.viewToFill });
    const { length } = places;
    content.setSize(vertical ? across : length, vertical ? length : across);
    if (!this.dynamicLength || this.maxLength <= 0) return;
    node[vertical ? 'height' : 'width'] = Math.min(length, this.maxLength);
  }

  placeHolder({ index, node }: scrollview_item): void {
    const { places, content } = this;
    const along = this._isRevert ? places.length - places.endOf(index) : places.startOf(index);
    const side = places.sideOf(index);
    const [left, top] = this.vertical ? [side, along] : [along, side];
    node.setPosition(left - content.anchorX * content.width, (1 - content.anchorY) * content.height - top);
  }

  /** Tells of a row that may have another size than its place. */
  rowResized({ index, node }: scrollview_item): void {
    if (this.places.resize(index, this.extentOf(node))) engine.needsArranging(this);
  }

  // ---- moving

  override update(dt: number): void {
    super.update(dt);
    if (this.pending) {
      this.take(this.pending);
      this._updateTime = dt;
    }
    if (this._needUpdateShow) this.updateShow();
    this._updateTime -= dt;
    if (this._updateTime > 0) return;
    // a slow frame does not put off the next row
    this._updateTime = Math.max(0, this._updateTime + this.updateTime);
    const frames = this.updateTime ? 1 : framesIn(dt);
    this.rows.fill(frames * (this.maxRefreshCount || ROWS_A_FRAME), this.hasMoved);
  }

  private take({ list, index }: { list: unknown[]; index?: Index }): void {
    this.pending = undefined;
    this._dataList = list;
    this.refresh();
    this.setIndex(index);
  }

  protected override place(): void {
    super.place();
    this.scrolling();
  }

  /** Looks again which rows are in sight, if the list has moved enough. */
  scrolling(): void {
    if (Math.abs(this.travel - this._lastOffset) < STEP * this.rows.shortest) return;
    this._needUpdateShow = true;
    this.hasMoved = true;
  }

  /** The next row is there before it comes into sight. */
  private updateShow(hide = true): void {
    const { places, travel, rows } = this;
    this._needUpdateShow = false;
    this._lastOffset = travel;
    if (!this.updateRefreshMode) {
      rows.show(0, this._dataList?.length ?? 0, hide);
      return;
    }
    const { along } = this.extentOf(this.node);
    rows.show(places.lineAt(travel - rows.shortest), places.countUntil(travel + along + rows.shortest), hide);
  }
}
