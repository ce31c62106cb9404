/*
 * Answers the request about Kaiwu with an empty message.
 */
import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const Kaiwu: Handlers<'Kaiwu'> = {
  MsgKaiwuInfoReq: always(proto.Kaiwu.MsgKaiwuInfoRsp, {}),
};
