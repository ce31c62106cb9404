import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

/** The lowest tier, before the first fight. */
export const Arena: Handlers<'Arena'> = {
  MsgArenaInfoReq: always(proto.Arena.MsgArenaInfoRsp, { point: 0, rank: 1 }),
  MsgRankListReq: always(proto.Arena.MsgRankListRsp, {}),
};
