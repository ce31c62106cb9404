import { register } from '../../../engine';
import type { star_row } from '../../../kit/heroes/star_row';
import { type BagEntry, base_bag_unit } from './base_bag_unit';

/** A troop with a star for each level. */
export class common_bag9_unit extends base_bag_unit {
  stars!: star_row;

  protected override draw({ lv }: BagEntry): void {
    this.stars.setStars(lv);
  }
}

register(common_bag9_unit);
