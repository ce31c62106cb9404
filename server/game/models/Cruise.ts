import { proto } from '../protocol';
import type { Handlers } from '.';

/** At home: nobody has set out on patrol yet. */
const AT_HOME = { homeId: 0, title: 0, bossTime: 0, leaveTime: 0, robCount: 0 };

export const Cruise: Handlers<'Cruise'> = {
  MsgCruiseInfoReq(player) {
    const { roleId, name, job, sex } = player.role;
    player.send(proto.Cruise.MsgCruiseInfoRsp, { bossLv: 0, list: { ...AT_HOME, roleId, name, job, sex } });
  },
};
