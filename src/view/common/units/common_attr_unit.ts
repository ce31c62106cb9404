import { BaseComponent } from '../../../core/component/base_component';
import type { RowPrefab } from '../../../core/list/scroll_view_item';
import { register } from '../../../engine';
import type { AttributeEntry, card_attr_unit } from './card_attr_unit';

export interface AttributeList {
  list?: readonly AttributeEntry[];
  size?: number;
  hideLongNumber?: boolean;
  otherAttr?: string;
}

/** One line for each attribute; out of sight while there are none. */
export class common_attr_unit extends BaseComponent {
  pfAttr!: RowPrefab<card_attr_unit>;
  private readonly lines: card_attr_unit[] = [];

  initData(_index: number, { list = [], ...look }: AttributeList = {}): void {
    this.node.active = list.length > 0;
    while (this.lines.length < list.length) this.addLine();
    this.lines.forEach((line, place) => {
      line.node.active = place < list.length;
      if (list[place]) line.setData({ list: list[place], ...look });
    });
  }

  private addLine(): void {
    const node = this.pfAttr.instantiate();
    this.node.addChild(node);
    this.lines.push(node.getComponent(node.name) as card_attr_unit);
  }
}

register(common_attr_unit);
