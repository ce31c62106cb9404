import { BUTTON } from '../../../../content/names';
import { READY } from '../../../global/rewards';
import type { Badges } from '../../../mgrs/redpoint/keys';

const boxes: Badges[number] = {
  value: () => !!kivra.NewStore.getData('fightWorld').exploitbox?.includes(READY),
  events: ['MsgExploitInfoUpdate', 'MsgFightInfoRsp'],
};

/** Of the function, and of exploits on its map. */
export const badges: Badges = { [BUTTON.countryWar]: boxes, 11081: boxes };
