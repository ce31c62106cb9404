import type { Realm } from '../realm';
import { Auth } from './auth';
import { Notice } from './notice';
import { Activity, Log, Version } from './other';

/** A request to the login server. */
export interface Call {
  realm: Realm;
  query: Readonly<Record<string, string | undefined>>;
  /** Host and port under which the client reached this server. */
  host: string;
}

/** The functions of one module by name; each gives the reply's JSON. */
export type Module = Record<string, (call: Call) => object | Promise<object>>;

const modules = new Map<string | undefined, Module>(Object.entries({ Auth, Notice, Version, Log, Activity }));

/** The reply to a request, or nothing when the login server has no such function. */
export async function answer(call: Call): Promise<object | undefined> {
  const { module, func = '' } = call.query;
  const functions = modules.get(module);
  return functions && Object.hasOwn(functions, func) ? functions[func](call) : undefined;
}
