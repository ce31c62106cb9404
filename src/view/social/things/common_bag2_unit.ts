/*
 * Adds to the common entry how far the piece was raised and the first of its attributes.
 */
import { type Label, register } from '../../../engine';
import { type BagEntry, base_bag_unit } from './base_bag_unit';

/** A piece of equipment. */
export class common_bag2_unit extends base_bag_unit {
  lbLevels!: Label;

  protected override draw(entry: BagEntry): void {
    const { streng = 0, refine = 0 } = entry;
    this.lbLevels.string = `强化${streng} 精炼${refine}`;
    // Without attributes `first` is undefined, and `showAttributes` then sets an empty list.
    const [first] = kivra.DataMgr.getDataInst('Card').getEquipAllAttr(entry);
    this.showAttributes(first && [[first.type, first.value]]);
  }
}

register(common_bag2_unit);
