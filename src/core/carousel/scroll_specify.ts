import { Component, moveBy, Node, register, scaleTo } from '../../engine';
import type { Row, RowPrefab } from '../list/scroll_view_item';
import { onTap } from '../pages/arrow';

/** What stands in a slot. */
interface Item extends Row {
  showMiddle?(isMiddle: boolean): void;
}

interface Slot {
  readonly holder: Node;
  readonly row: Node;
  readonly item: Item;
  /** From the left, beginning with 0. */
  place: number;
}

/** Two wait out of sight, one at each end. */
const HIDDEN = 2;
/** Between two steps, so that all slots stand where they belong. */
const PAUSE = 0.1;
const MIDDLE_ORDER = 10;

const modulo = (value: number, length: number) => ((value % length) + length) % length;

/** A row of slots over a list that begins anew after its end, with the middle one enlarged. Arrows turn it by one. */
export class VexascrollSpecify extends Component {
  pfItem!: RowPrefab<Item>;
  content!: Node;
  leftBtn: Node | undefined;
  rightBtn: Node | undefined;
  middleScale = 1;
  otherScale = 0.5;
  /** How many are in sight. */
  showNum = 3;
  spacingX = 100;
  /** Seconds of a step. */
  speedTime = 0.5;
  /** The entry in the middle. */
  _nowShowId = 0;

  private list: readonly unknown[] = [];
  private slots: Slot[] = [];
  /** Seconds until the next step can begin. */
  private rest = 0;

  override onLoad(): void {
    onTap(this.leftBtn, () => this.leftScrollIndex());
    onTap(this.rightBtn, () => this.rightScrollIndex());
    this.makeSlots();
  }

  private makeSlots(): void {
    for (let place = 0; place < this.showNum + HIDDEN; place++) {
      const holder = new Node();
      const row = this.pfItem.instantiate();
      holder.addChild(row);
      this.content.addChild(holder);
      this.slots.push({ holder, row, item: row.getComponent(row.name) as unknown as Item, place });
    }
    this.showList(this.list);
  }

  private get middle(): number {
    return Math.ceil(this.slots.length / 2) - 1;
  }

  showList(list: readonly unknown[] = [], centre = this._nowShowId): void {
    this.list = list;
    this.setIndex(centre);
  }

  setIndex(index: number): void {
    const { length } = this.list;
    this._nowShowId = length ? modulo(index, length) : 0;
    for (const slot of this.slots) {
      slot.holder.active = length > 0;
      if (length) this.fill(slot);
    }
  }

  /** Shows the entry that belongs to the slot's place. */
  private fill(slot: Slot): void {
    const index = modulo(this._nowShowId + slot.place - this.middle, this.list.length);
    this.stand(slot);
    slot.item.initData(index, this.list[index] as never);
  }

  private stand({ holder, row, item, place }: Slot): void {
    const isMiddle = place === this.middle;
    holder.stopAllActions();
    row.stopAllActions();
    holder.setPosition((place - this.middle) * this.spacingX, 0);
    row.scale = this.scaleAt(place);
    holder.zIndex = isMiddle ? MIDDLE_ORDER : 1;
    item.showMiddle?.(isMiddle);
  }

  private scaleAt(place: number): number {
    return place === this.middle ? this.middleScale : this.otherScale;
  }

  // ---- steps

  leftScrollIndex(): void {
    this.scrollToIndex(-1);
  }

  rightScrollIndex(): void {
    this.scrollToIndex(1);
  }

  /** Moves everything by one place: to the left with -1, which brings in what follows. */
  scrollToIndex(step: -1 | 1): void {
    if (this.rest > 0 || !this.list.length) return;
    this.rest = this.speedTime + PAUSE;
    this._nowShowId = modulo(this._nowShowId - step, this.list.length);
    for (const slot of this.slots) {
      slot.place += step;
      slot.holder.runAction(moveBy(this.speedTime, step * this.spacingX, 0));
      slot.row.runAction(scaleTo(this.speedTime, this.scaleAt(slot.place)));
    }
    this.scheduleOnce(() => this.arrive(), this.speedTime);
  }

  /** Whoever has left one end comes in at the other, with the next entry. */
  private arrive(): void {
    for (const slot of this.slots) {
      const place = modulo(slot.place, this.slots.length);
      const hasLeft = place !== slot.place;
      slot.place = place;
      if (hasLeft) this.fill(slot);
      else this.stand(slot);
    }
  }

  override update(dt: number): void {
    this.rest = Math.max(0, this.rest - dt);
  }
}

register(VexascrollSpecify);
