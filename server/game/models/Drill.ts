/*
 * Answers the request about the drill with drill 0 and multiple 1.
 */
import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const Drill: Handlers<'Drill'> = {
  MsgDrillInfoReq: always(proto.Drill.MsgDrillInfoRsp, { drill: 0, multiple: 1 }),
};
