import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { corp_item_unit } from './corp_item_unit';

const FIRST = 1;

/** Every kind of troops that there is. */
export class corp_book_sys extends view_base {
  svTroops!: ScrollView<corp_item_unit>;

  override initWidget(): void {
    const kinds = Object.values(Config('soldier') ?? {}).filter(({ level }) => level === FIRST);
    kinds.sort((one, other) => (other.quality ?? 0) - (one.quality ?? 0));
    this.svTroops.showItem(
      kinds.map(row => ({
        item: { id: row.itemid },
        click: () => kivra.ViewMgr.showUI('corp_detail_sys', null, 0, row),
      })),
    );
  }
}

register(corp_book_sys);
