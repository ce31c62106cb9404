import { PERMITTED_NAME } from '../../../content/schema/names';
import { table } from '../../world/tables';
import { answer } from '../answers';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

const SHORTEST_NAME = 2;
/** `err` row: the length of the longest name, which the client reads too. */
const LONGEST_NAME = 37039;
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
  player.enter(account, serverId);
  const role = roles.find(account, serverId);
  player.send(proto.Login.MsgLoginRsp, { roleId: role?.roleId ?? 0 });
  if (role) player.arrive();
});

answer(proto.Login.MsgCreateRoleReq, (player, { name = '', job = 0, sex = 0 }) => {
  const { roles } = player.realm;
  if (roles.find(player.account, player.serverId)) throw new Refusal(ErrorId.HasRole);
  if (!JOBS.includes(job) || !SEXES.includes(sex)) throw new Refusal(ErrorId.Unavailable);
  const refusal = refusalOf(player, name);
  if (refusal !== undefined) {
    player.send(proto.Login.MsgCreateRoleRsp, { msg: refusal });
    return;
  }
  const { roleId } = roles.create({ account: player.account, serverId: player.serverId, name, job, sex });
  player.send(proto.Login.MsgCreateRoleRsp, { msg: roleId });
  player.arrive();
});

function refusalOf({ realm, serverId }: Player, name: string): number | undefined {
  const isProper = name.length >= SHORTEST_NAME && name.length <= Number(table('err')[LONGEST_NAME].content);
  const isBlocked = Object.values(table('stopword')).some(({ word }) => name.includes(word));
  if (!isProper || !PERMITTED_NAME.test(name) || isBlocked) return NAME_REFUSED;
  return realm.people.isTaken(name, serverId) ? NAME_TAKEN : undefined;
}
