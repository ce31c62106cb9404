import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

export const STAGE_REWARDS = 20_002;

export const badges: Badges = {
  [STAGE_REWARDS]: toldBy('MainBtn', 'getBatRwdPoint', ['MsgMainPassLvUpdate', 'MsgPassRwdUpdate']),
};
