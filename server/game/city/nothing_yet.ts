import type { Person } from '../../world/people/person';
import { endOfWork } from '../../world/people/presence';
import { ranking } from '../../world/people/ranking';
import { always } from '../always';
import { answer } from '../answers';
import { greet } from '../arrival';
import { proto } from '../protocol';

const HOUR = 3600;
/** The arena's board shows points; its lowest tier is the first. */
const [BY_POINTS, LOWEST, POINTS_A_STAGE] = [4, 1, 10];
/** How long a painting of each kind takes. */
const PAINTING_HOURS = [2, 4, 8];
const SHOWN_PAINTINGS = 8;

/** Nobody has fought in the arena yet: its ladder stands as the campaign has left its people. */
const ladderPoints = ({ passLv }: Person) => POINTS_A_STAGE * passLv;

answer(proto.Arena.MsgArenaInfoReq, player => {
  const { people } = player.realm;
  const arenaList = people.near(player.role).map(person => {
    const { roleId, name, lv, head } = person;
    return { roleId, name, lv, head, point: ladderPoints(person), rank: LOWEST, attack: 0 };
  });
  const point = ladderPoints(people.byId(player.role.roleId)!);
  player.send(proto.Arena.MsgArenaInfoRsp, { point, rank: LOWEST, arenaList });
});

answer(proto.Arena.MsgRankListReq, player => {
  const list = ranking(player.realm.people.on(player.serverId), BY_POINTS, ladderPoints);
  player.send(proto.Arena.MsgRankListRsp, {
    list: list.map(entry => ({ ...entry, point: entry.rankValue?.[0] ?? 0 })),
  });
});

/** The paintings of eight others, who have one made after the other. */
answer(proto.TongQueTan.MsgTongQueInfoReq, player => {
  const { people, clock } = player.realm;
  const painters = people.similar(player.role).slice(0, SHOWN_PAINTINGS);
  const tarList = painters.map(({ roleId, name, aname, lv }) => {
    const id = 1 + (roleId % PAINTING_HOURS.length);
    return { id, roleId, name, aname, lv, expired: endOfWork(roleId, PAINTING_HOURS[id - 1] * HOUR, clock) };
  });
  player.send(proto.TongQueTan.MsgTongQueInfoRsp, { paintNum: 0, expired: 0, tarList });
});

greet(always(proto.WangZhe.MsgWangZheUpdateRankRsp, { rank: 0, point: 0, name: '', head: 0, myName: '' }));
