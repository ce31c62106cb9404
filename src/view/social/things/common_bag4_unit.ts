/*
 * Draws a bag entry: the item type picks the table that supplies the level text, and the card
 * manager works out the attributes for the same level. The card's height then follows from how
 * many attributes came back.
 */
import { type Label, register } from '../../../engine';
import { dataOf } from '../../../helpers/data';
import { Config } from '../../../tables/config';
import { type BagEntry, base_bag_unit } from './base_bag_unit';

/** With one line of attributes, and with two. */
const [LOW, HIGH] = [154, 188];

/** An ornament or a silk bag. */
export class common_bag4_unit extends base_bag_unit {
  lbLevel!: Label;

  protected override draw(entry: BagEntry): void {
    const { type, quality } = Config('item')?.[entry.id] ?? {};
    const isSilkBag = type === 'ORNAMENT2';
    // Level 0 counts as 1, just like a missing level.
    const level = entry.lv || 1;
    const step = dataOf(Config(isSilkBag ? 'jewelylv' : 'specialtylv'), ['level', 'quality'], [level, quality]);
    this.lbLevel.string = step?.lvtxt ?? '';
    const data = kivra.DataMgr.getDataInst('Card').getNowAndNextSilkbagData({ ...entry, lv: level }, isSilkBag);
    this.showAttributes(data.nowData);
    // Two attributes still fit into one line and give 154; a third starts the second line and
    // gives 188.
    this.node.height = data.nowData.length > 2 ? HIGH : LOW;
  }
}

register(common_bag4_unit);
