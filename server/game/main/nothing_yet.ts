import { always } from '../always';
import { answer } from '../answers';
import { proto } from '../protocol';

answer(proto.TaskDaily.MsgTaskDailyListReq, always(proto.TaskDaily.MsgTaskDailyListRsp, {}));
