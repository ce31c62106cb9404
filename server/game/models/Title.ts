/*
 * Gives the title request one fixed reply without any fields.
 */
import { always } from '../always';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const Title: Handlers<'Title'> = {
  MsgTitleReq: always(proto.Title.MsgTitleRsp, {}),
};
