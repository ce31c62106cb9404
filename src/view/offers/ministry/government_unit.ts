/*
 * Fills one group of ranks: the gate's text, then the cells in reverse order.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import type { row_grid } from '../../../kit/row_grid';
import type { government2_unit, Rank } from './government2_unit';

export interface RankGroup {
  describe: string;
  list: readonly Rank[];
}

/** Ranks behind one gate, the highest on top. */
export class government_unit extends BaseComponent {
  ndGate!: Node;
  lbText!: Label;
  ranks!: row_grid<government2_unit>;

  initData(_index: number, { describe, list }: RankGroup): void {
    // An empty `describe` hides the gate, so such a group shows its ranks alone.
    this.ndGate.active = !!describe;
    this.lbText.string = describe;
    // Reverses a copy, so the given list keeps its order: 1, 2, 3 is shown as 3, 2, 1.
    this.ranks.showItem(list.toReversed());
  }
}

register(government_unit);
