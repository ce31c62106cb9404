import type { IncomingMessage, RequestListener } from 'node:http';
import { isIPv6 } from 'node:net';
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
  /** Another website asks, in the name of whoever looks at it. */
  isForeign: boolean;
  /** Where they are; nothing when nobody tells, as of who comes through a proxy on this machine that has no name here. */
  address?: string;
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
const CLIMBS = /(^|\/)\.\.(\/|$)|[\\\0]/;

/** Asks the parts in turn; what none of them answers goes to the rest, or is not found. `proxies` are addresses. */
export function listener(parts: Part[], proxies: string[], rest?: RequestListener): RequestListener {
  return async (request, response) => {
    const refuse = (status: number) => response.writeHead(status).end();
    if (request.method !== 'GET' && request.method !== 'HEAD') return refuse(405);
    const ask = read(request, proxies);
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

function read(request: IncomingMessage, proxies: string[]): Ask | undefined {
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
      isForeign: isForeign(request),
      address: addressOf(request, proxies),
    };
  } catch {
    return;
  }
}

const isForeign = ({ headers }: IncomingMessage) => !OWN_PAGE.has(headers['sec-fetch-site']);

function isLocal(request: IncomingMessage): boolean {
  const { headers, socket } = request;
  const isForwarded = Object.keys(headers).some(name => FORWARDED.test(name));
  const isHere = LOOPBACK.test(socket.remoteAddress ?? '') && THIS_MACHINE.test(headers.host ?? '');
  return isHere && !isForwarded && !isForeign(request);
}

/** The last one on the way here that is no proxy: all before it can be made up. */
function addressOf({ headers, socket: { remoteAddress = '' } }: IncomingMessage, proxies: string[]) {
  const way = [...String(headers['x-forwarded-for'] ?? '').split(','), remoteAddress];
  const plain = way.map(address => address.trim().replace(/^::ffff:/, ''));
  const address = plain.findLast(each => each && !proxies.includes(each)) ?? '';
  return LOOPBACK.test(address) || !address ? undefined : networkOf(address);
}

/** Whoever has an address of the longer kind has all that begin with the same four parts. */
const networkOf = (address: string) =>
  isIPv6(address) ? [...address.split('::')[0].split(':'), '0', '0', '0'].slice(0, 4).join(':') : address;
