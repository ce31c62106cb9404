/*
 * Gives the information request one fixed reply, in which riseLv is 0.
 */
import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const RisePass: Handlers<'RisePass'> = {
  MsgRisePassInfoReq: always(proto.RisePass.MsgRisePassInfoRsp, { riseLv: 0 }),
};
