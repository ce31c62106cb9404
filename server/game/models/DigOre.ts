/*
 * Answers the request about digging ore with quality and refresh at 0.
 */
import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const DigOre: Handlers<'DigOre'> = {
  MsgOreInfoReq: always(proto.DigOre.MsgOreInfoRsp, { quality: 0, refresh: 0 }),
};
