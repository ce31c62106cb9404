/*
 * Answers the request about ore cities with no times and city 0.
 */
import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const AllianceOreWar: Handlers<'AllianceOreWar'> = {
  MsgOreCityInfoReq: always(proto.AllianceOreWar.MsgOreCityInfoRsp, { times: 0, cityId: 0 }),
};
