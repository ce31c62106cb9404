import { ownRole, type Samples } from '../../dev/kit/sample';

const TEMPLE = 10;
const list = [7, 5, 4, 2, 10, 0].map((lv, place) => ({ type: place + 1, lv }));
const messages = {
  ...ownRole,
  MsgBuildInfoRsp: { list: [{ id: TEMPLE, lv: 26, lvExpire: 0, rwdExpire: 0 }] },
  MsgTempleInfoRsp: { list },
};

export const samples: Samples = {
  city_temple_sys: { messages },
  city_temple_unit: { messages, rows: list.slice(0, 2) },
};
