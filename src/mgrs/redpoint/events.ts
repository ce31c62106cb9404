import type { Event } from '../../global/events';

/** What makes badges of several features stale. */
export const EVENTS = {
  /** Things in the bag come and go. */
  bag: ['MsgBagDataRsp', 'MsgMapBagItemDataUpdate'],
  /** All tries begin anew at midnight. */
  tries: ['MsgAllCountRsp', 'MsgCountUpdate'],
  /** A building that opens may have something already. */
  buildings: ['MsgBuildRwdUpdate', 'MsgBuildInfoRsp', 'MsgMainPassLvUpdate'],
  forge: ['MsgStoveInfoRsp', 'MsgComposePaperRsp', 'MsgSWComposeResRsp', 'MsgComposeEndRsp'],
  school: ['MsgSchoolInfoRsp', 'MsgSTComposePaperRsp', 'MsgSTComposeResRsp', 'MsgSTComposeEndRsp'],
  terrace: ['MsgTongQueInfoRsp', 'MsgUpdateTongRsp', 'CenterRedPoint'],
  ore: ['MsgRefreshQualityRsp', 'MsgUpdateDigOreRsp', 'MsgDigOreExpireRsp', 'MsgOreInfoRsp'],
  giant: [
    'MsgBossCountUpdateRsp',
    'MsgDZBossInspireRsp',
    'MsgBossCountRsp',
    'MsgDZBuyCountRsp',
    'DzBsssTime',
    'MsgUpdateDZBossDataPsp',
    'MsgDZBossInfoRsp',
  ],
  tasks: ['MsgFinishTaskRsp', 'MsgTaskListRsp', 'MsgTaskUpdate'],
  luckyDraw: [
    'MsgLuckInfoRsp',
    'MsgNewLuckRwdRsp',
    'MsgUpdateLuckCountRsp',
    'MsgUpdateLuckRwdRsp',
    'MsgUpdateLuckFreeRsp',
  ],
  weekGifts: ['MsgWeekParcelUpdate', 'MsgGetActWeekPaceInfoRsp'],
  directGifts: ['MsgActDirectBigRecRsp'],
  fund: ['MsgTotalRechargeInfoRsp'],
  paidToday: ['MsgDailyRechargeInfoUpdate', 'MsgDailyRechargeUpdate'],
  linkRecharge: ['MsgLinkRechargeInfoRsp', 'MsgLinkRechargeAwdRsp'],
  ministry: ['MsgUpdateOfficialRank', 'MsgOfficialRankInfoRsp'],
} as const satisfies Record<string, readonly Event[]>;
