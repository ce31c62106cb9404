/*
 * Sorts the pool that the pavilion hands over and splits it by quality into two lists.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { view_base } from '../../view_base';
import { type PoolPrize, SPECIAL } from './monthend_weapon_unit';
import type { monthend_wearate_unit } from './monthend_wearate_unit';

/** Tells how often each prize comes, the special ones above. */
export class monthend_wearate_sys extends view_base {
  svSpecial!: ScrollView<monthend_wearate_unit>;
  svOthers!: ScrollView<monthend_wearate_unit>;
  private poolList: readonly PoolPrize[] = [];

  override initData({ poolList }: { poolList: readonly PoolPrize[] }): void {
    this.poolList = poolList;
  }

  override initWidget(): void {
    // Sorting is stable, so the later sort by order leads and the rate only settles ties; a
    // missing number counts as 0. toSorted makes a copy first, because the list still belongs to
    // the pavilion that opened the popup.
    const by = (key: 'rate' | 'order') => (one: PoolPrize, other: PoolPrize) => (one[key] ?? 0) - (other[key] ?? 0);
    const sorted = this.poolList.toSorted(by('rate')).sort(by('order'));
    this.svSpecial.showItem(sorted.filter(({ quality }) => quality === SPECIAL));
    this.svOthers.showItem(sorted.filter(({ quality }) => quality !== SPECIAL));
  }
}

register(monthend_wearate_sys);
