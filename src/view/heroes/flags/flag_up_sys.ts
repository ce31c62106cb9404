import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register } from '../../../engine';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { flag_up_unit } from './flag_up_unit';

const SKILL = 'FLAGBUFF';

/** The items with skills for war flags that the player has. */
export class flag_up_sys extends view_base {
  svItems!: ScrollView<flag_up_unit>;
  ndEmpty!: Node;
  private chosen: number | undefined;

  override initData({ selectItem }: { selectItem?: number } = {}): void {
    this.chosen = selectItem;
  }

  override initWidget(): void {
    const bag = kivra.DataMgr.getDataInst('Bag');
    const items = Object.entries(Config('item') ?? {})
      .filter(([id, { effecttype }]) => effecttype === SKILL && Number(id) !== this.chosen)
      .map(([id]) => ({ id: Number(id), count: bag.getItemCount(Number(id)) }))
      .filter(({ count }) => count > 0);
    this.svItems.showItem(items);
    this.ndEmpty.active = !items.length;
  }
}

register(flag_up_sys);
