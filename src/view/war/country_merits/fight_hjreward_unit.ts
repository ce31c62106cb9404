import { countText } from '../../../../content/rules/terms';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register } from '../../../engine';
import { ENOUGH, look } from '../../../kit/text';
import type { item_cell } from '../../../kit/things/item_cell';
import { Config } from '../../../tables/config';

/** How much of one thing raiders have left behind. */
export class fight_hjreward_unit extends BaseComponent {
  cell!: item_cell;
  txtName!: Label;
  txtCount!: Label;

  initData(_index: number, { id, count }: { id: number; count: number }): void {
    this.cell.setItem({ id });
    this.txtName.string = Config('item')?.[id]?.name ?? '';
    this.txtCount.string = countText(count);
    this.txtCount.node.color = count ? ENOUGH : look.note.color;
  }
}

register(fight_hjreward_unit);
