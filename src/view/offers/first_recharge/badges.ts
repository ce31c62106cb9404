/*
 * Ties the badges of the first recharge button and its three tiers to checks of the Active data,
 * all with the same three events.
 */
import { BUTTON } from '../../../../content/names';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

const events = ['MsgRoleAttrUpdate', 'MsgNewRechargeInfoRsp', 'MsgGetNewRechargeRwdRsp'] as const;
/** Its three tiers have a badge each. */
const FIRST_TIER = 100 * BUTTON.firstRecharge;

/**
 * The tiers' keys follow from the button's: for a button numbered 7 they would be 700, 701 and
 * 702.
 */
export const badges: Badges = {
  [BUTTON.firstRecharge]: toldBy('Active', 'firstPay3DayOpen', events),
  [FIRST_TIER]: toldBy('Active', 'firstOneOpen', events),
  [FIRST_TIER + 1]: toldBy('Active', 'firstTwoOpen', events),
  [FIRST_TIER + 2]: toldBy('Active', 'firstThreeOpen', events),
};
