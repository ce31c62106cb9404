/*
 * Answers a tick with the server's time in seconds and hands GM commands to `obey`.
 */
import { answer } from '../answers';
import { obey } from '../obey';
import { proto } from '../protocol';

answer(proto.System.MsgTickReq, player => {
  player.send(proto.System.MsgTickRsp, { servtime: player.realm.clock.seconds() });
});

answer(proto.System.MsgGmReq, (player, { gmcmd = '' }) => {
  obey(player, gmcmd);
});
