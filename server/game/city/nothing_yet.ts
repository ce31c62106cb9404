import { endOfWork } from '../../world/people/presence';
import { answer } from '../answers';
import { proto } from '../protocol';

const HOUR = 3600;
/** How long a painting of each kind takes. */
const PAINTING_HOURS = [2, 4, 8];
const SHOWN_PAINTINGS = 8;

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
