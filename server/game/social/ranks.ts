/*
 * Answers requests for rank lists. A feature can register its own list through rankedBy; other
 * types rank the people of the player's server by a value.
 */
import type { Common } from '../../../content/made/messages';
import type { Person } from '../../world/people/person';
import { ranking } from '../../world/people/ranking';
import { answer } from '../answers';
import type { Player } from '../player';
import { proto } from '../protocol';

/** What a list ranks, by its type. What no feature ranks is empty. */
const values: Record<number, (person: Person) => number> = {
  10: ({ lv }) => lv,
  11: ({ passLv }) => passLv,
  104: ({ riselv }) => riselv,
};

type List = (player: Player, type: number) => Common.RankEntry[];

const lists: { isOf(type: number): boolean; list: List }[] = [];

/** Lists that a feature makes by itself. */
export function rankedBy(isOf: (type: number) => boolean, list: List): void {
  lists.push({ isOf, list });
}

/**
 * A type without an entry gives everybody the value 0.
 */
const byValue: List = ({ realm, serverId }, type) =>
  ranking(realm.people.on(serverId), type, values[type] ?? (() => 0));

answer(proto.RankList.MsgGetRankListReq, (player, { type = 0 }) => {
  // Registered lists take precedence over the values above, and the one registered first wins if
  // several match.
  const { list } = lists.find(({ isOf }) => isOf(type)) ?? { list: byValue };
  player.send(proto.RankList.MsgGetRankListRsp, { type, list: list(player, type) });
});
