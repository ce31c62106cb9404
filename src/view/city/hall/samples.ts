/*
 * Gives both hall views the same messages: the hall at level 14, and counters with nine for type 1
 * and none for type 2.
 */
import { farStage, ownRole, type Samples } from '../../dev/kit/sample';

const HALL = 1;
/**
 * The levy view reads only today, which each entry adds.
 */
const counter = { todayall: 0, nextcount: 0, buy: 0, toweekall: 0, buyweek: 0, costcount: 0 };
const counts = [
  { ...counter, type: 1, today: 9 },
  { ...counter, type: 2, today: 0 },
];
const messages = {
  ...ownRole,
  ...farStage,
  MsgBuildInfoRsp: { list: [{ id: HALL, lv: 14, lvExpire: 0, rwdExpire: 0 }] },
  MsgAllCountRsp: { data: counts },
};

export const samples: Samples = {
  city_command_sys: { messages },
  city_levy_sys: { messages },
};
