import { always } from '../always';
import { answer } from '../answers';
import { greet } from '../arrival';
import { proto } from '../protocol';

/** The lowest tier, before the first fight. */
answer(proto.Arena.MsgArenaInfoReq, always(proto.Arena.MsgArenaInfoRsp, { point: 0, rank: 1 }));
answer(proto.Arena.MsgRankListReq, always(proto.Arena.MsgRankListRsp, {}));

const { MainCity: city } = proto;

/** Main hall, eight for resources, temple, painting hall, camp; the stove. */
const BUILDINGS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 17];

/** A city as it is founded. */
answer(
  proto.MainCity.MsgMainCityInfoReq,
  always(city.MsgBuildInfoRsp, {
    list: BUILDINGS.map(id => ({ id, lv: 1, lvExpire: 0, rwdExpire: 0 })),
  }),
);
answer(proto.MainCity.MsgTempleInfoReq, always(city.MsgTempleInfoRsp, {}));
answer(proto.MainCity.MsgBookBuildInfoReq, always(city.MsgBookBuildInfoRsp, {}));
answer(proto.MainCity.MsgStoveInfoReq, always(city.MsgStoveInfoRsp, { swLv: 1, swExp: 0 }));
answer(proto.MainCity.MsgSchoolInfoReq, always(city.MsgSchoolInfoRsp, { stLv: 1, stExp: 0 }));
answer(proto.MainCity.MsgPaperReq, always(city.MsgPaperRsp, {}));
answer(proto.MainCity.MsgSchoolPaperReq, always(city.MsgSchoolPaperRsp, {}));
answer(proto.MainCity.MsgMagicInfoReq, always(city.MsgMagicInfoRsp, {}));
answer(proto.MainCity.MsgCTongInfoReq, always(city.MsgCTongInfoRsp, {}));
answer(proto.MainCity.MsgSageInfoReq, always(city.MsgSageInfoRsp, { sage: 1 }));

answer(proto.TongQueTan.MsgTongQueInfoReq, always(proto.TongQueTan.MsgTongQueInfoRsp, { paintNum: 0, expired: 0 }));

greet(always(proto.WangZhe.MsgWangZheUpdateRankRsp, { rank: 0, point: 0, name: '', head: 0, myName: '' }));
