/*
 * Brings a player into the game in two steps. Login checks token and server and binds the
 * connection to them; a player without a role then has to create one before `arrive` is called.
 */
import { answer } from '../answers';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { faultOf } from './role_name';

const JOBS = [1, 2, 3, 4];
const SEXES = [1, 2];
/** What stands in for the new role's id when there is none. */
const NAME_TAKEN = 0;
const NAME_REFUSED = -1;

answer(proto.Login.MsgLoginReq, (player, { accountId = '', token = '', serverId = 0 }) => {
  const { tokens, servers, roles } = player.realm;
  const account = tokens.ownerOf(token, accountId);
  if (!account) throw new Refusal(ErrorId.TokenExpired);
  if (!servers.admits(account, serverId)) throw new Refusal(ErrorId.ServerClosed);
  // Creating a role later reads `account` and `serverId` from the player, so this must come before
  // it.
  player.enter(account, serverId);
  const role = roles.find(account, serverId);
  // A roleId of 0 tells the client that there is no role yet.
  player.send(proto.Login.MsgLoginRsp, { roleId: role?.roleId ?? 0 });
  if (role) player.arrive();
});

answer(proto.Login.MsgCreateRoleReq, (player, { name = '', job = 0, sex = 0 }) => {
  const { roles } = player.realm;
  if (roles.find(player.account, player.serverId)) throw new Refusal(ErrorId.HasRole);
  if (!JOBS.includes(job) || !SEXES.includes(sex)) throw new Refusal();
  const fault = faultOf(player, name);
  if (fault) {
    // A bad name is answered in `msg`, where a good one finds its new roleId.
    player.send(proto.Login.MsgCreateRoleRsp, { msg: fault === ErrorId.NameTaken ? NAME_TAKEN : NAME_REFUSED });
    return;
  }
  const { roleId } = roles.create({ account: player.account, serverId: player.serverId, name, job, sex });
  player.send(proto.Login.MsgCreateRoleRsp, { msg: roleId });
  player.arrive();
});
