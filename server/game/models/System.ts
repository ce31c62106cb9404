/*
 * Answers ticks with the realm's clock in seconds, and hands typed test commands on to obey.
 */
import { obey } from '../commands';
import { proto } from '../protocol';
import type { Handlers } from '.';

export const System: Handlers<'System'> = {
  MsgTickReq(player) {
    player.send(proto.System.MsgTickRsp, { servtime: player.realm.clock.seconds() });
  },

  MsgGmReq(player, { gmcmd = '' }) {
    obey(player, gmcmd);
  },
};
