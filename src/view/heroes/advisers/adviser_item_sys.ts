import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import type { build_speedup_unit } from '../../city/buildings/build_speedup_unit';
import { view_base } from '../../view_base';

interface ItemData {
  itemList: readonly number[];
  /** Nothing is used up yet. */
  click(itemId: number): void;
}

const SHORT = 1001401;

/** Which special item goes with a refining. */
export class adviser_item_sys extends view_base {
  svItems!: ScrollView<build_speedup_unit>;
  private data!: ItemData;
  private chosen: build_speedup_unit | undefined;

  override initData(data: ItemData): void {
    this.data = data;
    const rows = data.itemList.map((itemId, place) => ({
      itemId,
      hideTips: true,
      clickNow: !place,
      clickBack: (row: build_speedup_unit) => this.choose(row),
    }));
    this.svItems.showItem(rows);
  }

  private choose(row: build_speedup_unit): void {
    if (this.chosen !== row) this.chosen?.setSelect(false);
    this.chosen = row;
  }

  didClickUseItem(): void {
    const { chosen } = this;
    if (!chosen?._enough) {
      tell(SHORT);
      return;
    }
    this.data.click(chosen.itemId);
    this.close();
  }
}

register(adviser_item_sys);
