/*
 * Fills the gallery from the horse table, leaving out rows without a show value.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { city_book2_unit } from './city_book2_unit';

/** All horses that come to the pasture, the noblest first. */
export class city_book2_sys extends view_base {
  vexaScoll!: ScrollView<city_book2_unit>;

  override initWidget(): void {
    const shown = Object.values(Config('horse') ?? {}).filter(({ show }) => show);
    // Sorting is harmless to the table, as filter has made a new array; a missing quality counts
    // as 0.
    this.vexaScoll.showItem(shown.sort((one, other) => (other.quality ?? 0) - (one.quality ?? 0)));
  }
}

register(city_book2_sys);
