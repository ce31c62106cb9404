/*
 * Ties the red dots of the order's main button and of its four tabs to the checks in MainBtn, all
 * told by the same three messages.
 */
import { BUTTON } from '../../../../content/names';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

const events = ['MsgGeneralUpdate', 'GeneralUpdateByType', 'GeneralRwdUpdate'] as const;

/**
 * The tab bar in actGeneral_sys.prefab.tsx uses these same ids.
 */
export const NOBILITY = { levels: 20_010, daily: 20_007, weekly: 20_008, monthly: 20_009 };

export const badges: Badges = {
  [BUTTON.nobility]: toldBy('MainBtn', 'getActGeneralRedPoint', events),
  [NOBILITY.levels]: toldBy('MainBtn', 'getActGeneralbuyStatusRedPoint', events),
  [NOBILITY.daily]: toldBy('MainBtn', 'getActGeneralDailyRedPoint', events),
  [NOBILITY.weekly]: toldBy('MainBtn', 'getActGeneralWeekRedPoint', events),
  [NOBILITY.monthly]: toldBy('MainBtn', 'getActGeneralmonthRedPoint', events),
};
