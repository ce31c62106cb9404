/*
 * Draws a bag entry as two lines of text made from its own numbers, and attributes that the card
 * manager works out from the entry and from whether it is a weapon.
 */
import { levelText } from '../../../../content/rules/terms';
import { type Label, register } from '../../../engine';
import { Config } from '../../../tables/config';
import { type BagEntry, base_bag_unit } from './base_bag_unit';

/** A divine weapon or a mount. */
export class common_bag5_unit extends base_bag_unit {
  lbRank!: Label;
  lbSteps!: Label;

  protected override draw(entry: BagEntry): void {
    const { rank = 0, refine = 0, star = 0, attr = [] } = entry;
    this.lbRank.string = `${levelText(rank)} ${star}星`;
    // With `refine` 2 and `attr` [2] this reads 精炼2 升华2; missing values read as 0.
    this.lbSteps.string = `精炼${refine} 升华${attr[0] ?? 0}`;
    const isWeapon = Config('item')?.[entry.id]?.type === 'WEAPON';
    // A copy carries the level 0, so the caller's entry keeps its own.
    const piece = entry.inBook ? { ...entry, lv: 0 } : entry;
    this.showAttributes(kivra.DataMgr.getDataInst('Card').getAttrWepon(piece, isWeapon));
  }
}

register(common_bag5_unit);
