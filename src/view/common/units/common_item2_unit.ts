import { VIEW } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { openItemView } from '../../../helpers/things/items';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { item_cell } from '../../../kit/things/item_cell';
import { Config } from '../../../tables/config';

interface ItemCellData {
  id: number;
  count?: number | string;
  /** Tells how many there are of the `count` that is needed. */
  showItemNum?: boolean;
  /** The cell can be ticked. */
  showSelect?: boolean;
  selectThis?: boolean;
  clickSelect?(cell: common_item2_unit): void;
  /** Chance in 1/10000. */
  rate?: number;
  /** Below the cell. */
  botDes?: string;
}

/** An item in its cell with its name, its chance or a word below it, and a box to tick. */
export class common_item2_unit extends BaseComponent {
  cell!: item_cell;
  txtRate!: Label;
  txtBotDes!: Label;
  ndSelectAll!: Node;
  ndSelect!: Node;
  ndLight!: Node;
  protected data!: ItemCellData;

  initData(_index: number, data: ItemCellData): void {
    this.setData(data);
  }

  setData(data: ItemCellData): void {
    const { id, count, showItemNum, showSelect = false, selectThis = false, rate, botDes = '' } = data;
    if (!Config('item')?.[id]) {
      console.error('没这玩意', id);
      return;
    }
    this.data = data;
    const owned = showItemNum ? `${kivra.DataMgr.getDataInst('Bag').getItemCount(id)}/` : '';
    this.cell.setItem({ id, count: `${owned}${count ?? ''}` });
    this.txtRate.string = rate === undefined ? '' : `${rate / 100}%`;
    this.txtBotDes.string = botDes;
    this.ndSelectAll.active = showSelect;
    this.ndSelect.active = selectThis;
    this.setLight(false);
  }

  setLight(on: boolean): void {
    this.ndLight.active = on;
  }

  didClickItem(): void {
    const { id } = this.data;
    if (Config('item')?.[id]?.type !== 'CONSTELLATION') openItemView(id);
    else openDesignatedUI(VIEW.soul, { item: { id, lv: 1 }, hideButton: true });
  }

  didClickSelect(): void {
    if (!this.ndSelect.active) this.data.clickSelect?.(this);
  }
}

register(common_item2_unit);
