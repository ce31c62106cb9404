import { ACTIVITY } from '../../../../content/names';
import { register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { countdown } from '../../../kit/controls/countdown';
import type { tab_bar } from '../../../kit/tab_bar';
import type { PageSwitch } from '../../page_switch';
import { view_base } from '../../view_base';

const RULES = 1002858;
const PAGES = ['endless_change_unit', 'endless_rank_unit', 'endless_reward_unit'] as const;

/** A climb through numbered floors, whose boxes stand along a way in the sky. */
export class endless_trial_sys extends view_base {
  tabs!: tab_bar;
  time!: countdown;
  pages!: PageSwitch;

  override initWidget(): void {
    kivra.Net.request(Proto_MAP.Activity.MsgEndLessInfoReq);
    kivra.Net.request(Proto_MAP.Activity.MsgRankRewardReq, { actId: ACTIVITY.endlessTrial });
    this.tabs.choose(0);
    this.time.countToEndOf(ACTIVITY.endlessTrial);
  }

  showPage(index: number): void {
    this.pages.show(PAGES[index]);
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(i18n(RULES));
  }
}

register(endless_trial_sys);
