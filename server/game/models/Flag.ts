/*
 * Answers the request about flags with an empty message.
 */
import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const Flag: Handlers<'Flag'> = {
  MsgFlagInfoReq: always(proto.Flag.MsgFlagInfoRsp, {}),
};
