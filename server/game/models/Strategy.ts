/*
 * Gives the information request one fixed reply without any fields.
 */
import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const Strategy: Handlers<'Strategy'> = {
  MsgStrategyInfoReq: always(proto.Strategy.MsgStrategyInfoRsp, {}),
};
