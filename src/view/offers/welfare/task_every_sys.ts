/*
 * Shows the login days and takes the hero on the banner from the same data, at opening and again
 * on the messages it follows.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { Config } from '../../../tables/config';
import type { hero_stand } from '../../city/recruit/hero_stand';
import { view_base } from '../../view_base';
import type { welfare_day_unit } from './welfare_day_unit';

/** Rewards of the first seven days. */
export class task_every_sys extends view_base {
  svRewards!: ScrollView<welfare_day_unit>;

  /** The hero of the last day. */
  guest!: hero_stand;

  override initWidget(): void {
    const show = () => {
      const days = kivra.DataMgr.getDataInst('Active').getSevenData();
      this.svRewards.showItem(days);
      // The first reward of the last day whose id has a row in `card` is the hero. Without days or
      // such a reward the guest is hidden, not set.
      const hero = days.at(-1)?.reward?.find(({ id }) => Config('card')?.[id]);
      this.guest.node.active = !!hero;
      if (hero) this.guest.setThing(hero.id);
    };
    this.followState(show, 'MsgSevenLoginInfoUpdate', 'MsgSevenLoginRwdRsp', 'UpdateActData');
    show();
  }
}

register(task_every_sys);
