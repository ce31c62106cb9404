/*
 * Ties each badge number to the method of 'MainBtn' that tells its state and to the messages that
 * concern it; `all` takes those of both others.
 */
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

const requests = ['MsgApplyListRsp', 'MsgApplyListUpdate'] as const;
const talks = ['MsgPMUpdate', 'MsgPMLogin', 'ReadFriendMsg'] as const;

export const CALLS = { all: 20_004, requests: 20_005, talks: 20_006 };

export const badges: Badges = {
  [CALLS.all]: toldBy('MainBtn', 'getFriendListRedPoint', [...requests, ...talks]),
  [CALLS.requests]: toldBy('MainBtn', 'getFriendRequestRedPoint', requests),
  [CALLS.talks]: toldBy('MainBtn', 'getPrivateChatRedPoint', talks),
};
