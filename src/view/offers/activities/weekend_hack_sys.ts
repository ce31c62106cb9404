import { register } from '../../../engine';
import { common_actlist_base } from './common_actlist_base';

/** The activities of the weekend. It shows all of them, also to clients that sell nothing. */
export class weekend_hack_sys extends common_actlist_base {
  protected override isForSale(): boolean {
    return true;
  }
}

register(weekend_hack_sys);
