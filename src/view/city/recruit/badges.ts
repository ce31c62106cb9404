import { BUTTON } from '../../../../content/names';
import { EVENTS } from '../../../mgrs/redpoint/events';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [BUTTON.recruitment]: toldBy('MainBtn', 'getCityCardPoint', [
    ...(['MsgDrawCardRsp', 'MsgDrawCardInfoRsp', 'DrawCardTime'] as const),
    ...EVENTS.bag,
  ]),
};
