import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

/** No legion has been founded. */
export const Alliance: Handlers<'Alliance'> = {
  MsgAllianceListReq: always(proto.Alliance.MsgAllianceListRsp, {}),
  MsgFrontReq: always(proto.Alliance.MsgFrontRsp, {}),
  MsgProtectCacheReq: always(proto.Alliance.MsgProtectCacheRsp, { proWin: 0 }),
};
