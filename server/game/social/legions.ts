import type { Alliance } from '../../../content/made/messages';
import type { Person } from '../../world/people/person';
import { answer } from '../answers';
import { proto } from '../protocol';

const HIGHEST_LEVEL = 10;
/** A legion comes as far as who leads it: so many stages lead to its next level. */
const STAGES_A_LEVEL = 40;

/** The legions of the server's people. Nobody can found or join one yet. */
answer(proto.Alliance.MsgAllianceListReq, player => {
  const members = player.realm.people.on(player.serverId).filter(({ aid }) => aid);
  const ids = [...new Set(members.map(({ aid }) => aid))].sort((one, other) => one - other);
  const list = ids.map(id => legion(members.filter(({ aid }) => aid === id)));
  player.send(proto.Alliance.MsgAllianceListRsp, { list });
});

function legion(members: Person[]): Alliance.Legion {
  const [{ aid: id, aname: name }] = members;
  const farthest = Math.max(...members.map(({ passLv }) => passLv));
  const lv = Math.min(HIGHEST_LEVEL, 1 + Math.floor(farthest / STAGES_A_LEVEL));
  return { id, name, lv, num: members.length, isreq: false, declar: '', contribution: 0 };
}
