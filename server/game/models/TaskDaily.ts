/*
 * Gives the list request one fixed reply with no fields filled in.
 */
import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const TaskDaily: Handlers<'TaskDaily'> = {
  MsgTaskDailyListReq: always(proto.TaskDaily.MsgTaskDailyListRsp, {}),
};
