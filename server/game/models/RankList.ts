/*
 * Builds the ranking of a server's roles by hero level or by last stage won. The requested type
 * picks the value function, which both sorts the roles and fills rankValue.
 */
import type { Role } from '../../world/roles';
import { campaign } from '../parts/campaign';
import { ownHero } from '../parts/team';
import { proto } from '../protocol';
import type { Handlers } from '.';

const SHOWN = 50;

/** What a list ranks, by its type. All others are empty so far. */
const values: Record<number, (role: Role) => number> = {
  10: role => ownHero(role).lv,
  11: role => campaign(role).passLv,
};

export const RankList: Handlers<'RankList'> = {
  MsgGetRankListReq(player, { type = 0 }) {
    const value = values[type];
    // Highest value first. A type without a function gives an empty list, not an error.
    const ranked = value ? player.realm.roles.on(player.serverId).sort((one, other) => value(other) - value(one)) : [];
    // Cut to 50 before the rows are built. Ranks follow the position, so two roles with equal
    // values still get different ranks.
    const list = ranked.slice(0, SHOWN).map((role, index) => ({
      roleId: role.roleId,
      name: role.name,
      head: ownHero(role).id,
      lv: ownHero(role).lv,
      aname: '',
      allipos: 0,
      type,
      rankValue: [value(role)],
      point: 0,
      rank: index + 1,
    }));
    player.send(proto.RankList.MsgGetRankListRsp, { type, list });
  },
};
