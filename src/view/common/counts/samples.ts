import { HERO } from '../../../../content/names';
import { ownRole, type Samples } from '../../dev/kit/sample';

const counter = { type: 5, today: 1, todayall: 2, nextcount: 0, buy: 0, toweekall: 0, buyweek: 0, costcount: 3 };

export const samples: Samples = {
  common_count_pop: {
    data: { id: 5, cost: 50, oneBuy: true },
    messages: { ...ownRole, MsgAllCountRsp: { data: [counter] } },
  },
  common_count_unit: { rows: [{ id: 5, name: '挑战次数' }], messages: { MsgAllCountRsp: { data: [counter] } } },
  common_numsel_unit: { rows: [{}], filled: unit => unit.setData({ num: 12, max: 100, sel: true }) },
  number_keys_unit: { rows: [{}] },
  shop_buy_pop: {
    data: { buyData: { id: HERO.zhaoYun, costId: 1, baseCostNum: 120, limitMax: 50, min: 0, sureClick: console.log } },
    messages: ownRole,
  },
};
