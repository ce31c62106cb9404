/*
 * Lists the ore kinds for a direct choice, once on opening.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { view_base } from '../../view_base';
import type { dig_direct_unit } from './dig_direct_unit';
import { oreKinds } from './ores';

/** Lets the player choose an ore, for its price. */
export class dig_direct_sys extends view_base {
  svKinds!: ScrollView<dig_direct_unit>;

  override initWidget(): void {
    // Each row gets a callback that closes this popup, so the row needn't know its parent.
    this.svKinds.showItem(oreKinds().map(digCfg => ({ digCfg, chosen: () => this.close() })));
  }
}

register(dig_direct_sys);
