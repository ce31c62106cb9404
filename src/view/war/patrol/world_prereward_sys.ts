import { register } from '../../../engine';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';

/** All that lies in the treasury of the patrol, the best first. */
export class world_prereward_sys extends view_base {
  items!: item_row;

  override initWidget(): void {
    const treasures = Object.values(Config('drawshow') ?? {}).flatMap(({ cruiseskill: id, count = 1 }) =>
      id ? [{ id, count }] : [],
    );
    this.items.setItems(treasures);
  }
}

register(world_prereward_sys);
