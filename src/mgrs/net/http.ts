import { engine } from '../../engine';
import { nativeBridge } from '../../lib/host';
import { pauseAfter } from '../../lib/pause';

const TIMEOUT_MS = 5000;

interface Answer {
  /** 0 when nobody answered in time. */
  status: number;
  responseText: string;
}

export interface HttpOptions<Result> {
  url: string;
  type?: 'GET' | 'POST';
  /** Pairs for the address, or the body of a POST. */
  param?: object | string;
  succ?: (result: Result) => void;
  /** Gets the status, or the error when the answer could not be read. */
  fail?: (reason: unknown) => void;
  /** In milliseconds. */
  timeout?: number;
}

/** Requests outside the link to the game server. */
// biome-ignore lint/complexity/noStaticOnlyClass: a manager like the others, but one without a state of its own
export class Http {
  /** Tries that each address still has after the one under way. */
  static readonly reqList: Record<string, number> = {};

  // ---- addresses

  /** Appends one pair. Unless `escaped`, the value goes in as it is. */
  static addParam(address: string, key: string, value: unknown, escaped = true): string {
    if (!/https?:\/\//.test(address)) {
      console.log('url addParam error:', address);
      return address;
    }
    const text = escaped ? encodeURIComponent(String(value)) : value;
    return `${address}${address.includes('?') ? '&' : '?'}${key}=${text}`;
  }

  /** Appends all pairs that have a value. */
  static addParamWithData(address: string, data: object, escaped = true): string {
    const pairs = Object.entries(data).filter(([, value]) => value !== null && value !== undefined);
    return pairs.reduce((longer, [key, value]) => Http.addParam(longer, key, value, escaped), address);
  }

  /** Takes an address apart; the values stay escaped. */
  static getParam(address: string): { host: string; params?: Record<string, string | undefined> } {
    const [, host, query] = /^([^?]*)\??(.*)/.exec(address)!;
    return query ? { host, params: Object.fromEntries(query.split('&').map(pair => pair.split('='))) } : { host };
  }

  // ---- requests

  /** Asks for JSON, again after each failure and a pause while there are retries left. A full reset ends the retries. */
  static async sendGetRequest<Reply, Extra = undefined>(
    address: string,
    done?: (reply: Reply, extra: Extra) => void,
    extra?: Extra,
    retries = 0,
    failed?: () => void,
  ): Promise<void> {
    const { loginGeneration } = kivra.Game;
    const { reqList } = Http;
    reqList[address] = retries;
    let reply = await ask<Reply>(address);
    for (let failures = 1; reply === undefined && reqList[address] > 0; failures++) {
      await pauseAfter(failures);
      if (loginGeneration !== kivra.Game.loginGeneration) break;
      reqList[address]--;
      reply = await ask<Reply>(address);
    }
    delete reqList[address];
    if (reply === undefined) failed?.();
    else if (reply) engine.attempt(() => done?.(reply, extra as Extra), 'answer of the login server');
  }

  static async send({ url, type, param, succ, fail, timeout }: HttpOptions<Answer>): Promise<void> {
    if (!url || (type !== 'GET' && type !== 'POST')) return;
    const address = type === 'GET' ? Http.addParamWithData(url, (param ?? {}) as object) : url;
    console.log('http send url = ', address);
    const form = { 'content-type': 'application/x-www-form-urlencoded' };
    const post = { method: type, headers: form, body: param as string };
    const answer = await request(address, type === 'GET' ? undefined : post, timeout);
    if (isGood(answer)) {
      succ?.(answer);
      return;
    }
    console.log('http send fail, status: ', answer.status);
    fail?.(answer.status);
  }

  static get(options: HttpOptions<Answer>): Promise<void> {
    return Http.send({ ...options, type: 'GET' });
  }

  static post(options: HttpOptions<Answer>): Promise<void> {
    return Http.send({ ...options, type: 'POST' });
  }

  static getJson<Reply>(options: HttpOptions<Reply>): Promise<void> {
    return Http.get(readingJson(options));
  }

  static postJson<Reply>(options: HttpOptions<Reply>): Promise<void> {
    return Http.post(readingJson(options));
  }
}

async function request(address: string, options?: RequestInit, timeout = TIMEOUT_MS): Promise<Answer> {
  try {
    const response = await fetch(address, { ...options, signal: AbortSignal.timeout(timeout) });
    return { status: response.status, responseText: await response.text() };
  } catch {
    return { status: 0, responseText: '' };
  }
}

const isGood = ({ status }: Answer) => status >= 200 && status < 300;
const parse = ({ responseText }: Answer) => JSON.parse(responseText || '{}');

/** Nothing for a failure, and an answer that is no JSON is one: a proxy's page of apologies, for example. */
async function ask<Reply>(address: string): Promise<Reply | undefined> {
  const headers = nativeBridge() && { 'Accept-Encoding': 'gzip,deflate' };
  const answer = await request(address, { headers });
  try {
    return isGood(answer) ? parse(answer) : undefined;
  } catch {
    return undefined;
  }
}

function readingJson<Reply>(options: HttpOptions<Reply>): HttpOptions<Answer> {
  const { url, succ, fail } = options;
  return {
    ...options,
    succ(answer) {
      try {
        succ?.(parse(answer));
      } catch (error) {
        console.log('url = ', url, error);
        fail?.(error);
      }
    },
  };
}
