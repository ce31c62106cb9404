/*
 * Answers the request for purchases in the mall with an empty message.
 */
import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const Mall: Handlers<'Mall'> = {
  MsgMallBuyInfoReq: always(proto.Mall.MsgMallBuyInfoRsp, {}),
};
