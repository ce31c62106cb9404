import { BUTTON, COUNTER, ITEM } from '../../../../content/names';
import { getOneTypeCount } from '../../../helpers/things/counts';
import { EVENTS } from '../../../mgrs/redpoint/events';
import type { Badges } from '../../../mgrs/redpoint/keys';

const INVITATIONS = [ITEM.invitation, ITEM.grandInvitation];

const canInvite: Badges[number] = {
  value: () =>
    !!getOneTypeCount(COUNTER.banquet)?.today &&
    INVITATIONS.some(id => kivra.DataMgr.getDataInst('Bag').getItemCount(id) > 0),
  events: [...EVENTS.bag, ...EVENTS.tries],
};

/** The house calls for the same as the page behind it. */
export const badges: Badges = { [BUTTON.banquet]: canInvite, [BUTTON.ownBanquet]: canInvite };
