/*
 * Shows the `initial` attributes that the trigram table holds for the entry's id; an id without a
 * row hands on undefined.
 */
import { register } from '../../../engine';
import { Config } from '../../../tables/config';
import { type BagEntry, base_bag_unit } from './base_bag_unit';

/** A piece of a trigram. */
export class common_bag7_unit extends base_bag_unit {
  protected override draw({ id }: BagEntry): void {
    this.showAttributes(Config('trigram')?.[id]?.initial);
  }
}

register(common_bag7_unit);
