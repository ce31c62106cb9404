import type { Ask, Part } from '../http/listener';
import type { Realm } from '../world/realm';
import { Auth } from './auth';
import { Notice } from './notice';
import { Activity, Log, Version } from './other';

export interface Call extends Pick<Ask, 'query' | 'host' | 'address'> {
  realm: Realm;
  /** Accounts without a password are open to whoever asks. */
  isTrusted: boolean;
}

/** The functions of one module by name; each gives the reply's JSON. */
export type Module = Record<string, (call: Call) => object | Promise<object>>;

const modules = new Map<string | undefined, Module>(Object.entries({ Auth, Notice, Version, Log, Activity }));

/** The login server: one address, the query names module and function. Other websites find nothing there. */
export function loginServer(realm: Realm): Part {
  return async ({ path, query, host, address, isLocal, isForeign }) => {
    if (path !== '/login/' || isForeign) return;
    const { module, func = '' } = query;
    const functions = modules.get(module);
    if (!functions || !Object.hasOwn(functions, func)) return;
    const isTrusted = realm.passwords ? realm.passwords === 'off' : isLocal;
    const reply = await functions[func]({ realm, query, host, address, isTrusted });
    return { type: 'application/json', body: JSON.stringify(reply) };
  };
}
