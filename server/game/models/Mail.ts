/*
 * Answers the request for mail with the list that the mailbox holds for the role.
 */
import { mails } from '../parts/mailbox';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const Mail: Handlers<'Mail'> = {
  MsgMailListReq(player) {
    player.send(proto.Mail.MsgMailListRsp, { list: mails(player.role) });
  },
};
