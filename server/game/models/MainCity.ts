/*
 * Describes the same new city to everyone who asks. The 13 buildings stand at level 1 with both
 * expiry times at 0, and stove and school are at level 1 without experience. Other requests, such
 * as those for the temple or the books, get empty messages. No role is read or changed.
 */
import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

const { MainCity: city } = proto;

/** Main hall, eight for resources, temple, painting hall, camp; the stove. */
const BUILDINGS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 17];

/** A city as it is founded. */
export const MainCity: Handlers<'MainCity'> = {
  MsgMainCityInfoReq: always(city.MsgBuildInfoRsp, {
    list: BUILDINGS.map(id => ({ id, lv: 1, lvExpire: 0, rwdExpire: 0 })),
  }),
  MsgTempleInfoReq: always(city.MsgTempleInfoRsp, {}),
  MsgBookBuildInfoReq: always(city.MsgBookBuildInfoRsp, {}),
  MsgStoveInfoReq: always(city.MsgStoveInfoRsp, { swLv: 1, swExp: 0 }),
  MsgSchoolInfoReq: always(city.MsgSchoolInfoRsp, { stLv: 1, stExp: 0 }),
  MsgPaperReq: always(city.MsgPaperRsp, {}),
  MsgSchoolPaperReq: always(city.MsgSchoolPaperRsp, {}),
  MsgMagicInfoReq: always(city.MsgMagicInfoRsp, {}),
  MsgCTongInfoReq: always(city.MsgCTongInfoRsp, {}),
  MsgSageInfoReq: always(city.MsgSageInfoRsp, { sage: 1 }),
};
