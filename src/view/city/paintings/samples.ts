import { ownRole, type Samples } from '../../dev/kit/sample';

const HALL = 11;
const paint = [3, 4, 5, 2].map((lv, place) => ({ id: place + 1, lv, use: place === 1 }));
const entry = { isChosen: false, clickBack: () => {} };

export const samples: Samples = {
  city_tong_sys: {
    messages: {
      ...ownRole,
      MsgBuildInfoRsp: { list: [{ id: HALL, lv: 24, lvExpire: 0, rwdExpire: 0 }] },
      MsgCTongInfoRsp: { paint },
    },
  },
  city_tong_unit: {
    rows: [
      { ...entry, passCfg: { paintid: 1, name: '桃园春色', passlv: 104 }, tongData: paint[1] },
      { ...entry, passCfg: { paintid: 2, name: '赤壁烟波', passlv: 110 }, tongData: undefined },
    ],
  },
};
