import type { AuthInfo, ServerList } from '../../content/schema/login';
import type { Module } from './api';

/** A pass is longer: when it has ended it must not be taken for a name. */
const LONGEST_NAME = 40;

export const Auth = {
  /** Who gave a password comes with the pass that was given for it. */
  Login({ realm, query: { account: name = '' }, isTrusted }) {
    const isOpen = isTrusted && name !== '' && name.length <= LONGEST_NAME && !realm.accounts.hasPassword(name);
    const account = realm.passes.ownerOf(name) ?? (isOpen ? name : undefined);
    if (!account) return {};
    return { authinfo: { ...realm.tokens.grant(account, name), account: name } satisfies AuthInfo };
  },

  GetServer({ realm, query: { account: name = '', token = '' }, host }) {
    const account = realm.tokens.ownerOf(token, name);
    if (!account) return { result: false };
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
    } satisfies ServerList;
  },
} satisfies Module;
