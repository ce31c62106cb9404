import { BUTTON } from '../../../../content/names';
import type { Badges } from '../../../mgrs/redpoint/keys';

const CLAIMABLE = 1;
const boxes: Badges[number] = {
  value: () => !!kivra.NewStore.getData('fightWorld').exploitbox?.includes(CLAIMABLE),
  events: ['MsgExploitInfoUpdate', 'MsgFightInfoRsp'],
};

/** Of the function, and of exploits on its map. */
export const badges: Badges = { [BUTTON.countryWar]: boxes, 11081: boxes };
