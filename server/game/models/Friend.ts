/*
 * Answers the requests for friends, blocked players, applications and new additions with empty
 * messages, whoever asks.
 */
import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const Friend: Handlers<'Friend'> = {
  MsgFriendListReq: always(proto.Friend.MsgFriendListRsp, {}),
  MsgBlockListReq: always(proto.Friend.MsgBlockListRsp, {}),
  MsgApplyListReq: always(proto.Friend.MsgApplyListRsp, {}),
  MsgNewAddListReq: always(proto.Friend.MsgNewAddListRsp, {}),
};
