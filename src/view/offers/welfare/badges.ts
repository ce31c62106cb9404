import { BUTTON } from '../../../../content/names';
import { EVENTS } from '../../../mgrs/redpoint/events';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

const signIn = ['MsgSignRwdRsp', 'MsgSignRwdUpdate', 'MsgSignInfoRsp'] as const;
const online = ['MsgOnLineInfoRsp', 'MsgOnLineRwdRsp'] as const;
const sevenDays = ['MsgSevenLoginInfoUpdate', 'MsgSevenLoginRwdRsp'] as const;
const pages = [...EVENTS.tasks, ...signIn, ...online, ...sevenDays];

/** The hub with all its groups. */
export const WELFARE = 20_001;

export const badges: Badges = {
  [WELFARE]: toldBy('Active', 'getWelfarePoint', [
    ...pages,
    ...EVENTS.luckyDraw,
    ...EVENTS.weekGifts,
    ...EVENTS.directGifts,
    ...EVENTS.paidToday,
    ...EVENTS.fund,
    ...EVENTS.linkRecharge,
    ...EVENTS.ministry,
    'MsgMainPassLvUpdate',
  ]),
  [BUTTON.welfare]: toldBy('Active', 'getWelfarePageRedPoint', pages),
  [BUTTON.achievements]: toldBy('Active', 'getTaskRedPoint', EVENTS.tasks),
  [BUTTON.signIn]: toldBy('Active', 'getSignRedPoint', signIn),
  [BUTTON.online]: toldBy('Active', 'getOnlineRedPoint', online),
  [BUTTON.sevenDays]: toldBy('Active', 'getSevenPoint', sevenDays),
  [BUTTON.sevenSigns]: toldBy('Active', 'getSevenDayPoint', ['MsgSevenSignInfoRsp', 'MsgSevenSignRwdRsp']),
};
