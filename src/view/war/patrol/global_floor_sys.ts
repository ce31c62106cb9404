import { VIEW } from '../../../../content/names';
import { register } from '../../../engine';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { view_base } from '../../view_base';

/** The merchants of the patrol: their shop, and the way to the treasury. */
export class global_floor_sys extends view_base {
  didClickShop(): void {
    openDesignatedUI(VIEW.patrolShop);
  }

  didClickSearch(): void {
    openDesignatedUI(VIEW.treasures);
  }
}

register(global_floor_sys);
