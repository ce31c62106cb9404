import { always } from '../always';
import { answer } from '../answers';
import { greet } from '../arrival';
import { proto } from '../protocol';

/** At home: nobody has set out on patrol yet. */
const AT_HOME = { homeId: 0, title: 0, bossTime: 0, leaveTime: 0, robCount: 0 };

answer(proto.Cruise.MsgCruiseInfoReq, player => {
  const { roleId, name, job, sex } = player.role;
  player.send(proto.Cruise.MsgCruiseInfoRsp, { bossLv: 0, list: { ...AT_HOME, roleId, name, job, sex } });
});

/** It leads nowhere yet: the client says so. */
answer(proto.Cruise.MsgEnterHomeReq, always(proto.Cruise.MsgEnterHomeRsp, { homeId: 0 }));

greet(always(proto.DiceBuff.MsgDiceBuffRsp, {}));
