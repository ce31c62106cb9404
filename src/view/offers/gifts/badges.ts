import { BUTTON } from '../../../../content/names';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [BUTTON.dailyGift]: toldBy('Active', 'actDayPoint', ['MsgDailyGiftInfoRsp', 'MsgDailyGiftRwdRsp']),
  [BUTTON.treasureGift]: toldBy('Active', 'actTreDayPoint', ['MsgTreasureGiftInfoRsp', 'MsgTreasureGiftRwdRsp']),
};
