import type { Replies } from '../../../../content/made/messages';
import { CURRENCY, ITEM } from '../../../../content/names';
import { Config } from '../../../tables/config';
import { ownRole, type Samples } from '../../dev/kit/sample';
import { Sight } from './city_exercises2_unit';

const moves = { today: 26, todayall: 30, nextcount: 0, buy: 0, toweekall: 175, buyweek: 0, costcount: 25 };
const messages: Partial<Replies> = {
  ...ownRole,
  MsgAllCountRsp: { data: [{ ...moves, type: 19 }] },
  MsgDrillInfoRsp: {
    drill: 2,
    step: [1, 3, 5, 6, 9, 13].map(gridId => ({ gridId, use: gridId === 13, res: gridId === 6 ? 2 : 0 })),
    multiple: 1,
  },
};
const buttons = { clickFight() {}, clickOneFight() {} };
const cell = { row: undefined, sight: Sight.Near, isVisited: false, choose() {} };

export const samples: Samples = {
  city_exercises_sys: { messages },
  city_exercises_unit: {
    rows: [1, 2, 3].map(id => ({ id, name: '虎牢之战', des: '诸侯会盟，共讨董卓', nowLevel: 1, ...buttons })),
  },
  city_exercises2_unit: {
    rows: [
      { ...cell, gridId: 1 },
      {
        ...cell,
        gridId: 2,
        sight: Sight.Seen,
        get row() {
          return Config('drill')![1];
        },
      },
      { ...cell, gridId: 4, sight: Sight.Fog },
    ],
  },
  city_exercises_pop: {
    messages,
    data: {
      name: '老农献粮',
      figure: 'farmer',
      list: [
        { id: ITEM.trainingTally, count: 6 },
        { id: CURRENCY.coin, count: 20_000 },
      ],
      log: '大军过境，秋毫无犯。乡中老农感念军纪严明，推来自家余粮，以壮行色。',
    },
  },
};
