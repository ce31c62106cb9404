/*
 * Shows one reward with the number the player owns, and reports a tap through the callback in its
 * data. It does not tick itself: the popup answers by calling setSelect.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import type { CellItem, item_cell } from '../../../kit/things/item_cell';

const OWNED = 1001771;

/**
 * The callback travels with the item's own data.
 */
interface Choice extends CellItem {
  choose(unit: palacekings_choose_unit, place: number): void;
}

/** One of the things that a royal treasure can bring. The first is chosen at once. */
export class palacekings_choose_unit extends BaseComponent {
  cell!: item_cell;
  lbName!: Label;
  lbOwned!: Label;
  ndTick!: Node;
  private choice!: Choice;
  private place = 0;

  initData(place: number, choice: Choice): void {
    this.choice = choice;
    this.place = place;
    this.cell.setItem(choice);
    setTxtItemColor(this.lbName, choice);
    this.lbOwned.string = i18n(OWNED) + kivra.DataMgr.getDataInst('Bag').getItemCount(choice.id);
    // Must come before the click below, which ticks the first unit; the other way round that tick
    // would be lost.
    this.setSelect(false);
    if (!place) this.didClick();
  }

  setSelect(on: boolean): void {
    this.ndTick.active = on;
  }

  didClick(): void {
    this.choice.choose(this, this.place);
  }
}

register(palacekings_choose_unit);
