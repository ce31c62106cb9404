import { BUTTON } from '../../../../content/names';
import { EVENTS } from '../../../mgrs/redpoint/events';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [BUTTON.dungeons]: toldBy('Copy', 'getTrainbPoint', [
    ...EVENTS.ore,
    ...EVENTS.giant,
    ...EVENTS.terrace,
    'MsgRoleAttrUpdate',
  ]),
};
