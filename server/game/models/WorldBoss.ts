/*
 * Gives the information request one fixed reply with no fields filled in.
 */
import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const WorldBoss: Handlers<'WorldBoss'> = {
  MsgWorldBossInfoReq: always(proto.WorldBoss.MsgWorldBossInfoRsp, {}),
};
