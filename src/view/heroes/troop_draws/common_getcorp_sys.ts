import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { newcomers } from '../../common/gains/newcomers';
import type { common_corps_unit } from './common_corps_unit';

const CARDS_ACROSS = 4;
/** With the room around it. */
const CARD = { width: 150, height: 238 };
/** Who comes alone is seen from near. */
const ALONE = 2;

/** Celebrates new troops. */
export class common_getcorp_sys extends newcomers {
  vwTroops!: ScrollView<common_corps_unit>;

  override initWidget(): void {
    super.initWidget();
    // few stand in the middle
    const rows = Math.ceil(this.ids.length / CARDS_ACROSS);
    this.vwTroops.node.setSize(Math.min(CARDS_ACROSS, this.ids.length) * CARD.width, rows * CARD.height);
    if (this.ids.length === 1) this.vwTroops.node.scale = ALONE;
    this.vwTroops.showItem(this.ids.map(cardId => ({ cardId, showAnim: true })));
  }
}

register(common_getcorp_sys);
