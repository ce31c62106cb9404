import { CURRENCY } from '../../../../content/names';
import { HOUR } from '../../../../content/rules/time';
import { farStage, now, ownRole, type Samples } from '../../dev/kit/sample';

const CAMP = 12;

/** One after the other has come further, the camp is being raised, and the first stores are full. */
const buildings = Array.from({ length: CAMP }, (_, place) => ({
  id: place + 1,
  lv: 4 + 2 * place,
  lvExpire: place + 1 === CAMP ? now + HOUR : 0,
  rwdExpire: now - HOUR,
  itemList: place < 4 ? [{ id: CURRENCY.coin, count: 1 }] : [],
}));

export const samples: Samples = {
  city_scene_sys: { messages: { ...ownRole, ...farStage, MsgBuildInfoRsp: { list: buildings } } },
};
