/*
 * Lights the badge of the month's total while at least one of its rewards is ready.
 */
import { ACTIVITY, BUTTON } from '../../../../content/names';
import { READY } from '../../../global/rewards';
import type { Badges } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [BUTTON.monthTotal]: {
    // An activity without an entry or statuses gives no badge.
    value: () => !!kivra.NewStore.getData('dRechargeUpInfo')[ACTIVITY.totalOfDay]?.awdStatus?.includes(READY),
    events: ['MsgDailyRechargeInfoUpdate', 'MsgDailyRechargeUpdate'],
  },
};
