import type { Module } from './api';

export const Auth = {
  Login({ realm, query: { account = '' } }) {
    return realm.accounts.admits(account) ? { authinfo: realm.tokens.grant(account) } : {};
  },

  GetServer({ realm, query: { account = '', token = '' }, host }) {
    if (!realm.tokens.accepts(account, token)) return { result: false };
    return {
      result: true,
      white: realm.servers.isWhite(account) ? 1 : 0,
      serverlist: realm.servers.list(host),
      accounlist: realm.roles.of(account).map(({ serverId, roleId, lastlogin, lastlogout }) => ({
        serverid: serverId,
        roleid: roleId,
        lastlogin,
        lastlogout,
      })),
    };
  },
} satisfies Module;
