import { type Node, OPAQUE } from '../../engine';
import { deepCopyObj } from '../../helpers/data';
import { BaseComponent } from '../component/base_component';
import type { ScrollView } from './scroll_view';
import type { RowKind } from './scroll_view_kind';

/** What the script of a row has. It draws itself completely from its entry, again and again for another one. */
interface RowScript {
  /** Runs before the row's `onLoad`, too. */
  initData(index: number, entry: unknown): void;
  /** For an entry that changed, in place of `initData`. */
  refreshData?(index: number, entry: unknown): void;
  /** For an entry that took the place of another, in place of `initData`. */
  replaceData?(index: number, entry: unknown): void;
  /** The list is a new one, but the row's entry stayed the same. */
  onRefresh?(index: number): void;
  /** The list sets these. */
  _parentScrollview?: ScrollView;
  /** Takes the row's entry off the list. */
  removeSelf?(): void;
  renameSubItem?(name: string | null): void;
}

/** The script of some row, as its list is told of it. */
export interface Row {
  initData(index: number, entry: never): void;
}

/** What a row draws. */
export type EntryOf<R extends Row> = R extends { initData(index: number, entry: infer Entry): void }
  ? NonNullable<Entry>
  : never;

/** A prefab whose script is such a row. */
export interface RowPrefab<R extends Row = Row> {
  readonly script: new () => R;
  instantiate(): Node;
}

/** Share of the way left that a sliding row makes in a frame. */
const SPEED = 0.2;
const SPEED_OUT = 0.8;
/** Units from the target that are as good as there. */
const NEAR = 2;

/** Holds the place of an entry near the visible part of a list, with its row. */
export class scrollview_item extends BaseComponent {
  index = -1;
  kind!: RowKind;
  scrollview!: ScrollView;
  enterAnim = true;
  /** Whether the row shows the entry. */
  isInit = false;
  childJs: RowScript | undefined;
  row: Node | undefined;
  /** What the row showed last, for lists that compare. */
  _data: unknown;

  private _hideChild = false;
  /** How far right of its place the row stands. */
  private slide = 0;
  private _targetPos: number | undefined;
  private _moveSpeed = SPEED;
  private _finishCall: (() => void) | undefined;

  /** Shows an entry; `atRest` when it only comes into sight, and not with a new list. */
  newData(entry: unknown, atRest = false): void {
    if (this.isInit) return;
    const isNew = !this.row;
    this.row ??= this.makeRow();
    try {
      this.initData(entry);
    } finally {
      if (isNew) this.node.addChild(this.row);
      if (isNew) this.fadeIn();
      else this.resumeRecycle();
      if (atRest) this.rest();
      this.fitRow();
    }
  }

  private makeRow(): Node {
    const row = this.kind.build();
    this.childJs = row.getComponent(row.name) as unknown as RowScript;
    this.childJs._parentScrollview = this.scrollview;
    this.childJs.removeSelf = () => this.scrollview.removeAt(this.index);
    this.childJs.renameSubItem = name => {
      this.node.name = name ?? this.node.name;
    };
    row.on('size-changed', this.fitRow, this);
    return row;
  }

  private initData(entry: unknown): void {
    this.isInit = true;
    this.save(entry);
    this.slideTo(0, this.enterAnim ? (this.row?.width ?? 0) : 0);
    this.childJs?.initData(this.index, entry);
  }

  refreshData(entry: unknown): void {
    if (!this.isInit) return;
    this.save(entry);
    if (this.childJs?.refreshData) this.childJs.refreshData(this.index, entry);
    else this.childJs?.initData(this.index, entry);
  }

  /** The row slides out and comes back with the new entry. */
  replaceData(entry: unknown): void {
    if (!this.isInit) return;
    this.save(entry);
    const { width } = this.node;
    this.slideTo(-width, this.slide, SPEED_OUT, () => {
      this.slideTo(0, width);
      if (this.childJs?.replaceData) this.childJs.replaceData(this.index, entry);
      else this.childJs?.initData(this.index, entry);
    });
  }

  onRefresh(): void {
    this.childJs?.onRefresh?.(this.index);
  }

  private save(entry: unknown): void {
    if (this.scrollview.compareData) this._data = deepCopyObj(entry);
  }

  // ---- re-use

  /** Hides the row until it is filled. */
  hide(): void {
    if (!this.row) return;
    this._hideChild = true;
    this.row.active = false;
  }

  private resumeRecycle(): void {
    if (!this._hideChild || !this.row) return;
    this._hideChild = false;
    this.row.active = true;
    this.fadeIn();
  }

  // ---- places

  /** The holder is as large as its row, whatever anchor that has. */
  private fitRow(): void {
    const { row } = this;
    if (!row) return;
    this.node.setSize(row.width, row.height);
    this.placeRow();
    this.scrollview.rowResized(this);
  }

  private placeRow(): void {
    const { row, slide } = this;
    row?.setPosition(row.anchorX * row.width + slide, (row.anchorY - 1) * row.height);
  }

  private slideTo(target: number, from: number, speed = SPEED, arrived?: () => void): void {
    this.slide = from;
    this._targetPos = target;
    this._moveSpeed = speed;
    this._finishCall = arrived;
  }

  /** Ends all movement. */
  private rest(): void {
    this.slideTo(0, 0);
    this.node.stopAllActions();
    this.node.opacity = OPAQUE;
  }

  override update(dt: number): void {
    super.update(dt);
    if (this._targetPos === undefined || !this.row) return;
    const left = this._targetPos - this.slide;
    const isThere = Math.abs(left) <= NEAR;
    this.slide += isThere ? left : left * this._moveSpeed;
    if (isThere) {
      const { _finishCall } = this;
      this._targetPos = this._finishCall = undefined;
      _finishCall?.();
    }
    this.placeRow();
  }
}
