import { BUTTON } from '../../../../content/names';
import type { Badges } from '../../../mgrs/redpoint/keys';

const MEMBERS = [BUTTON.flags, BUTTON.troops, BUTTON.machines];

export const badges: Badges = {
  /** The line-up calls when something beside it does. */
  [BUTTON.lineup]: {
    value: () => MEMBERS.some(id => !!kivra.RPMgr.ask(id)),
    events: ['LOCAL_TIMING_RED_POINT'],
  },
};
