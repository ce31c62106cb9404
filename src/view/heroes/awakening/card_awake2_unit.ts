/*
 * Shows one hero who may be used up and passes taps on to the owner of the list. The row keeps no
 * choice of its own: it asks `isChosen` when it is filled and after each tap.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { setLevelColor, setTxtItemColor } from '../../../helpers/texts/colors';
import type { camp_seal } from '../../../kit/heroes/camp_seal';
import type { item_cell } from '../../../kit/things/item_cell';
import type { Hero } from '../../../mgrs/data/card/hero_lists';
import { Config } from '../../../tables/config';

interface OfferedRow {
  hero: Hero;
  /**
   * Answers for the present moment, so it is asked again after `choose`.
   */
  isChosen(): boolean;
  choose(): void;
}

/** A hero who may be used up. */
export class card_awake2_unit extends BaseComponent {
  cell!: item_cell;
  lbName!: Label;
  lbLevel!: Label;
  camp!: camp_seal;
  ndChosen!: Node;
  private row!: OfferedRow;

  initData(_index: number, row: OfferedRow): void {
    // Kept for `didClick`, which must act on the hero last shown in this cell.
    this.row = row;
    const { id, lv } = row.hero;
    this.cell.setItem({ id });
    setTxtItemColor(this.lbName, { id });
    setLevelColor(lv, this.lbLevel);
    this.camp.setCamp(Config('card')?.[id]?.group);
    this.ndChosen.active = row.isChosen();
  }

  didClick(): void {
    this.row.choose();
    // Asks instead of flipping the tick, since `choose` may refuse, as it does once the picker is
    // full.
    this.ndChosen.active = this.row.isChosen();
  }
}

register(card_awake2_unit);
