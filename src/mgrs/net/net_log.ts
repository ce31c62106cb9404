import { debugLog } from '../../engine';
import type { RequestPair } from '../../newStore';

const SECRET = new Set(['accountId', 'token', 'password']);

/** Traffic goes to the console when the setting asks for it, otherwise to the engine's debug log. */
function write(parts: () => unknown[]): void {
  if (globalThis.NetProtoLogOnOff) console.log(...parts());
  else debugLog(parts);
}

export function logLink(text: string): void {
  write(() => [text]);
}

export function logSent(pairs: readonly RequestPair[]): void {
  write(() => ['~~~~~~~~~~~发送请求~~~~~~~~~~~', ...pairs.flatMap(([descriptor, body]) => [descriptor, redact(body)])]);
}

export function logReceived(name: string, message: object): void {
  write(() => ['~~~~~~~~~~~收到数据~~~~~~~~~~~', name, redact(message)]);
}

/** What opens an account must not stand in a log. */
function redact(body: object | undefined): object {
  return Object.fromEntries(Object.entries(body ?? {}).map(([key, value]) => [key, SECRET.has(key) ? '***' : value]));
}
