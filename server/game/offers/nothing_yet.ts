/*
 * Answers one request of the client with an empty message.
 */
import { always } from '../always';
import { answer } from '../answers';
import { proto } from '../protocol';

const { Activity } = proto;

answer(Activity.MsgActDirectInfoReq, always(Activity.MsgActDirectInfoRsp, {}));
