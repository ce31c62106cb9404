import { BUTTON } from '../../../../content/names';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

const requests = ['MsgUpdateCheckListRsp', 'MsgRequestListRsp', 'MsgRoleAttrUpdate'] as const;
const war = ['AlliWarInfoUpdate', 'MsgAlliWarEndRsp', 'LegionWarTime'] as const;
const mines = ['MsgOreCityInfoRsp'] as const;

/** What a legion calls for, beside its own badge. */
export const CALLS = { requests: 20_011, war: 20_012, warRewards: 20_016, mines: 20_017 };

export const badges: Badges = {
  [BUTTON.legion]: toldBy('MainBtn', 'getLegionPoint', [...requests, ...war, ...mines]),
  [CALLS.requests]: toldBy('MainBtn', 'getReqInfoPoint', requests),
  [CALLS.war]: toldBy('MainBtn', 'getWarPoint', war),
  [CALLS.warRewards]: toldBy('MainBtn', 'getWarRwdPoint', [
    'AlliWarInfoUpdate',
    'MsgGetPointRwdInfoRsp',
    'MsgLastRankRsp',
  ]),
  [CALLS.mines]: toldBy('MainBtn', 'getMiningRedPoint', mines),
};
