import { BUTTON } from '../../../../content/names';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

const posts = toldBy('MainBtn', 'getWorldPostRedPoint', ['MsgCruiseTaskInfoRsp', 'WorldPostTime']);

/** The gate calls for the same as the post behind it. */
export const badges: Badges = { [BUTTON.posts]: posts, [BUTTON.patrol]: posts };
