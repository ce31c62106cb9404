/*
 * Fills the list with one row per entry of the `tongque` table. Each row gets a callback that
 * closes this pop-up, so the row sends the request itself and then shuts the list.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { objToArr } from '../../../helpers/data';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { city_center2_unit } from './city_center2_unit';

/** Lets the player choose what to paint. */
export class city_center_pop extends view_base {
  vexaScoll!: ScrollView<city_center2_unit>;

  override initWidget(): void {
    this.vexaScoll.showItem(objToArr(Config('tongque')).map(row => ({ row, chosen: () => this.close() })));
  }
}

register(city_center_pop);
