/*
 * Lets the player choose a thing for a building and use it. The rows report a choice through
 * clickBack, and the view keeps the row, its item and whether any are owned for the button to
 * read. Each change of the bag rebuilds the list with the same item chosen.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { openItemView } from '../../../helpers/things/items';
import { rowWith } from '../../../tables/row_with';
import { view_base } from '../../view_base';
import type { build_speedup_unit } from './build_speedup_unit';

const SHORT = 1001401;

/** Which thing is to be used, one of each kind: water clocks, for an upgrade. */
export class build_speedup_sys extends view_base {
  vwItem!: ScrollView<build_speedup_unit>;
  private _lastBtn: build_speedup_unit | undefined;
  /**
   * 0 until a row reports itself; till then the first item of the building counts as chosen.
   */
  protected _itemId = 0;
  protected _itemFull = false;
  private buildId = 0;

  override initData({ buildId }: { buildId: number }): void {
    // Needed before _initView, which finds the items by it.
    this.buildId = buildId;
  }

  override initWidget(): void {
    this.followBag(() => this._initView());
    this._initView();
  }

  protected _initView(): void {
    // A building without a row gives an empty list.
    const { itemid = [] } = rowWith('maincityarr', { buildid: this.buildId }) ?? {};
    this.vwItem.showItem(
      itemid.map(itemId => ({
        itemId,
        clickNow: itemId === (this._itemId || itemid[0]),
        clickBack: row => this._clickTopBtn(row),
      })),
    );
  }

  protected _clickTopBtn(row: build_speedup_unit): void {
    // A rebuilt row chooses itself again and may be the one kept here; without this test it would
    // lose the mark it has just set.
    if (this._lastBtn !== row) this._lastBtn?.setSelect(false);
    this._lastBtn = row;
    this._itemId = row.itemId;
    this._itemFull = row._enough;
  }

  didClickUseItem(): void {
    if (!this._itemFull) {
      tell(SHORT);
      // it says where more are to be had
      if (this._itemId) openItemView(this._itemId);
      // The popup stays open, so another thing can be chosen.
      return;
    }
    this.close();
    kivra.DataMgr.getDataInst('Bag').useBagItem(this._itemId);
  }
}

register(build_speedup_sys);
