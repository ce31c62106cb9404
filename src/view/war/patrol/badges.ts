import { BUTTON } from '../../../../content/names';
import { getWorldPostRedPoint } from '../../../mgrs/data/main_btn/badges/city';
import type { Badges } from '../../../mgrs/redpoint/keys';

/** The gate calls for the same as the post behind it. */
export const badges: Badges = {
  [BUTTON.patrol]: { value: getWorldPostRedPoint, events: ['MsgCruiseTaskInfoRsp', 'WorldPostTime'] },
};
