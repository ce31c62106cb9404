import type { Person } from '../../world/people/person';
import { ranking } from '../../world/people/ranking';
import { answer } from '../answers';
import { proto } from '../protocol';

/** What a list ranks, by its type; those of the races of an event rank the same. All others are empty so far. */
const values: Record<number, (person: Person) => number> = {
  10: ({ lv }) => lv,
  11: ({ passLv }) => passLv,
  104: ({ riselv }) => riselv,
  105: ({ lv }) => lv,
  106: ({ passLv }) => passLv,
};

answer(proto.RankList.MsgGetRankListReq, (player, { type = 0 }) => {
  const list = ranking(player.realm.people.on(player.serverId), type, values[type] ?? (() => 0));
  player.send(proto.RankList.MsgGetRankListRsp, { type, list });
});
