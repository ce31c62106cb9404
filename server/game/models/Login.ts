/*
 * Lets a player into a server once the token and then the server have accepted the account.
 */
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import type { Handlers } from '.';

export const Login: Handlers<'Login'> = {
  MsgLoginReq(player, { accountId = '', token = '', serverId = 0 }) {
    const { tokens, servers, roles } = player.realm;
    if (!tokens.accepts(accountId, token)) throw new Refusal(ErrorId.TokenExpired);
    if (!servers.admits(accountId, serverId)) throw new Refusal(ErrorId.ServerClosed);
    // Reached after both checks, so a refused login never enters the player.
    player.enter(accountId, serverId);
    // A roleId of 0 means that the account has no role on this server yet.
    player.send(proto.Login.MsgLoginRsp, { roleId: roles.find(accountId, serverId)?.roleId ?? 0 });
  },
};
