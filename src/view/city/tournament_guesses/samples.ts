import { HERO } from '../../../../content/names';
import { ownRole, type Samples } from '../../dev/kit/sample';

const NAMES = ['白马听风', '醉卧沙场', '老卒温酒', '何惊鸿'];
const finalists = Array.from({ length: 48 }, (_, place) => {
  return { roleId: place + 1, name: NAMES[place % NAMES.length], lv: 100 - place, head: HERO.lvBu };
});
const messages = {
  ...ownRole,
  MsgCheckGuessRsp: {
    list: [
      { id: 1, pos: 0, result: 0 },
      { id: 4, pos: 2, result: 0 },
    ],
  },
  MsgSecListRsp: { list: finalists },
};
const consumes = [{ type: 'item', value: '1020:2' }];

export const samples: Samples = {
  city_duel5_pop: { messages, hour: 20 },
  city_duel6_pop: { messages, data: { click() {} } },
  city_duel5_unit: { messages, rows: [{ id: 5, guesstype: 2, question: '谁是地组魁首？', consumes }] },
};
