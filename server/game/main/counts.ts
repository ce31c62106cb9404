import type { Count as Messages } from '../../../content/made/messages';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { proto } from '../protocol';

answer(proto.Count.MsgAllCountReq, player => {
  const types = Object.keys(table('globalcount')).map(Number);
  player.send(proto.Count.MsgAllCountRsp, { data: types.map(counter) });
});

/** What can be done only so often a day. Nothing uses up any of it yet. */
export function counter(type: number): Messages.Counter {
  const { count = 0 } = table('globalcount')[type];
  return { type, today: count, todayall: count, nextcount: 0, buy: 0, toweekall: 0, buyweek: 0, costcount: 0 };
}
