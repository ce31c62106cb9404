import type { Role } from '../../world/roles';
import { answer } from '../answers';
import { ownHero } from '../heroes/team';
import { campaign } from '../main/progress';
import { proto } from '../protocol';

const SHOWN = 50;

/** What a list ranks, by its type. All others are empty so far. */
const values: Record<number, (role: Role) => number> = {
  10: role => ownHero(role).lv,
  11: role => campaign(role).passLv,
};

answer(proto.RankList.MsgGetRankListReq, (player, { type = 0 }) => {
  const value = values[type];
  const ranked = value ? player.realm.roles.on(player.serverId).sort((one, other) => value(other) - value(one)) : [];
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
});
