import { BaseComponent } from '../../../core/component/base_component';
import type { RedPoint } from '../../../core/component/redpoint';
import type { Button, Label, Node } from '../../../engine';

/** The selected place of each list, and the row that shows it: rows go to other places while the list scrolls. */
const selected = new WeakMap<object, { index: number; row: TabLook }>();

/** A tab with two faces, one at rest and one selected; whoever owns the strip says which one shows. */
export abstract class TabLook extends BaseComponent {
  txtNormalName!: Label;
  txtSelName!: Label;
  ndNormal!: Node;
  ndSelect!: Node;
  btnShop!: Button;
  redPoint!: RedPoint;
  /** The list that it is a row of. */
  _parentScrollview: object | undefined;
  private index = 0;
  private ownWidth = 0;

  /** Of a list, only one is selected: the last one gives way. */
  setSelect(on: boolean): void {
    const { strip, index } = this;
    const last = selected.get(strip);
    if (on && last?.row.isValid) last.row.showSelect(false);
    if (on) selected.set(strip, { index, row: this });
    else if (last?.index === index) selected.delete(strip);
    this.showSelect(on);
  }

  /** A selected tab cannot be clicked again. */
  protected showSelect(on: boolean): void {
    this.ndNormal.active = !on;
    this.ndSelect.active = on;
    this.btnShop.interactable = !on;
  }

  /** Comes before anything else that a new record changes. */
  protected takePlace(index: number): void {
    this.index = index;
    const chosen = selected.get(this.strip);
    const isChosen = chosen?.index === index;
    if (isChosen) chosen.row = this;
    this.showSelect(isChosen);
  }

  protected setName(name: string): void {
    this.txtNormalName.string = this.txtSelName.string = name;
  }

  /** Without a width it is as wide as its prefab. */
  setWidth(width = 0): void {
    this.ownWidth ||= this.node.width;
    this.node.width = width || this.ownWidth;
  }

  private get strip(): object {
    return this._parentScrollview ?? this;
  }
}

/** Binds a badge anew: to a key, or to nothing but always or never in sight. */
export function bindBadge(badge: RedPoint, key = 0, always = false): void {
  badge.alwaysShowRed = always;
  badge.setRPKey(key);
  badge.node.active = !!key || always;
  if (always && badge.rpNode) badge.rpNode.active = true;
}
