import { farStage, ownRole, type Samples } from '../../dev/kit/sample';

const HOUR = 3600;

export const samples: Samples = {
  city_scene_sys: {
    messages: {
      ...ownRole,
      ...farStage,
      MsgBuildInfoRsp: { list: [{ id: 12, lv: 30, lvExpire: Math.floor(Date.now() / 1000) + HOUR, rwdExpire: 0 }] },
    },
  },
};
