import { BUTTON } from '../../../../content/names';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

export const badges: Badges = {
  [BUTTON.monthCard]: toldBy('Active', 'getMonthRedPoint', ['MsgMonthCardInfoRsp', 'MsgMonthCardRwdRsp']),
};
