/*
 * Gives the information request one fixed reply, with both of its numbers at 0.
 */
import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const TongQueTan: Handlers<'TongQueTan'> = {
  MsgTongQueInfoReq: always(proto.TongQueTan.MsgTongQueInfoRsp, { paintNum: 0, expired: 0 }),
};
