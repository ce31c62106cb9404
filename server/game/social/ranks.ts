import type { Person } from '../../world/people/person';
import { answer } from '../answers';
import { proto } from '../protocol';

const SHOWN = 50;

/** What a list ranks, by its type; those of the races of an event rank the same. All others are empty so far. */
const values: Record<number, (person: Person) => number> = {
  10: ({ lv }) => lv,
  11: ({ passLv }) => passLv,
  104: ({ riselv }) => riselv,
  105: ({ lv }) => lv,
  106: ({ passLv }) => passLv,
};

answer(proto.RankList.MsgGetRankListReq, (player, { type = 0 }) => {
  const value = values[type] ?? (() => 0);
  const ranked = player.realm.people.on(player.serverId).filter(person => value(person) > 0);
  ranked.sort((one, other) => value(other) - value(one) || other.power - one.power);
  const list = ranked.slice(0, SHOWN).map((person, index) => {
    const { roleId, name, head, lv, aname, allipos } = person;
    return {
      ...{ roleId, name, head, lv, aname, allipos, type },
      rankValue: [value(person)],
      point: 0,
      rank: index + 1,
    };
  });
  player.send(proto.RankList.MsgGetRankListRsp, { type, list });
});
