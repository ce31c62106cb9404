import { BaseComponent } from '../../../core/component/base_component';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import type { card_item_unit, GearSlotData } from './card_item_unit';

/** A row of slots for gear. */
export class card_main_unit extends BaseComponent {
  svSlots!: ScrollView<card_item_unit>;

  initData(_index: number, data: { list: GearSlotData[] }): void {
    this.setData(data);
  }

  setData({ list }: { list: GearSlotData[] }): void {
    this.svSlots.showItem(list);
  }
}

register(card_main_unit);
