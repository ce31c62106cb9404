import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { view_base } from '../../view_base';
import type { common_corps_unit } from './common_corps_unit';

interface NewTroops {
  list: readonly (number | { id: number })[];
}

/** Seconds that each troop is looked at, and after the last one. */
const EACH = 0.7;
const PAUSE = 0.5;
const CARDS_ACROSS = 4;
/** With the room around it. */
const CARD = { width: 150, height: 238 };

/** Celebrates new troops. It closes when all have been seen. */
export class common_getcorp_sys extends view_base {
  vwTroops!: ScrollView<common_corps_unit>;
  private ids: number[] = [];
  private lock = 0;

  override initData({ list }: NewTroops): void {
    this.ids = list.map(troop => (typeof troop === 'number' ? troop : troop.id));
    this.lock = this.ids.length * EACH + PAUSE;
  }

  override initWidget(): void {
    this.txtUnderCloseTips!.node.active = false;
    // few stand in the middle
    const rows = Math.ceil(this.ids.length / CARDS_ACROSS);
    this.vwTroops.node.setSize(Math.min(CARDS_ACROSS, this.ids.length) * CARD.width, rows * CARD.height);
    this.vwTroops.showItem(this.ids.map(cardId => ({ cardId, showAnim: true })));
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.lock) return;
    this.lock = Math.max(0, this.lock - dt);
    this.txtUnderCloseTips!.node.active = !this.lock;
  }

  override close(): void {
    if (!this.lock) super.close();
  }
}

register(common_getcorp_sys);
