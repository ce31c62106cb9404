/*
 * Draws a bag entry as a level text, with level 1 where none is given, and the base attribute that
 * the card manager finds for it.
 */
import { levelText } from '../../../../content/rules/terms';
import { type Label, register } from '../../../engine';
import { type BagEntry, base_bag_unit } from './base_bag_unit';

/** A war soul. */
export class common_bag6_unit extends base_bag_unit {
  lbLevel!: Label;

  protected override draw(soul: BagEntry): void {
    this.lbLevel.string = levelText(soul.lv ?? 1);
    const { base } = kivra.DataMgr.getDataInst('Card').getSoulData(soul);
    // The single attribute is wrapped into a list; a missing one is passed on bare, so no list
    // with a hole arises.
    this.showAttributes(base && [base]);
  }
}

register(common_bag6_unit);
