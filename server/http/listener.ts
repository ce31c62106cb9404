import type { IncomingMessage, RequestListener } from 'node:http';
import { type Answer, send } from './answer';

/** A request as the parts of the server see it. */
export interface Ask {
  /** Decoded, and never one that climbs out of its folder. */
  path: string;
  query: Readonly<Record<string, string | undefined>>;
  /** Host and port under which the client reached this server. */
  host: string;
  /** Whoever asks sits at this machine, and no other website asks in their name. */
  isLocal: boolean;
  /** Where they are, as far as it is known. */
  address: string;
}

/** Gives the answer, or nothing when the address is not its own. */
export type Part = (ask: Ask) => Answer | undefined | Promise<Answer | undefined>;

const LOOPBACK = /^(::ffff:)?127\.|^::1$/;
/** A page of another name that comes from here has come by way of a proxy, or by a trick. */
const THIS_MACHINE = /^(localhost|127\.[\d.]+|\[::1\])(:\d+)?$/;
/** Headers by which proxies tell of whoever stands behind them. */
const FORWARDED = /^(forwarded|via|x-forwarded-.+|x-real-ip|.+-connecting-ip|.+-client-ip)$/;
/** What browsers tell of who asks: nobody does for the user, or this world's own page. Other programs tell nothing. */
const OWN_PAGE = new Set<unknown>([undefined, 'none', 'same-origin']);
/** Here stand proxies whose word counts. */
const NEAR = /^(::ffff:)?(127\.|10\.|192\.168\.|172\.(1[6-9]|2\d|3[01])\.)|^(::1$|f[cd])/;
const CLIMBS = /(^|\/)\.\.(\/|$)|[\\\0]/;

/** Asks the parts in turn; what none of them answers goes to the rest, or is not found. */
export function listener(parts: Part[], rest?: RequestListener): RequestListener {
  return async (request, response) => {
    const refuse = (status: number) => response.writeHead(status).end();
    if (request.method !== 'GET' && request.method !== 'HEAD') return refuse(405);
    const ask = read(request);
    if (!ask) return refuse(400);
    try {
      for (const part of parts) {
        const answer = await part(ask);
        if (answer) return await send(request, response, answer);
      }
      if (rest) rest(request, response);
      else refuse(404);
    } catch (error) {
      // The query stays out of the log: it can hold a password.
      console.error(`GET ${ask.path} failed:`, error);
      refuse(500);
    }
  };
}

function read(request: IncomingMessage): Ask | undefined {
  const { url = '', headers } = request;
  const [address, query = ''] = url.split('?', 2);
  try {
    const path = decodeURIComponent(address);
    if (CLIMBS.test(path)) return;
    // The client leaves a plus sign as it is: it is no blank.
    const pairs = new URLSearchParams(query.replaceAll('+', '%2B'));
    return {
      path,
      query: Object.fromEntries(pairs),
      host: headers.host ?? '',
      isLocal: isLocal(request),
      address: addressOf(request),
    };
  } catch {
    return;
  }
}

function isLocal({ headers, socket }: IncomingMessage): boolean {
  const isForwarded = Object.keys(headers).some(name => FORWARDED.test(name));
  const isHere = LOOPBACK.test(socket.remoteAddress ?? '') && THIS_MACHINE.test(headers.host ?? '');
  return isHere && !isForwarded && OWN_PAGE.has(headers['sec-fetch-site']);
}

/** The last address that a proxy names is the one that it has seen itself. */
function addressOf({ headers, socket: { remoteAddress = '' } }: IncomingMessage): string {
  const seen = String(headers['x-forwarded-for'] ?? '').split(',');
  return (NEAR.test(remoteAddress) && seen.at(-1)?.trim()) || remoteAddress;
}
