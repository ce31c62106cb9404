import { proto } from '../protocol';
import type { Handlers } from '.';
import { counter } from './Count';

const DUNGEONS = [1, 2, 3, 4, 5, 6];
/** The counter of a dungeon's tries has the dungeon's number and this. */
const COUNTERS = 4;

export const DailyPass: Handlers<'DailyPass'> = {
  MsgDailyPassReq(player) {
    const list = DUNGEONS.map(type => ({ type, lv: 1, count: counter(type + COUNTERS).today, win: false }));
    player.send(proto.DailyPass.MsgDailyPassRsp, { list });
  },
};
