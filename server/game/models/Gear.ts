/*
 * Answers the request about gear with an empty message.
 */
import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const Gear: Handlers<'Gear'> = {
  MsgGearInfoReq: always(proto.Gear.MsgGearInfoRsp, {}),
};
