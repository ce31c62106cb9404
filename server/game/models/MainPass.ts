/*
 * Reports the campaign of a role: the last stage it won, and the reward rows it has claimed. Both
 * handlers read and change nothing.
 */
import { campaign } from '../parts/campaign';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const MainPass: Handlers<'MainPass'> = {
  MsgMainPassLvReq(player) {
    player.send(proto.MainPass.MsgMainPassLvUpdate, { passLv: campaign(player.role).passLv });
  },

  MsgPassRwdInfoReq(player) {
    player.send(proto.MainPass.MsgPassRwdInfoRsp, { list: campaign(player.role).claimed });
  },
};
