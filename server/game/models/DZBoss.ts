import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

/** No boss is there, so nobody has a try. */
export const DZBoss: Handlers<'DZBoss'> = {
  MsgDZBossInfoReq: always(proto.DZBoss.MsgDZBossInfoRsp, { count: 0, inspire: 0, buyCount: 0 }),
};
