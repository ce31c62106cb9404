import { BaseComponent } from '../../../core/component/base_component';
import type { Label, Node } from '../../../engine';
import type { GearRecord } from '../../../global/attributes';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { openEquipView } from '../../../helpers/things/items';
import type { item_cell } from '../../../kit/things/item_cell';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Config } from '../../../tables/config';

/** A thing of the bag with what its list adds, or a row of gear in the handbook. */
export interface BagEntry extends GearRecord {
  uid?: number;
  count?: number;
  awaken?: number;
  randomSkill?: number[];
  /** Nothing was ever raised. */
  inBook?: boolean;
  /** Came since the player looked here last. */
  isNew?: boolean;
  click?(cell: base_bag_unit): void;
  /** Chosen, or ticked where there is a box to tick. */
  select?: boolean;
  /** Shows the box. */
  clickArrow?(uid: number, cell: base_bag_unit): void;
}

type Attributes = readonly (readonly [attribute: number, value: number, percent?: number])[];

/** One thing of a list: its picture and name, what its kind has to tell, and perhaps a box to tick. */
export abstract class base_bag_unit extends BaseComponent {
  cell: item_cell | undefined;
  lbName: Label | undefined;
  attributes: attribute_list | undefined;
  ndLight!: Node;
  ndNew: Node | undefined;
  ndArrow: Node | undefined;
  /** In the box. */
  ndTick: Node | undefined;
  entry!: BagEntry;

  initData(_index: number, entry: BagEntry): void {
    this.entry = entry;
    const { id, count, select = false, clickArrow, isNew = false } = entry;
    if (!Config('item')?.[id]) console.error('没有道具配置', id);
    this.cell?.setItem({ id, count: this.isCounted ? count : undefined });
    if (this.lbName) setTxtItemColor(this.lbName, { id });
    if (this.ndNew) this.ndNew.active = isNew;
    this.setLight(false);
    if (this.ndArrow) this.ndArrow.active = !!clickArrow;
    this.setNdArrow(!!clickArrow && select);
    this.draw(entry);
    if (select && !clickArrow) this.didClick();
  }

  /** What only its kind has. */
  protected abstract draw(entry: BagEntry): void;

  /** Whether it lies on a pile. */
  protected get isCounted(): boolean {
    return false;
  }

  protected showAttributes(list: Attributes = []): void {
    this.attributes?.setGains(list);
  }

  setLight(on: boolean): void {
    this.ndLight.active = on;
  }

  setNdArrow(on: boolean): void {
    if (this.ndTick) this.ndTick.active = on;
  }

  didClick(): void {
    if (this.entry.click) this.entry.click(this);
    else openEquipView(this.entry);
  }

  didClickArrow(): void {
    const { uid = 0, clickArrow } = this.entry;
    this.setNdArrow(!this.ndTick?.active);
    clickArrow?.(uid, this);
  }
}
