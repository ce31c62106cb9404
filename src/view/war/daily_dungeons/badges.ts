/*
 * Ties the badge on the daily dungeons' button to `getDailyCount` and the messages that may change
 * it.
 */
import { BUTTON } from '../../../../content/names';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [10 * BUTTON.dailyDungeons]: toldBy('Copy', 'getDailyCount', [
    'MsgEndDailyPassRsp',
    'MsgDailyPassBuyCountRsp',
    'MsgDailyPassRsp',
    'MsgMainPassLvUpdate',
  ]),
};
